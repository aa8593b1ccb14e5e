import { baseOf, singularOf } from '../language/forms.ts';
import { rankOf } from '../language/frequency.ts';

export const wordsIn = (text: string): string[] => text.match(/[A-Za-z]+(?:['’][A-Za-z]+)*/g) ?? [];

/** Words that hold sentences together and say nothing by themselves. */
export const small = new Set(
  'a an the and or but so if i you he she it we they me him her us them my your his its our their this that these those is am are was were be been do does did have has had will would can could should may must to of in on at for with from by about as not no yes very too also there here what who when where how why than then'.split(
    ' ',
  ),
);

/** All words of a text in their basic forms. */
export const rootsOf = (text: string): string[] =>
  wordsIn(text.toLowerCase()).map((word) => singularOf.get(word) ?? baseOf.get(word)?.base ?? word);

/** Words of every letter and every task. */
const formal =
  /^(?:dear|e?mail|letter|yours?|wish|write|reply|sincerely|best|regard|hua|ming|good|great|thing)$/;

/** The words that say what a text is about, in their basic forms, the most repeated first. */
export function themesOf(text: string): string[] {
  const isTelling = (word: string) =>
    !small.has(word) && !formal.test(word) && word.length > 3 && rankOf(word) > 250;
  return mostOf(rootsOf(text).filter(isTelling)).map(([word]) => word);
}

/** How often each of the texts is there, the most frequent first. */
export function mostOf(texts: string[]): [string, number][] {
  const counts = new Map<string, number>();
  for (const text of texts) counts.set(text, (counts.get(text) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one);
}

export const isEnglish = (word: string) => rankOf(word.toLowerCase()) < 20_000;
