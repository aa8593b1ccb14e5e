/** Reads an essay sentence by sentence: what is the student's own, and what is wrong with it. */
import { type Corrected, correct, type Fault } from '../language/correct.ts';
import { tidyMarks } from '../language/tidy.ts';
import { copiesIn, runsIn } from './copies.ts';
import { wordsIn } from './words.ts';

export interface Essay {
  /** Empty, if there is none. */
  title: string;
  /** In order, each once. */
  sentences: Sentence[];
  /** How often the student said again what was said already, word for word. */
  repeated: number;
}

export interface Sentence {
  text: string;
  words: string[];
  /** The paragraph in which it stands, from 0. */
  paragraph: number;
  /** It stands in another text, so it counts neither for nor against the student. */
  isCopied: boolean;
  corrected: string;
  faults: Fault[];
  /** How naturally it reads. */
  ease: number;
}

/** `known` are texts from which the student may have copied. */
export async function readEssay(text: string, known: string[]): Promise<Essay> {
  const paragraphs = unwrapped(tidyMarks(text))
    // A key that was leaned on: the spelling checker breaks at a word without an end.
    .replace(/(\S{500})\S+/g, '$1')
    .split('\n')
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
  const essay: Essay = { title: '', sentences: [], repeated: 0 };
  if (isTitle(paragraphs)) essay.title = paragraphs.shift() ?? '';

  const knownRuns = runsIn(known);
  const said = new Set<string>();
  const read: Omit<Sentence, 'corrected' | 'faults' | 'ease'>[] = [];
  for (const [paragraph, content] of paragraphs.entries()) {
    const texts = content.split(sentenceEnd);
    const copies = copiesIn(texts, knownRuns);
    for (const text of texts) {
      const words = wordsIn(text);
      const key = words.join(' ').toLowerCase();
      if (said.has(key)) essay.repeated += 1;
      if (!key || said.has(key)) continue;
      // "Help! Help!"
      if (words.length > 2) said.add(key);
      read.push({ text, words, paragraph, isCopied: copies.has(text) });
    }
  }
  const corrected = await correct(
    read.map(({ text }) => text),
    { known: read.flatMap(({ text, isCopied }) => (isCopied ? text : [])) },
  );
  essay.sentences = read.map((sentence, at) => {
    const { text, faults, ease } = corrected[at] as Corrected;
    return { ...sentence, corrected: text, faults, ease };
  });
  return essay;
}

/** A text copied from elsewhere may break its lines in the middle of a sentence: those are no paragraphs. */
const unwrapped = (text: string) =>
  /[.!?] [A-Z].*[a-z,] ?\n ?[a-z]/.test(text)
    ? text.replace(/(?<=.{30}[\w,]) ?\n ?(?=\w)/g, ' ')
    : text;

/** What a first line tells makes it a sentence: "I has a dog", and not "Health Is Wealth". */
const tells = /^(?:I|[Hh]e|[Ss]he|[Ii]t|[Ww]e|[Tt]hey) [a-z]|\b(?:am|is|are|was|were|has|have)\b/;

/** A short first line without a stop. */
const isTitle = ([first = '', ...rest]: string[]) =>
  rest.length > 0 && wordsIn(first).length <= 8 && !/[.!?,:]$/.test(first) && !tells.test(first);

const sentenceEnd = /(?<=[.!?]["”']?)(?<!\b(?:Mr|Mrs|Ms|Dr|[ap]\.m)\.)\s+(?=["“]?[A-Za-z])/;

export const wordCount = (sentences: Sentence[]): number =>
  sentences.reduce((sum, { words }) => sum + words.length, 0);

/** A right sentence to be proud of: one that says something, and reads most naturally. */
export const finest = (sentences: Sentence[]): Sentence | undefined =>
  sentences
    .filter(({ words, faults }) => words.length > 7 && !faults.length)
    .toSorted((one, other) => other.ease - one.ease)[0];
