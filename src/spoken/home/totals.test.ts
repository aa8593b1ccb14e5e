/*
 * Pins the edges of both texts: negative time is blank, a begun minute counts whole, and 9999 is
 * the last plain number.
 */
import { expect, it } from 'vitest';
import { minutesText, turnsText } from './totals';

it.each([
  [-1, ''],
  [0, '0min'],
  [59, '1min'],
  [60, '1min'],
  [61, '2min'],
  [599_940, '9999min'],
  [599_941, '1w+min'],
])('shows %i seconds as "%s"', (seconds, shown) => expect(minutesText(seconds)).toBe(shown));

it('shows turns up to the last number that has room', () => {
  expect([9999, 10_000].map(turnsText)).toEqual(['9999', '1w+']);
});
