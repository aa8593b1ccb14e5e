/*
 * Tries both sides of each bound: 59.9 is still low, 60 already middle.
 */
import { expect, it } from 'vitest';
import { levelOf } from './levelOf';

it.each([
  [-1, undefined],
  [0, 'low'],
  [59.9, 'low'],
  [60, 'middle'],
  [79.9, 'middle'],
  [80, 'high'],
])('the level of %d is %s', (score, level) => {
  expect(levelOf(score)).toBe(level);
});
