/*
 * Pins down how readVerdict treats untidy input: true and 1 both switch a part on, 85.5 becomes
 * 85, and a word where a number belongs becomes 0.
 */
import { expect, it } from 'vitest';
import { readVerdict } from './textVerdict';

it.each([
  [undefined, { hasWords: false, hasDials: false }],
  [[], { hasWords: false, hasDials: false }],
  [
    { is_show_detail_num: true, good_str: 'words: 3' },
    { hasWords: true, good: 'words: 3' },
  ],
  [
    { is_show_detail_pro: 1, fluency: 85 },
    { hasDials: true, fluency: 85, integrity: 0 },
  ],
  [
    { fluency: 85.5, integrity: '90', accuracy: 'good' },
    { fluency: 85, integrity: 90, accuracy: 0 },
  ],
])('%j', (analyze, summary) => {
  expect(readVerdict(analyze)).toMatchObject(summary);
});
