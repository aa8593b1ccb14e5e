/** Mends sentences: what the network is sure about is changed, and then it reads them again. */
import { singularOf, verbsOf } from '../forms.ts';
import { changesOf, wordsIn } from './changes.ts';
import { changes, read } from './reader.ts';

export interface Mended {
  text: string;
  /** How sure the network is that nothing more is wrong; 0 is the most. */
  ease: number;
}

/** A word with what stands between it and the one before. */
interface Item {
  gap: string;
  word: string;
}

interface Edit {
  name: string;
  /** The words that it touches. */
  from: number;
  to: number;
  /** How much likelier the network finds it than no change, in nats. */
  lead: number;
}

/** To spoil a right sentence is worse than to miss a mistake. */
const enough = 0.7;
const mostRounds = 4;

/** The sentences stand in one text; those that aren't `open` only tell what the others are about. */
export async function mend(sentences: string[], isOpen: boolean[]): Promise<Mended[]> {
  const mended = sentences.map((text) => ({ text, ease: 0 }));
  let open = mended.filter((_, at) => isOpen[at]);
  for (let round = 0; round < mostRounds && open.length; round++) {
    const texts = mended.map(({ text }) => itemsOf(text));
    const scores = await read(texts.flat().map(({ word }) => word));
    const unfinished: Mended[] = [];
    for (const sentence of open) {
      const at = mended.indexOf(sentence);
      const items = texts[at] as Item[];
      const first = texts.slice(0, at).flat().length;
      const within = scores.slice(first, first + items.length);
      // What is wrong in the text and also in the sentence alone is surely wrong.
      const alone = texts.length > 1 ? await read(items.map(({ word }) => word)) : within;
      const { edits, ease } = weigh(
        items,
        within.map((each, word) => meanOf(each, alone[word])),
      );
      const text = edits
        .reduce(make, items)
        .map(({ gap, word }) => gap + word)
        .join('');
      Object.assign(sentence, { text, ease });
      if (edits.length) unfinished.push(sentence);
    }
    open = unfinished;
  }
  return mended;
}

/** Set phrases that are right, though the network would change them. */
const settled =
  /\b(?:no pains, no gains|home is best|first come, first served|skip rope|half moon|but also (?:\w+ ){1,2}(?:is|are|was|were|has|have)|weak in|medium build|food and drinks|flag raising|on study|was hurt so badly|in the front of|in (?:(?:an?|the|my|our|his|her) )?(?:\w+ )?(?:school|university|library|restaurant|hotel|museum)|all ears|hope you are|it is said that \w+ (?:is|are)|['’]d rather (?:you|he|she|they) \w+|(?:think|find|feel|make|makes) it (?:very |so |more )?\w+ (?:for \w+ )?to)\b/gi;

/** For each word whether it stands in one of them. */
function settledIn(items: Item[]): boolean[] {
  const text = items.map(({ gap, word }) => gap + word).join('');
  const phrases = [...text.matchAll(settled)];
  let end = 0;
  return items.map(({ gap, word }) => {
    end += gap.length + word.length;
    return phrases.some(({ 0: phrase, index }) => end > index && end <= index + phrase.length);
  });
}

const meanOf = (one: Float32Array, other = one) =>
  one.map((score, at) => (score + (other[at] as number)) / 2);

function itemsOf(text: string): Item[] {
  let end = 0;
  return wordsIn(text).map(({ word, start }) => {
    const gap = text.slice(end, start);
    end = start + word.length;
    return { gap, word };
  });
}

const isBefore = (name: string) => name === 'NONE' || name.startsWith('+');
// "You are the most important" needs no "one", though the network thinks so.
const changesBefore = [...changes.entries()].filter(
  ([, name]) => isBefore(name) && name !== '+one',
);
const changesInstead = [...changes.entries()].filter(([, name]) => !isBefore(name));

/** The edits that are surely right, the last ones first, so that the places of the others stay. */
function weigh(items: Item[], scores: Float32Array[]): { edits: Edit[]; ease: number } {
  const isSettled = settledIn(items);
  const found = items.flatMap(({ word }, at) => {
    if (isSettled[at]) return [];
    const own = scores[at] as Float32Array;
    // "Films and plays" are two nouns, though "play" could go on after "we go to see films".
    const isJoined =
      items[at - 1]?.word === 'and' &&
      [items[at - 2]?.word ?? '', word].every((each) => singularOf.has(each));
    const best = [bestOf(weightsBefore(own), 'NONE')];
    if (!isJoined) best.unshift(bestOf(weightsInstead(word, own), 'KEEP'));
    return best.map(({ name, lead }): Edit => {
      const by = Number(/^[<>](.*)/.exec(name)?.[1] ?? 0);
      const isLeft = name.startsWith('<');
      return { name, lead, from: isLeft ? at - by : at, to: isLeft ? at : at + by };
    });
  });
  const doubts = found.reduce((sum, { lead }) => sum + Math.log(1 + Math.exp(lead)), 0);
  const edits: Edit[] = [];
  for (const edit of found.toSorted((one, other) => other.lead - one.lead)) {
    if (edit.lead < enough) break;
    const touched = items.slice(Math.max(0, edit.from), edit.to + 1);
    const isMove = edit.from < edit.to;
    const isPossible =
      touched.length > edit.to - edit.from &&
      (!isMove || touched.every(({ word }) => /\w/.test(word)));
    const isFree = edits.every(
      (other) => edit.from > other.to || edit.to < other.from || arePair(edit, other),
    );
    if (isPossible && isFree) edits.push(edit);
  }
  // What comes before a word is put in after the word was changed.
  const lastFirst = (one: Edit, other: Edit) =>
    other.from - one.from || Number(isBefore(one.name)) - Number(isBefore(other.name));
  return { edits: edits.sort(lastFirst), ease: -doubts / items.length };
}

/** "is" before it and "thrown" instead of "throws" belong together. */
const arePair = (one: Edit, other: Edit) =>
  one.from === one.to && other.from === other.to && isBefore(one.name) !== isBefore(other.name);

const weightsBefore = (scores: Float32Array) =>
  new Map(changesBefore.map(([at, name]) => [name, Math.exp(scores[at] as number)]));

function weightsInstead(word: string, scores: Float32Array): Map<string, number> {
  const weights = new Map<string, number>();
  const forms = changesOf(word.toLowerCase());
  for (const [at, name] of changesInstead) {
    // Where a sentence should end is told elsewhere.
    if (name !== 'KEEP' && !/\w/.test(word)) continue;
    // Without its "can't", a sentence says the opposite.
    if (/^(?!do|did).*n['’]t$/i.test(word) && !/^KEEP$|n't$|not/.test(name)) continue;
    let change = name;
    if (!/^(?:KEEP|DEL|[<>].*)$/.test(name)) {
      const other = name.startsWith('=') ? name.slice(1) : forms.get(name);
      if (!other || other === word.toLowerCase()) continue;
      if (person.test(other) && verbsOf.has(word.toLowerCase())) continue;
      change = `=${other}`;
    }
    // Several changes may come to the same word.
    weights.set(change, (weights.get(change) ?? 0) + Math.exp(scores[at] as number));
  }
  return weights;
}

/** No verb was meant to be one. */
const person = /^(?:i|you|he|she|it|we|they|him|them)$/;

/** The likeliest change, and how much likelier it is than none. */
function bestOf(weights: Map<string, number>, none: string): { name: string; lead: number } {
  const keep = weights.get(none) ?? 0;
  weights.delete(none);
  const [name, weight] = [...weights].reduce(
    (one, other) => (other[1] > one[1] ? other : one),
    [none, 0],
  );
  return { name, lead: Math.log(weight / keep) };
}

/** The words after a change, with their capitals and gaps. */
function make(items: Item[], { name, from, to }: Edit): Item[] {
  const touched = items.slice(from, to + 1);
  const words = touched.map(({ word }) => word);
  const [first = '', ...others] = words;
  const gaps = touched.map(({ gap }) => gap);
  const rest = items.slice(to + 1);
  const named = name.slice(1).split(' ');
  let next: string[];
  if (name.startsWith('+')) {
    next = [...named, first];
    const isWord = /^\w/.test(first);
    gaps.splice(isWord ? 1 : 0, 0, ...named.map(() => ' '));
  } else if (name.startsWith('>')) next = [...others, first];
  else if (name.startsWith('<')) next = [words.at(-1) as string, ...words.slice(0, -1)];
  else if (name.startsWith('=')) next = named;
  else {
    next = [];
    // "(the dog" without its first word is "(dog".
    if (rest[0] && !gaps[0]) rest[0] = { ...rest[0], gap: '' };
  }
  const isStart = /^[A-Z]/.test(first) && !/[\w,]/.test(items[from - 1]?.word ?? '');
  const changed = next.map((word, at): Item => {
    const isCapital = isStart ? !at : name.startsWith('=') && /^(?!I$)[A-Z]/.test(first);
    const isMoved = isStart && at > 0 && word === first && first !== 'I';
    const cased = isCapital ? capitalized(word) : isMoved ? word.toLowerCase() : word;
    return { gap: gaps[at] ?? ' ', word: cased === 'i' ? 'I' : cased };
  });
  if (isStart && !next.length && rest[0]) rest[0] = { ...rest[0], word: capitalized(rest[0].word) };
  return [...items.slice(0, from), ...changed, ...rest];
}

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);
