/**
 * Mends what a Chinese keyboard or a reader of handwriting does to English text. The student's own
 * mistakes stay as they are.
 */
import { distance } from './distance.ts';
import { isPredicate } from './forms.ts';
import { counts } from './frequency.ts';

/** The marks of a Chinese keyboard, and marks without a blank after them. */
export const tidyMarks = (text: string): string =>
  text
    .replace(/[，。！？：；‘’“”（）]/g, (mark) => marks[mark] ?? mark)
    .replace(/(?<=[a-z]{2}[.,!?;:])(?=[A-Za-z])/g, ' ')
    .replace(/[^\S\n]+/g, ' ');

const marks: Record<string, string> = {
  '，': ', ',
  '。': '. ',
  '！': '! ',
  '？': '? ',
  '：': ': ',
  '；': '; ',
  '‘': "'",
  '’': "'",
  '“': '"',
  '”': '"',
  '（': ' (',
  '）': ') ',
};

/** A line as it was read from paper, where words run together and an "I" looks like a "1". */
export const tidyLine = (line: string): string =>
  tidyMarks(line)
    .replace(/(?<=[a-z])(?<!\b(?:We|Mc|i))(?=[A-Z](?:[a-z ]|$))/g, ' ')
    .replace(/(?<![\w'])[l|](?= )/g, 'I')
    .replace(loneOne, (one, next) => (isPredicate(next) ? ' I ' : one))
    .replace(/[A-Za-z]+/g, separate)
    .replace(/ +/g, ' ')
    .trim();

/** "Class 1 is" means the number. */
const loneOne = /(?<!\d|\b(?:class|grade|room|unit|lesson|number|no\.) ?)1 ?(?=([a-z]+))/gi;

interface Split {
  parts: string[];
  chance: number;
}

/** "havetroublewith" is "have trouble with", unless it is rather one word with a mistake. */
function separate(word: string): string {
  const low = word.toLowerCase();
  if (low.length < (word.startsWith('I') ? 3 : 5) || chances.has(low)) return word;
  // The likeliest way to write each beginning of the word.
  const best: (Split | undefined)[] = [{ parts: [], chance: 0 }];
  for (let end = 1; end <= low.length; end++) {
    for (let start = 0; start < end; start++) {
      const before = best[start];
      const chance = (before?.chance ?? 0) + (chances.get(low.slice(start, end)) ?? -Infinity);
      if (!before || chance <= (best[end]?.chance ?? -Infinity)) continue;
      best[end] = { parts: [...before.parts, word.slice(start, end)], chance };
    }
  }
  const split = best[low.length];
  const isMeant =
    split && split.chance > chanceOfSlip(low) && split.chance / split.parts.length > -11;
  return isMeant ? split.parts.join(' ') : word;
}

/** How likely a word is that differs in one letter; a slip hardly ever touches the first. */
function chanceOfSlip(word: string): number {
  let best = -Infinity;
  for (const [other, chance] of chances) {
    const isNear = other[0] === word[0] && Math.abs(other.length - word.length) < 2;
    if (isNear && chance > best && distance(word, other) === 1) best = chance;
  }
  return best - 3;
}

/** The logarithms of how likely common words are. */
const chances = new Map<string, number>();
const total = [...counts.values()].reduce((sum, count) => sum + count);
for (const [word, count] of counts) {
  // Among the shortest there are many sounds and abbreviations.
  const isWord = word.length > 2 ? count > 20 : count > 10_000 && (word[1] || /[ai]/.test(word));
  if (isWord) chances.set(word, Math.log(count / total));
}
