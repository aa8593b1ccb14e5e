/*
 * Checks how readSentences cuts up a text: what is said for each word, where the word lies in the
 * text, and where a sentence ends.
 */
import { expect, it } from 'vitest';
import { readSentences } from './referenceText';

const words = (text: string) => readSentences(text).flat();

// A bar parts the words, a blank the pieces of one word: "well known" is a single word with two.
it.each([
  ["It's 7:05 on the 21st, isn’t it?", "It's|7:05|on|the|21st|isn't|it"],
  ['Room 012 costs $1,250.50!', 'Room|012|costs|$1,250.50'],
  ['Dr. Li’s well-known Café & bar', "doctor|Li's|well known|Cafe|and|bar"],
  ['“Hello，”he said。你好 Yes', 'Hello|he|said|Yes'],
  ['We like it.He does not.', 'We|like|it|He|does|not'],
  ['- 你好 … !', ''],
])('reads %j', (text, spoken) => {
  expect(
    words(text)
      .map((word) => word.spoken.join(' '))
      .join('|'),
  ).toBe(spoken);
});

it('keeps each word as it stands in the text, and where', () => {
  const text = '“Well-known,” he said (twice).';
  expect(words(text).map((word) => word.text)).toEqual(text.split(' '));
  expect(words(text).map(({ start, end }) => text.slice(start, end))).toEqual([
    'Well-known',
    'he',
    'said',
    'twice',
  ]);
});

it('ends a sentence at its mark, not at a title', () => {
  // "Mr." leaves its sentence open, "Why?" closes one despite the quotation mark after it, and the
  // last needs no mark.
  const sentences = readSentences('Mr. Li left. “Why?” Nobody knows');
  expect(sentences.map((each) => each.length)).toEqual([3, 1, 2]);
});
