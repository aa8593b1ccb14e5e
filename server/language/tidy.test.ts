/*
 * Runs tidyLine over whole lines: misread letters, marks and joined words are mended, while real
 * numbers and the misspelt "homewrok" must come back unchanged.
 */
import { expect, test } from 'vitest';
import { tidyLine } from './tidy.ts';

test.each([
  ['l am tired,and1 was late.', 'I am tired, and I was late.'],
  ['We are in Class 1 and have 1 dog.', 'We are in Class 1 and have 1 dog.'],
  ['Class 1 is full, Room 1 has a window.', 'Class 1 is full, Room 1 has a window.'],
  ['Ihavetroublewith my homewrok。', 'I have trouble with my homewrok.'],
])('%s', (read, meant) => {
  expect(tidyLine(read)).toBe(meant);
});
