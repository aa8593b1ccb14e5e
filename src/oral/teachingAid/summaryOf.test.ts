/*
 * Checks the summary against counts written as an object, whose key order becomes the order of the
 * parts.
 */
import { expect, it } from 'vitest';
import { summaryOf } from './summaryOf';

it.each([
  ['含2课时 | 5道题 | 3段音频', { section: 2, sync: 5, audio: 3 }],
  ['含 | 1套试题 | ', { audio: 0, exam: 1, film: 4 }],
  ['含', {}],
])('%s', (summary, counts) => {
  const total = Object.entries(counts).map(([type, num]) => ({ type, num }));
  expect(summaryOf({ total })).toBe(summary);
});
