/**
 * Prints the lessons for `grammar.py`: the names of all changes, then a row for each essay. The files named
 * behind the command are new: they give more lessons.
 */
import { baseOf } from '../../language/forms.ts';
import { changesOf, verbForms } from '../../language/grammar/changes.ts';
import { compare, essays, isRight, type Part, type Word, wordsOf } from './marks.ts';

/** An essay with about this share of its mistakes. */
function variantOf(parts: Part[], share: number): Word[] {
  let missing: string[] = [];
  return parts.flatMap(({ right, wrong }) => {
    const stretch = wrong && Math.random() < share ? wrong : right;
    const words = stretch.words.map((word, at) =>
      at ? word : { ...word, missing: [...missing, ...word.missing] },
    );
    missing = words.length ? stretch.missing : [...missing, ...stretch.missing];
    return words;
  });
}

/** What students wrote for each word, right or wrong: "went", "go" or nothing for "went". */
const habits = new Map<string, string[]>();
/** The same for the forms of verbs: `base` for `past`. */
const verbHabits = new Map<string, VerbForm[]>();

type VerbForm = (typeof verbForms)[number];
const formOf = (word: string, verb = baseOf.get(word)) =>
  verbForms.find((form) => verb?.[form] === word);

function note<Slip>(all: Map<string, Slip[]>, meant: string, slip: Slip) {
  const known = all.get(meant);
  if (known) known.push(slip);
  else all.set(meant, [slip]);
}

const written = essays.map(({ parts }) => variantOf(parts, 1));
for (const words of written) {
  let needless = '';
  for (const { word, meant, missing } of words) {
    for (const each of missing) note(habits, each, '');
    if (meant) note(habits, meant, needless + word);
    needless = meant ? '' : `${needless}${word} `;
    const form = formOf(meant);
    if (form) note(verbHabits, form, formOf(word, baseOf.get(meant)) ?? form);
  }
}

/** What a student could write for a word; with more tries it is more often wrong. */
function slipFor(word: string, tries: number): string | undefined {
  const own = habits.get(word) ?? [];
  // Of a rare verb, only its form tells how it is mistaken.
  const others = own.length < 20 ? (verbHabits.get(formOf(word) ?? '') ?? []) : [];
  for (let turn = 0; turn < tries; turn++) {
    const chance = Math.random();
    const form = others[Math.floor(chance * others.length)];
    const slip = form ? baseOf.get(word)?.[form] : own[Math.floor(chance * own.length)];
    if (slip !== word && /^(?:I|[a-z' ]*)$/.test(slip ?? '-')) return slip;
  }
  return undefined;
}

/** More mistakes, like those of others, for the words that are right. */
function worsened(words: Word[]): Word[] {
  const tries = Math.floor(5 * Math.random());
  let last = -3;
  const parts = words.map((word, at): Part => {
    const right = { words: [word], missing: [] };
    // Mistakes side by side can hardly be told apart.
    const isFree = at - last > 2 && words.slice(Math.max(0, at - 2), at + 2).every(isRight);
    const slip = isFree && word.word === word.meant ? slipFor(word.meant, tries) : undefined;
    if (slip === undefined) return { right };
    last = at;
    return { right, wrong: compare(wordsOf(slip), [word.meant]) };
  });
  return variantOf(parts, 1);
}

/** Often only some sentences, for short answers are read, too. */
function excerptOf(words: Word[]): Word[] {
  if (Math.random() < 0.7) return words;
  const starts = words.flatMap((_, at) => (/^[.!?]?$/.test(words[at - 1]?.word ?? '') ? at : []));
  const first = Math.floor(Math.random() * starts.length);
  return words.slice(starts[first], starts[first + 1 + Math.floor(3 * Math.random())]);
}

/** The names of all changes that make the word what it should be. */
function namesOf(word: string, meant: string): string[] {
  if (!meant) return ['DEL'];
  if (/^[<>]/.test(meant)) return [meant];
  const names = [...changesOf(word)].flatMap(([name, result]) => (result === meant ? name : []));
  return names.length ? names : [`=${meant}`];
}

/** Tells what has to be done with a word instead of `KEEP`, and before it instead of `NONE`. */
function lessonOf(words: Word[]) {
  const changes: [at: number, none: 'KEEP' | 'NONE', names: string[]][] = [];
  for (const [at, { word, meant, missing }] of words.entries()) {
    const old = word.toLowerCase();
    if (old !== meant) changes.push([at, 'KEEP', namesOf(old, meant)]);
    if (missing.length) changes.push([at, 'NONE', [`+${missing.join(' ')}`]]);
  }
  return { words: words.map(({ word }) => word), changes };
}

/** What is rarer can't be learned. */
const leastUses = 5;
const uses = new Map<string, number>();
for (const { changes } of written.map(lessonOf)) {
  for (const name of changes.flatMap(([, , names]) => names)) {
    uses.set(name, (uses.get(name) ?? 0) + 1);
  }
}
const names = [...uses].flatMap(([name, count]) => (count < leastUses ? [] : name));
console.log(JSON.stringify(['KEEP', 'NONE', ...names.filter((name) => name !== '<>')]));

for (const [at, { file, parts }] of essays.entries()) {
  const whole = written[at] as Word[];
  const more = process.argv.includes(file) ? 4 : 1;
  const some = (count: number) =>
    Array.from({ length: count }, () => variantOf(parts, Math.random()));
  const own = [whole, variantOf(parts, 0), ...[whole, whole, ...some(4 * more)].map(excerptOf)];
  const invented = some(6 * more)
    .map(worsened)
    .map(excerptOf);
  console.log(JSON.stringify({ own: own.map(lessonOf), invented: invented.map(lessonOf) }));
}
