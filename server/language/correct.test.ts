import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { offThread } from './offThread.ts';

const { correct } = offThread<typeof import('./correct.ts')>(
  new URL('./correct.ts', import.meta.url),
);

const linesOf = (file: string) =>
  readFileSync(new URL(file, import.meta.url), 'utf8')
    .trim()
    .split('\n');

test('right sentences stay as they are', async () => {
  const changed: string[] = [];
  for (const sentence of linesOf('right.txt')) {
    const { text } = await correct(sentence);
    if (text !== sentence) changed.push(`${sentence} → ${text}`);
  }
  expect(changed).toEqual([]);
});

test('typical mistakes are mended, each with a reason', async () => {
  const bad: string[] = [];
  for (const line of linesOf('wrong.txt')) {
    const [wrong = '', right] = line.split(' | ');
    const { text, faults } = await correct(wrong);
    if (text !== right || !faults.every(({ why }) => why)) bad.push(`${wrong} → ${text}`);
  }
  expect(bad).toEqual([]);
});

test('what was only heard has no spelling and no commas', async () => {
  const { text } = await correct('then i eated a apple i think its beautifull', { spoken: true });
  expect(text).toBe('then i ate an apple i think its beautifull');
});

test('a thread starts again after it has rested, and tells what went wrong', async () => {
  const module = new URL('./distance.ts', import.meta.url);
  const rested = offThread<typeof import('./distance.ts')>(module, 1);
  expect(await rested.distance('cat', 'cart')).toBe(1);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await rested.distance('cat', 'act')).toBe(1);
  await expect(rested.distance('cat', undefined as never)).rejects.toThrow('undefined');
});
