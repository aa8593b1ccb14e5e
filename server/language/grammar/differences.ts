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

/** Words that stand side by side and changed both are one difference: "more big" and "bigger". */
export function differencesBetween(sentence: string, corrected: string): Difference[] {
  const [old, meant] = [wordsIn(sentence), wordsIn(corrected)];
  const found: Difference[] = [];
  let [from, to] = [old.length, meant.length];
  let end: { from: number; to: number } | undefined;
  const steps = stepsBetween(
    old.map(({ word }) => word),
    meant.map(({ word }) => word),
  );
  const close = () => {
    if (!end) return;
    const part = (text: string, words: typeof old, start: number, stop: number) =>
      start < stop ? text.slice(words[start]?.start, endOf(words[stop - 1])) : '';
    found.unshift({
      from: part(sentence, old, from, end.from),
      to: part(corrected, meant, to, end.to),
      before: corrected.slice(0, meant[to]?.start ?? corrected.length),
      after: corrected.slice(endOf(meant[end.to - 1])),
    });
    end = undefined;
  };
  while (from || to) {
    const step = steps[from]?.[to]?.step;
    if (step === 'same') close();
    else end ??= { from, to };
    if (step !== 'new') from -= 1;
    if (step !== 'gone') to -= 1;
  }
  close();
  return found;
}

const endOf = (word?: { word: string; start: number }) =>
  word ? word.start + word.word.length : 0;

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
