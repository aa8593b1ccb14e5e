import { sleep } from '@/platform/abort';

/**
 * Reports `seconds`, then one less each second, and ends with 0. It counts against a deadline, so that a
 * throttled page still ends in time.
 */
export async function countSeconds(
  seconds: number,
  report: (left: number) => void,
  signal: AbortSignal,
): Promise<void> {
  const deadline = performance.now() + seconds * 1000;
  for (let left = seconds; left > 0; left = Math.ceil((deadline - performance.now()) / 1000)) {
    report(left);
    await sleep(Math.max(0, deadline - performance.now() - (left - 1) * 1000), signal);
  }
  report(0);
}
