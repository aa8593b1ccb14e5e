/*
 * Checks the exact wording of the text helpers against tables. A row holds an input and what is
 * expected of it, and its values also fill the placeholders in the test's name.
 */
import { expect, it } from 'vitest';
import { countWords, isLettersAndDigits, showLeftTime, showTime, timeInWords } from './text';

// Minutes are left out when they are zero, also behind an hour: 7384 is 2 × 3600 + 3 × 60 + 4,
// while 3600 goes straight from hours to seconds.
it.each([
  [0, '00秒'],
  [7, '07秒'],
  [65, '1分05秒'],
  [3600, '1小时00秒'],
  [7384, '2小时3分04秒'],
])('%i seconds read %s', (seconds, text) => expect(showTime(seconds)).toBe(text));

// 90061 is one day, one hour and 61 seconds, and the odd second is dropped. Less than a minute
// still reads as one.
it.each([
  [90_061, '1天1时1分'],
  [3600, '1时0分'],
  [600, '10分'],
  [59, '1分'],
  [-5, '暂无剩余时间'],
])('%i seconds before a deadline read %s', (seconds, text) =>
  expect(showLeftTime(seconds)).toBe(text),
);

// The dates are built in local time, which the formatter uses too, so the rows hold in any time
// zone. Months count from 0: 9 is October.
it.each([
  [new Date(2025, 0, 1, 0, 5), '2025年1月1日  00:05'],
  [new Date(2025, 9, 31, 20, 15), '2025年10月31日  20:15'],
])('%s reads %s', (time, text) => expect(timeInWords(time.getTime() / 1000)).toBe(text));

it.each([
  [' 三年2班A ', true],
  ['三年 2班', false],
  ['三年2班！', false],
  ['', false],
])('"%s" holds only letters, digits and Chinese characters: %s', (text, valid) =>
  expect(isLettersAndDigits(text)).toBe(valid),
);

it.each([
  ["We don't stop.", 3],
  ['a well-known song', 4],
  ['我有 2 本书。', 0],
])('"%s" has %i English words', (text, count) => expect(countWords(text)).toBe(count));
