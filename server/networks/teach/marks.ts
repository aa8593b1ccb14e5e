/** Reads the essays with marked mistakes: "I {go>went} to {>the} zoo." */
import { readdirSync, readFileSync } from 'node:fs';
import { situations } from '../../content/situations/index.ts';
import { talks } from '../../content/talks/index.ts';
import { changesOf, wordsIn } from '../../language/grammar/changes.ts';

export interface Word {
  word: string;
  /** The right word in small letters, '' for none, or a sign for another place: see `reorder`. */
  meant: string;
  /** What should stand before it. */
  missing: string[];
}

interface Stretch {
  words: Word[];
  /** What should stand behind them. */
  missing: string[];
}

/** A mistake, or the text between two of them. */
export interface Part {
  right: Stretch;
  wrong?: Stretch;
}

function partOf(text: string, file: string): Part {
  const [, wrong, right = text] = /^\{(.*)>(.*)\}$/.exec(text) ?? [];
  if (/[{}>]/.test(right)) throw new Error(`${file}: a mark is broken in "${text.trim()}"`);
  const part = { right: { words: wordsOf(right), missing: [] } };
  if (wrong === undefined) return part;
  const [words, goal] = [wordsOf(wrong), part.right.words.map(({ meant }) => meant)];
  return { ...part, wrong: reorder(words, goal) ?? compare(words, goal) };
}

/** The words of a text, as if all were right. */
export const wordsOf = (text: string): Word[] =>
  wordsIn(text).map(({ word }) => ({ word, meant: word.toLowerCase(), missing: [] }));
export const isRight = ({ word, meant, missing }: Word) =>
  word.toLowerCase() === meant && !missing.length;

/**
 * Words that only stand in another order: ">2" belongs behind the next two, "<2" before the last
 * two. What takes more than one move has the sign "<>".
 */
function reorder(words: Word[], goal: string[]): Stretch | undefined {
  const old = words.map(({ meant }) => meant);
  if (old.toSorted().join(' ') !== goal.toSorted().join(' ')) return;
  const isMoved = (word: string, at: number) => word !== goal[at];
  const [first, last] = [old.findIndex(isMoved), old.findLastIndex(isMoved)];
  const by = last - first;
  const isSame = (from: number, to: number) =>
    old.slice(from, from + by).join(' ') === goal.slice(to, to + by).join(' ');
  const signOf = (at: number) => {
    if (isSame(first + 1, first)) return at === first && `>${by}`;
    if (isSame(first, first + 1)) return at === last && `<${by}`;
    return at >= first && at <= last && '<>';
  };
  return {
    words: words.map((word, at) => ({ ...word, meant: signOf(at) || word.meant })),
    missing: [],
  };
}

/** Finds out which word stands for which: the way with the fewest changes. */
export function compare(words: Word[], goal: string[]): Stretch {
  type Way = Stretch & { cost: number };
  const known = new Map<string, Way>();
  const wayFrom = (at: number, to: number): Way => {
    const word = words[at];
    const meant = goal[to];
    if (!word) return { cost: goal.length - to, words: [], missing: goal.slice(to) };
    const found = known.get(`${at} ${to}`);
    if (found) return found;
    const change = (instead: string, cost: number, way: Way): Way => ({
      ...way,
      cost: way.cost + cost,
      words: [{ ...word, meant: instead }, ...way.words],
    });
    const ways = [change('', 1, wayFrom(at + 1, to))];
    if (meant !== undefined) {
      ways.unshift(change(meant, distance(word.meant, meant), wayFrom(at + 1, to + 1)));
      const way = wayFrom(at, to + 1);
      const [first, ...others] = way.words as [Word, ...Word[]];
      const next = { ...first, missing: [meant, ...first.missing] };
      ways.push({ ...way, cost: way.cost + 1, words: [next, ...others] });
    }
    const best = ways.reduce((one, other) => (other.cost < one.cost ? other : one));
    known.set(`${at} ${to}`, best);
    return best;
  };
  return wayFrom(0, 0);
}

const isBe = /^(?:am|is|are|was|were|be|been|being)$/;

function distance(word: string, meant: string): number {
  if (word === meant) return 0;
  if (/^\w/.test(word) !== /^\w/.test(meant)) return 2.5;
  const isAlike =
    [...changesOf(word).values()].includes(meant) ||
    (isBe.test(word) && isBe.test(meant)) ||
    (word.length > 3 && meant.length > 3 && word.slice(0, 3) === meant.slice(0, 3));
  return isAlike ? 0.6 : 1.3;
}

const folder = new URL('essays/', import.meta.url);
/** In the files of single sentences each row is an essay. */
const written = readdirSync(folder)
  .sort()
  .flatMap((file) =>
    readFileSync(new URL(file, folder), 'utf8')
      .split(file.startsWith('sentences') ? '\n' : /^# .*$/m)
      .filter((text) => text.trim())
      .map((text) => ({ file, text })),
  );

/** What the coach says is right, and livelier than what students write. */
const spoken = [
  ...[...situations.values()].map(({ lines }) => lines),
  ...talks.flatMap(({ questions }) =>
    questions.map(({ ask, easier, me, hints }) => [ask, easier, me, ...hints]),
  ),
].map((lines) => ({
  file: 'coach',
  // Braces stand for a word from the talk.
  text: lines.flatMap(([english]) => (english.includes('{') ? [] : english)).join(' '),
}));

export const essays = [...written, ...spoken].map(({ file, text }) => ({
  file,
  parts: text.split(/(\{[^{}>]*>[^{}>]*\})/).map((part) => partOf(part, file)),
}));
