/*
 * Checks scores on either side of the colour bounds: 59.9 is still red, 60 already yellow.
 */
import { expect, it } from 'vitest';
import { colourOf } from './ReadMarkParagraph';

it.each([
  [-1, 'normal'],
  [0, 'red'],
  [59.9, 'red'],
  [60, 'yellow'],
  [79.9, 'yellow'],
  [80, 'green'],
])('colours a word that scored %d %s', (score, colour) => {
  expect(colourOf(score)).toBe(colour);
});
