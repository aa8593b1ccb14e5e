import { expect, test } from 'vitest';
import { ownProcess } from './index.ts';

test('a process starts again after it has rested, and tells what went wrong', async () => {
  const module = new URL('../language/distance.ts', import.meta.url);
  const rested = ownProcess<typeof import('../language/distance.ts')>(module, 1);
  expect(await rested.distance('cat', 'cart')).toBe(1);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await rested.distance('cat', 'act')).toBe(1);
  await expect(rested.distance('cat', undefined as never)).rejects.toThrow('undefined');
});
