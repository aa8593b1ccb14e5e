import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { ownProcess } from '../ownProcess/index.ts';
import { differencesBetween } from './grammar/differences.ts';
import { reasonFor } from './grammar/reasons.ts';

const { correct } = ownProcess<typeof import('./correct.ts')>(
  new URL('./correct.ts', import.meta.url),
);

const linesOf = (file: string) =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .trim()
    .split('\n');

test('right sentences stay as they are', async () => {
  const sentences = linesOf('right.txt');
  // All at once, as essays of a whole class come.
  const corrected = await Promise.all(sentences.map((sentence) => correct([sentence])));
  expect(corrected.flat().map(({ text }) => text)).toEqual(sentences);
});

test('typical mistakes are mended, each with a reason', async () => {
  const bad: string[] = [];
  for (const line of linesOf('wrong.txt')) {
    const [wrong = '', right] = line.split(' | ');
    const [found] = await correct([wrong]);
    const isExplained = found?.faults.every(({ why }) => why);
    if (found?.text !== right || !isExplained) bad.push(`${wrong} → ${found?.text}`);
  }
  expect(bad).toEqual([]);
});

test('what was only heard has no capitals and no commas', async () => {
  const [found] = await correct(['then i eated a apple and it was good'], { spoken: true });
  expect(found?.text).toBe('then i ate an apple and it was good');
});

test('of two places with the same word, the wrong one is named with the next word', async () => {
  const [found] = await correct(['She is a English teacher and a good cook.']);
  expect(found?.faults).toMatchObject([{ from: 'a English', to: 'an English' }]);
});

test('a text without stops holds nobody up', () => {
  const text = 'we play games and my brother like it so much that he run to the park '.repeat(180);
  const found = differencesBetween(text, text.replace(/like|run/g, '$&s'));
  expect(found).toHaveLength(360);
  const kinds = new Set(found.map((difference) => reasonFor(difference).kind));
  expect([...kinds]).toEqual(['主谓一致']);
}, 20_000);

test.each([
  ['Not only we can swim here.', 'Not only can we swim here.', 'we can', '倒装'],
  ['I and my brother are twins.', 'My brother and I are twins.', 'I and my brother', 'I 放在最后'],
  ['Do you know where is he?', 'Do you know where he is?', 'is he', '先说主语'],
  ['He told me interested stories.', 'He told me interesting stories.', 'interested', '-ing 形式'],
  ['To my surprised, it rained.', 'To my surprise, it rained.', 'surprised', 'to my surprise'],
  ['We both likes tea.', 'We both like tea.', 'likes', '主语不是第三人称单数'],
])('%s: one mistake, and why', (sentence, corrected, from, why) => {
  const found = differencesBetween(sentence, corrected);
  expect(found).toMatchObject([{ from }]);
  expect(found.map((difference) => reasonFor(difference).why).join()).toContain(why);
});
