import { field, flag, int, list, oneOf, type RecordOf, record, string, text } from '@/base/codec';

/** What a recording is scored as. The name travels and is stored. */
export const recordEvaluateType = oneOf(
  {
    alpha: 'alpha',
    word: 'word',
    sentence: 'sentence',
    paragraph: 'paragraph',
    multiAnswer: 'multiAnswer',
    retellStory: 'retellStory',
    oralAnswerPic: 'oralAnswerPic',
    freedom: 'freedom',
  },
  'sentence',
);
export type RecordEvaluateType = ReturnType<typeof recordEvaluateType.read>;

/** Such a recording is compared with several texts, each of them a right answer. */
export const answerTypes: RecordEvaluateType[] = ['multiAnswer', 'retellStory', 'oralAnswerPic'];

/** The request: which recording, and what it is compared with. */
export const evaluateEntity = record({
  path: text('path', ''),
  score: int('score', 100),
  recordType: field('recordType', recordEvaluateType, 'sentence'),
  save: flag('save', true),
  text: list('text', string, []),
  /** Whether the texts are several answers, each of them right. */
  isMultiAnswer: flag('isMutiAnswer', false),
  keywords: list('keywords', string, []),
  unKeywords: list('unKeywords', string, []),
});
export type EvaluateEntity = RecordOf<typeof evaluateEntity>;
