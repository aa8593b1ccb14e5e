/*
 * Checks how the correction reader treats partial data: empty parts count as missing, and gaps
 * within a part get defaults.
 */
import { expect, it } from 'vitest';
import { correctionIn, writingAiAnalyzeModel } from './correction';

const read = (value: object) => writingAiAnalyzeModel.read(value);

it('is still to come where the server sends nothing, or something empty', () => {
  const nothing = {
    grading: undefined,
    polish: undefined,
    rewrite: undefined,
    analysis: undefined,
  };
  // `toEqual` treats an undefined property like an absent one, so this passes either way.
  expect(read({ grading: {}, polish: [], rewrite: [] })).toEqual(nothing);
  expect(correctionIn([])).toBeUndefined();
  expect(read({ grading: { score: '18' } }).grading).toMatchObject({ score: '18', totalScore: '' });
});

it('takes an analysis without findings, and any verdict on the topic', () => {
  // One filled field is enough to keep the analysis; its missing lists become empty ones, which
  // the views show as no findings.
  const { analysis } = read({ analysis: { off_topic_analysis: { is_off_topic: true } } });
  expect(analysis).toEqual({
    contentReview: undefined,
    offTopicAnalysis: { isOffTopic: true, analysis: '' },
    grammarErrorAnalysis: [],
    structureErrorAnalysis: [],
    vocabularyAnalysis: [],
  });
});
