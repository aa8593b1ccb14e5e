/** What changed between a sentence and the corrected one, word by word. */
import { changesOf, wordsIn } from './changes.ts';

export interface Difference {
  /** The words as the student wrote them, and as they should be; one side may be empty. */
  from: string;
  to: string;
  /** What stands around them in the corrected sentence. */
  before: string;
  after: string;
}

type Word = ReturnType<typeof wordsIn>[number];

/** From which word to before which, in the old text and in the new one. */
interface Span {
  from: Range;
  to: Range;
}
type Range = [start: number, end: number];

/**
 * Words that stand side by side and changed both are one difference: "more big" and "bigger". So are
 * those that changed their places: "we can" and "can we".
 */
export function differencesBetween(sentence: string, corrected: string): Difference[] {
  const [old, meant] = [wordsIn(sentence), wordsIn(corrected)];
  const part = (text: string, words: Word[], [start, end]: Range) =>
    start < end ? text.slice(words[start]?.start, endOf(words[end - 1])) : '';
  /** Whether all that is new in one place is gone from the other. */
  const isMoved = (gone: Range, added: Range) => {
    const others = old.slice(...gone).map(({ word }) => word);
    const words = meant.slice(...added).filter(({ word }) => !small.test(word));
    return words.length > 0 && words.every(({ word }) => others.includes(word));
  };
  const spans: Span[] = [];
  for (const span of spansBetween(old, meant)) {
    const last = spans.at(-1);
    const isNear = last && span.from[0] - last.from[1] < 4;
    if (isNear && (isMoved(last.from, span.to) || isMoved(span.from, last.to))) {
      last.from[1] = span.from[1];
      last.to[1] = span.to[1];
    } else spans.push(span);
  }
  return spans.map(({ from, to }) => ({
    from: part(sentence, old, from),
    to: part(corrected, meant, to),
    before: corrected.slice(0, meant[to[0]]?.start ?? corrected.length),
    after: corrected.slice(endOf(meant[to[1] - 1])),
  }));
}

/** "The music in park" has one "the" too many and lacks another: that is no word in a wrong place. */
const small = /^(?:an?|the|to|and|\W)$/;

function spansBetween(old: Word[], meant: Word[]): Span[] {
  const steps = stepsBetween(
    old.map(({ word }) => word),
    meant.map(({ word }) => word),
  );
  const spans: Span[] = [];
  let [from, to] = [old.length, meant.length];
  let span: Span | undefined;
  while (from || to) {
    const step = steps[from]?.[to]?.step;
    if (step === 'same') span = undefined;
    else if (!span) {
      span = { from: [from, from], to: [to, to] };
      spans.unshift(span);
    }
    if (step !== 'new') from -= 1;
    if (step !== 'gone') to -= 1;
    if (span) [span.from[0], span.to[0]] = [from, to];
  }
  return spans;
}

const endOf = (word?: Word) => (word ? word.start + word.word.length : 0);

/** The fewest steps from each beginning of a list of words to each beginning of another. */
function stepsBetween(old: string[], meant: string[]) {
  type Cell = { cost: number; step: 'same' | 'other' | 'gone' | 'new' };
  const cells: Cell[][] = [];
  // Corrections hardly move a word, and a text without stops has millions of other pairs.
  const farthest = Math.abs(old.length - meant.length) + 100;
  const far: Cell = { cost: Infinity, step: 'same' };
  for (let from = 0; from <= old.length; from++) {
    const row: Cell[] = [];
    const forms = formsOf(old[from - 1] ?? '');
    cells.push(row);
    for (let to = 0; to <= meant.length; to++) {
      if (Math.abs(from - to) > farthest) {
        row.push(far);
        continue;
      }
      const [word, other] = [old[from - 1], meant[to - 1]];
      const ways: Cell[] = [];
      const reach = (before: Cell | undefined, cost: number, step: Cell['step']) => {
        if (before) ways.push({ cost: before.cost + cost, step });
      };
      if (word === other) reach(cells[from - 1]?.[to - 1], 0, 'same');
      else if (word && other)
        reach(cells[from - 1]?.[to - 1], forms.has(other.toLowerCase()) ? 0.9 : 1.5, 'other');
      reach(cells[from - 1]?.[to], 1, 'gone');
      reach(row[to - 1], 1, 'new');
      row.push(ways.sort((one, next) => one.cost - next.cost)[0] ?? { cost: 0, step: 'same' });
    }
  }
  return cells;
}

const formsOf = (word: string) =>
  new Set([word.toLowerCase(), ...changesOf(word.toLowerCase()).values()]);
