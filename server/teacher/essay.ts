/** Reads an essay sentence by sentence: what is the student's own, and what is wrong with it. */
import { correct } from '../language/correct.ts';
import { type Fault, isEvent, isPast } from '../language/rules/index.ts';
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
}

/** `known` are texts from which the student may have copied. */
export async function readEssay(text: string, known: string[]): Promise<Essay> {
  const paragraphs = tidyMarks(text)
    .split('\n')
    .map((paragraph) => paragraph.trim())
    .filter(Boolean);
  const essay: Essay = { title: '', sentences: [], repeated: 0 };
  if (isTitle(paragraphs)) essay.title = paragraphs.shift() ?? '';

  const knownRuns = runsIn(known);
  const said = new Set<string>();
  for (const [paragraph, content] of paragraphs.entries()) {
    const texts = content.split(sentenceEnd);
    const copies = copiesIn(texts, knownRuns);
    const story = storyIn(texts);
    for (const [at, text] of texts.entries()) {
      const words = wordsIn(text);
      const key = words.join(' ').toLowerCase();
      if (said.has(key)) essay.repeated += 1;
      if (!key || said.has(key)) continue;
      said.add(key);
      const sentence = { text, words, paragraph, isCopied: copies.has(text) };
      const { text: corrected, faults } = sentence.isCopied
        ? { text, faults: [] }
        : await correct(text, { story: at >= story });
      essay.sentences.push({ ...sentence, corrected, faults });
    }
  }
  return essay;
}

/** A short first line without a stop. */
const isTitle = ([first = '', ...rest]: string[]) =>
  rest.length > 0 && wordsIn(first).length <= 8 && !/[.!?,:]$/.test(first);

const sentenceEnd = /(?<=[.!?]["”']?)(?<!\b(?:Mr|Mrs|Ms|Dr|[ap]\.m)\.)\s+(?=["“]?[A-Za-z])/;

/**
 * Where a story about the past begins. Three events in the present after "yesterday" are a story in
 * the wrong tense; fewer may be habits.
 */
function storyIn(sentences: string[]): number {
  const start = sentences.findIndex(isPast);
  return start >= 0 && sentences.slice(start).filter(isEvent).length >= 3 ? start : Infinity;
}

export const wordCount = (sentences: Sentence[]): number =>
  sentences.reduce((sum, { words }) => sum + words.length, 0);

export const longest = (sentences: Sentence[]): Sentence | undefined =>
  sentences.toSorted((one, other) => other.words.length - one.words.length)[0];
