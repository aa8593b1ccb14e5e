/*
 * Checks how `markFaults` matches the server's sentences with the essay, and how `cutOut` splits a
 * text. The helpers reduce both sides to what matters here: which pieces are marked and how many
 * errors each has.
 */
import { expect, it } from 'vitest';
import type { ErrorAnalysis, WritingAnalysisModel } from './correction';
import { cutOut, markFaults } from './markFaults';

const sentence = (originalSentence: string, ...originals: string[]): ErrorAnalysis => ({
  originalSentence,
  errors: originals.map((original) => ({ errorType: '', original, reason: '', correction: '' })),
});

/**
 * The cast allows for leaving out the other fields, as `markFaults` reads these two lists alone.
 */
const marked = (content: string, grammar: ErrorAnalysis[], structure: ErrorAnalysis[] = []) =>
  markFaults(content, {
    grammarErrorAnalysis: grammar,
    structureErrorAnalysis: structure,
  } as unknown as WritingAnalysisModel)
    .filter(({ errors }) => errors)
    .map(({ text, errors }) => [text, errors?.length]);

it('finds each sentence with mistakes in the essay, also when its marks were tidied', () => {
  const essay = 'My Dog\nI like it.He like me ，too!  I like it because “he run”. The end';
  const all = [
    sentence('He like me, too!', 'He like'),
    sentence('I like it because "he run".', ''),
  ];
  expect(marked(essay, all)).toEqual([
    ['He like me ，too!', 1],
    ['I like it because “he run”.', 1],
  ]);
});

// The long sentence comes from both lists with two errors each, hence 4. The short one would match
// its beginning if longer patterns weren't tried first.
it('gathers what is wrong with a sentence, and takes the longer one where another begins alike', () => {
  const long = sentence('I go there, I see him.', 'I go', 'I see');
  expect(marked('I go there, I see him.', [sentence('I go there'), long], [long])).toEqual([
    ['I go there, I see him.', 4],
  ]);
});

// Phrases land at the odd places of the result. Those without a letter or digit, like '' and '…',
// give no pattern, so the text stays in one piece.
it('cuts out whole words only', () => {
  expect(cutOut('Goats go (go!) home', ['go'])).toEqual(['Goats ', 'go', ' (', 'go', '!) home']);
  expect(cutOut('Nothing to cut', ['', '…'])).toEqual(['Nothing to cut']);
});
