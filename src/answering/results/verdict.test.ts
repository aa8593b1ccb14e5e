/*
 * Checks what is said of a result by its share of the full marks, and when a part is named.
 */
import { expect, it } from 'vitest';
import { part, type Report } from './parts';
import { verdictOf } from './verdict';

const named = (name: string, score: string, allScore = '10') =>
  part.create({ name, score, allScore });
const report = (score: string, answers = [named('朗读', '9'), named('听力', '2')]) =>
  ({ isSubmit: 1, finishStatus: 2, score, allScore: '20', answers }) as Report;

// Of 20 points, 18 are 0.9, 13 are 0.65 and 3 are 0.15, one for each band. 听力 has 2 of 10 against
// 9 of 10, so it is the weakest.
it('praises a good result, and names the weakest part of the others', () => {
  expect(verdictOf(report('18')).words).toBe('继续保持～');
  expect(verdictOf(report('13')).words).toBe('再练练“听力”，会更好');
  expect(verdictOf(report('3')).words).toBe('先从“听力”练起');
});

// An empty score and 0 of 0 both give NaN, which is not below 1, so neither part can be the
// weakest.
it('names no part where there is only one, or none of them has points', () => {
  expect(verdictOf(report('3', [named('听力', '2')])).words).toBe('多练几次，会更好');
  expect(verdictOf(report('13', [named('朗读', ''), named('听力', '0', '0')])).words).toBe(
    '再练练失分处，会更好',
  );
});

it.each(['待提高', ''])('neither praises nor consoles for "%s"', (score) => {
  expect(verdictOf(report(score))).toEqual({ title: '做完啦！' });
});

// Both states are decided before the empty score is looked at.
it('waits for the points', () => {
  expect(verdictOf({ ...report(''), finishStatus: 1 }).title).toBe('正在评分');
  expect(verdictOf({ ...report(''), isSubmit: 0 }).title).toBe('还没有做');
});
