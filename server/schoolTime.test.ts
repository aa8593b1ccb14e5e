/*
 * Sets the clock to a minute before midnight in China, which is 16:00 UTC, then exactly on it, to
 * check when the day changes.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { schoolTime, timeText } from './schoolTime.ts';

afterEach(() => vi.useRealTimers());

it.each([
  ['2027-01-03T15:59:00Z', '2027-01-03 00:00', '2027-01-05 21:00'],
  ['2027-01-03T16:00:00Z', '2027-01-04 00:00', '2027-01-06 21:00'],
])('at %s, the school has its own day', (now, today, evening) => {
  vi.useFakeTimers({ now: new Date(now) });
  const shown = [schoolTime(0, 0), schoolTime(2, 21)].map((time) => timeText(time / 1000));
  expect(shown).toEqual([today, evening]);
});
