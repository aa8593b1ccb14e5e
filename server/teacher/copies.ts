/** Finds what stands word for word in other texts. */
import { wordsIn } from './words.ts';

/** So many words in the same order are no accident. */
const length = 8;

/** What stands in every letter, and was copied from nobody. */
const setPhrases =
  /\b(?:dear \w+|(?:i am|i'm|i) (?:really )?look(?:ing)? forward to [^.!?]*|thank you for your (?:letter|e-?mail)|how (?:are you|is everything)[^.!?]*|(?:i am|i'm) (?:very )?(?:glad|happy|pleased|sorry) to (?:hear|receive|learn)[^.!?]*|(?:i am|i'm) writing to|best wishes|yours(?: \w+ly)?|li hua)\b/g;
const ownWords = (text: string) => wordsIn(text.toLowerCase().replace(setPhrases, ' '));

export const runsIn = (texts: string[]): Set<string> =>
  new Set(texts.flatMap((text) => runsOf(ownWords(text))));

const runsOf = (words: string[]) =>
  words.slice(length - 1).map((_, at) => words.slice(at, at + length).join(' '));

/** Those of the sentences, which follow each other, that consist mostly of known runs of words. */
export function copiesIn(sentences: string[], known: Set<string>): Set<string> {
  const words = sentences.flatMap(ownWords);
  const isKnown = words.map(() => false);
  for (const [at, run] of runsOf(words).entries()) {
    if (known.has(run)) isKnown.fill(true, at, at + length);
  }
  const isCopy = (sentence: string) => {
    const own = isKnown.splice(0, ownWords(sentence).length);
    return own.filter(Boolean).length > own.length / 2;
  };
  return new Set(sentences.filter(isCopy));
}
