import { execSync } from 'node:child_process';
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

test('who calls while a process dies is served by the next one', async () => {
  const shell = ownProcess<typeof import('node:child_process')>(new URL('node:child_process'));
  process.kill(Number(await shell.execSync('echo $PPID')), 'SIGKILL');
  // It is gone before anybody has heard of it.
  execSync('sleep 0.2');
  expect(String(await shell.execSync('echo here'))).toBe('here\n');
});
