/*
 * Drives a WorkerLine with fake workers and a fake clock: the first worker stays silent past the
 * time limit, the second reports in and answers ten minutes later.
 */
import { expect, it, vi } from 'vitest';
import { WorkerLine } from './WorkerLine';

it('replaces a worker whose code never comes, and leaves a slow one its time', async () => {
  vi.useFakeTimers();
  const workers: Worker[] = [];
  const line = new WorkerLine<string, string>(() => {
    const worker = { postMessage() {}, terminate() {} } as unknown as Worker;
    workers.push(worker);
    return worker;
  });
  const tell = (data: object) => workers[1]?.onmessage?.({ data } as MessageEvent);
  const first = line.ask('first').catch(({ message }) => message);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await first).toBe('the worker never started');

  const second = line.ask('second');
  tell({ id: -1 });
  await vi.advanceTimersByTimeAsync(600_000);
  // Ids count on from one worker to the next: the first question had 0.
  tell({ id: 1, answer: 'late' });
  expect(await second).toBe('late');
});
