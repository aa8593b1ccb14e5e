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

test('a text without stops holds nobody up', () => {
  const text = 'we play games and my brother like it so much that he run to the park '.repeat(180);
  const found = differencesBetween(text, text.replace(/like|run/g, '$&s'));
  expect(found).toHaveLength(360);
  const kinds = new Set(found.map((difference) => reasonFor(difference).kind));
  expect([...kinds]).toEqual(['主谓一致']);
}, 20_000);
