/*
 * Checks the label and look of a practice case by case, with the limits of the levels at 59.5, 60
 * and 80 percent.
 */
import { expect, it } from 'vitest';
import { practiceState } from './practiceState';

// Each row holds a name, the attempt, whether answers are saved, and the expected label and look.
// With 30 full marks, 18 points are 60 percent and so 'middle'.
it.each([
  ['not begun', { isSubmit: 0, score: '0' }, false, undefined, undefined],
  ['begun', { isSubmit: 0 }, true, '进行中', 'doing'],
  ['begun again after a submission', { isSubmit: 1, score: '90' }, true, '进行中', 'doing'],
  ['just failed', { isSubmit: 1, score: '59.5' }, false, '59.5分', 'low'],
  ['just passed', { isSubmit: 1, score: '60' }, false, '60分', 'middle'],
  ['just good', { isSubmit: 1, score: '80' }, false, '80分', 'high'],
  [
    'just passed, with other full marks',
    { isSubmit: 1, score: '18', totalPoints: 30 },
    false,
    '18分',
    'middle',
  ],
  ['not scored yet', { isSubmit: 1, score: '0', finishStatus: 1 }, false, '评分中', undefined],
  ['without a score', { isSubmit: 1 }, false, '0分', 'low'],
  ['with a remark for a score', { isSubmit: 1, score: '评分中' }, false, '评分中', undefined],
] as const)('a practice that is %s', (_, item, isDoing, label, look) => {
  // toEqual ignores undefined properties, so an empty result matches too.
  expect(practiceState({ score: undefined, ...item }, isDoing)).toEqual({ label, look });
});
