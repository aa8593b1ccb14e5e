import { expect, it } from 'vitest';
import { readSentences } from './referenceText';

const words = (text: string) => readSentences(text).flat();

it.each([
  ["It's 7:05, isn’t it?", "It's|seven oh five|isn't|it"],
  [
    'In 1998, 2008 and 2024',
    'In|nineteen ninety eight|two thousand and eight|and|twenty twenty four',
  ],
  [
    'Room 012 costs $1,250.50!',
    'Room|zero one two|costs|one thousand two hundred and fifty point five zero dollars',
  ],
  ['the 21st, the 1990s, 100%', 'the|twenty first|the|nineteen nineties|one hundred percent'],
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
  const sentences = readSentences('Mr. Li left. “Why?” Nobody knows');
  expect(sentences.map((each) => each.length)).toEqual([3, 1, 2]);
});
