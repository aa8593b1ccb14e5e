import { expect, it } from 'vitest';
import { reportCard } from './report';

it('a short report counts as submitted, scored and open to everything', () => {
  expect(reportCard.read({ answers: [{ name: 'Part 1' }] })).toMatchObject({
    isSubmit: 1,
    finishStatus: 2,
    againState: true,
    analyzeState: true,
    collectionId: -1,
    answers: [{ name: 'Part 1', score: '0', itemAnswers: [] }],
  });
  expect(() => reportCard.read({ score: '5' })).toThrow('answers');
});
