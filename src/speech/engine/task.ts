import type { Dictated } from '../dictation/Dictation';
import { answerTypes, type EvaluateEntity } from '../EvaluateEntity';

/** What a recording is compared with. */
export type EvaluateTask = Pick<EvaluateEntity, 'recordType' | 'text'> &
  Partial<Pick<EvaluateEntity, 'keywords' | 'unKeywords'>> & {
    /** What a free speaker probably says. */
    expected?: string[];
    /** What a free speaker has said. Without it only the expected sentences are understood. */
    dictated?: Dictated;
  };

/** Answers have no fixed order. */
export const isAnswer = ({ recordType, text }: EvaluateTask) =>
  answerTypes.includes(recordType) || (recordType === 'freedom' && text.some(Boolean));

/** The score of a file can't be asked for without a text, but with an empty one. */
export const isFreeSpeech = ({ recordType, text }: EvaluateTask) =>
  recordType === 'freedom' && !text.some(Boolean);
