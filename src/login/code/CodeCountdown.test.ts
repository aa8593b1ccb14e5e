/*
 * Runs the countdown on fake timers to check its labels and that it follows the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CodeCountdown } from './CodeCountdown';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('counts down second by second, and can be started again when it has run out', async () => {
  const countdown = new CodeCountdown();
  expect(countdown.label).toBe('获取验证码');
  // Not awaited: start() resolves only at 0, and the loop below is what moves the time.
  void countdown.start(new AbortController().signal);
  const labels = [countdown.label];
  for (let second = 0; second < 60; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    labels.push(countdown.label);
  }
  const counted = Array.from({ length: 60 }, (_, at) => `重新获取(${60 - at}s)`);
  expect(labels).toEqual([...counted, '重新获取']);

  void countdown.start(new AbortController().signal);
  expect(countdown.left).toBe(60);
});

test('time goes on while the phone sleeps', async () => {
  const countdown = new CodeCountdown();
  void countdown.start(new AbortController().signal);
  vi.setSystemTime(Date.now() + 45_000);
  // 45 seconds have passed at once and 1 more passes here, which leaves 14 of the 60.
  await vi.advanceTimersByTimeAsync(1000);
  expect(countdown.left).toBe(14);
});
