import { field, flag, int, list, oneOf, type RecordOf, record, string, text } from '@/base/codec';

/** What a recording is scored as. The name travels and is stored. */
export type RecordEvaluateType =
  | 'alpha'
  | 'word'
  | 'sentence'
  | 'paragraph'
  | 'multiAnswer'
  | 'retellStory'
  | 'oralAnswerPic'
  | 'freedom';

export const recordEvaluateType = oneOf<RecordEvaluateType>(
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

/** The request: which recording, and what it is compared with. */
export const evaluateEntity = record({
  path: text('path', ''),
  score: int('score', 100),
  recordType: field('recordType', recordEvaluateType, 'sentence'),
  save: flag('save', true),
  text: list('text', string, []),
  /** Whether the texts are several answers, each of them right. */
  isMutiAnswer: flag('isMutiAnswer', false),
  keywords: list('keywords', string, []),
  unKeywords: list('unKeywords', string, []),
});
export type EvaluateEntity = RecordOf<typeof evaluateEntity>;
