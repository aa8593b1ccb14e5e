/** What can become of a word, by name: the same names serve for all words, so that few lessons teach a lot. */
import { degreesOf, familyOf, pluralOf, singularOf, verbsOf } from '../forms.ts';

/** The words and single signs of a text, each with the place where it starts. */
export const wordsIn = (text: string): { word: string; start: number }[] =>
  [...text.matchAll(/[A-Za-z]+(?:['’-][A-Za-z]+)*|\d+(?:[.,:]\d+)*|\S/g)].map(
    ({ 0: word, index }) => ({ word, start: index }),
  );

export const verbForms = ['base', 'third', 'past', 'done', 'ing'] as const;

/** "go" becomes "went" by `past`, and "success" "successful" by `-ful`. */
export function changesOf(word: string): Map<string, string> {
  const changes = new Map<string, string>();
  const add = (name: string, result?: string) => {
    if (result && result !== word && !changes.has(name)) changes.set(name, result);
  };
  for (const verb of verbsOf.get(word) ?? []) for (const form of verbForms) add(form, verb[form]);
  add('many', pluralOf.get(word));
  add('own', pluralOf.has(word) || singularOf.has(word) ? `${word}'s` : undefined);
  add('plain', /^(.{2,})['’]s$/.exec(word)?.[1]);
  add('one', singularOf.get(word));
  const { er, est } = degreesOf(word);
  add('er', er);
  add('est', est);
  add('plain', plainOf(word));
  for (const other of familyOf(word)) {
    add(`-${other.slice(sharedBy(word, other))}`, other);
  }
  return changes;
}

/** "taller" becomes "tall", but "water" nothing. */
function plainOf(word: string): string | undefined {
  const stem = word.replace(/(?:er|est)$/, '');
  const stems = [stem, `${stem}e`, stem.replace(/i$/, 'y'), stem.slice(0, -1)];
  return stems.find((each) => Object.values(degreesOf(each)).includes(word));
}

/** How many letters two words begin with alike. */
function sharedBy(one: string, other: string): number {
  let same = 0;
  while (same < one.length && one[same] === other[same]) same += 1;
  return same;
}
