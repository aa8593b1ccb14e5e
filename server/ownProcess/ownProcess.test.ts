/*
 * Starts real helper processes and checks that calls still get their answers after a rest, a kill
 * and a trap. Each test makes its own proxy, so no helper is shared between them. Modules given as
 * `data:` URLs need no file of their own.
 */
import { expect, test, vi } from 'vitest';
import { ownProcess } from './index.ts';

test('a process starts again after it has rested, and tells what went wrong', async () => {
  const module = new URL('../language/distance.ts', import.meta.url);
  const rested = ownProcess<typeof import('../language/distance.ts')>(module, 1);
  expect(await rested.distance('cat', 'cart')).toBe(1);
  // Far longer than the rest of 1 ms, so the first helper has been ended and the next call must
  // start another.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await rested.distance('cat', 'act')).toBe(1);
  await expect(rested.distance('cat', undefined as never)).rejects.toThrow('undefined');
});

test('a crash that nobody has noticed yet harms neither the server nor the next work', async () => {
  const module = new URL('data:text/javascript,export const pid = () => process.pid');
  const { pid } = ownProcess<{ pid(): number }>(module, 1);
  process.kill(await pid(), 'SIGKILL');
  // The server is busy with something else.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 200);
  // The blocked thread could not handle the exit, so the helper still passes for alive. This call
  // goes to the dead process, is rejected by its exit and then runs once more in a new one.
  const second = await pid();
  // The new process rests as well.
  await vi.waitFor(() => expect(() => process.kill(second, 0)).toThrow('ESRCH'), 10_000);
});

test('a trap of WebAssembly spoils nothing that comes after it', async () => {
  const code = `
    let isSpoilt = false;
    export const trap = () => { isSpoilt = true; throw new WebAssembly.RuntimeError('unreachable') };
    export const work = () => isSpoilt ? 'spoilt' : 'fine';`;
  const module = new URL(`data:text/javascript,${encodeURIComponent(code)}`);
  const { trap, work } = ownProcess<{ trap(): void; work(): string }>(module);
  // The rest is five minutes here, so only the helper's own exit after the trap can clear
  // `isSpoilt`.
  await expect(trap()).rejects.toThrow('unreachable');
  expect(await work()).toBe('fine');
});
