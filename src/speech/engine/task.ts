import type { EvaluateEntity } from '../EvaluateEntity';

/** What a recording is compared with. */
export type EvaluateTask = Pick<EvaluateEntity, 'recordType' | 'text'> &
  Partial<Pick<EvaluateEntity, 'keywords' | 'unKeywords'>> & {
    /** Free speech is understood when it is one of these sentences. */
    expected?: string[];
  };

/** Answers have no fixed order. */
export const isAnswer = ({ recordType, text }: EvaluateTask) =>
  ['multiAnswer', 'retellStory', 'oralAnswerPic'].includes(recordType) ||
  (recordType === 'freedom' && text.length > 0);
