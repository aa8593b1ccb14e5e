/*
 * Checks the mark for a score out of its full marks, on parts and on single questions.
 */
import { expect, it } from 'vitest';
import { itemAnswer, type Mark, markOf, part } from './parts';

it.each<[score: string, all: string, mark: Mark]>([
  ['5', '5', 'right'],
  ['5.0', '5', 'right'],
  ['3', '5', 'lost'],
  ['0', '5', 'wrong'],
  ['0', '0', 'wrong'],
  ['优', '5', 'right'],
  ['', '5', 'right'],
])('%s of %s is %s', (score, all_score, mark) => {
  // Without a `finish_status` the part falls back to 2, which counts as scored.
  const values = { id: '1', show_index: 1, name: 'Part 1', score, all_score };
  expect(markOf(part.read(values))).toBe(mark);
  expect(markOf(part.read({ ...values, finish_status: 1 }))).toBe('unscored');
  expect(markOf(itemAnswer.read(values))).toBe(mark);
});
