import { list, type RecordOf, record, text } from '@/base/codec';
import { baseItem, exerciseRecord } from '../../model/records';

export const sentenceFollow = record({
  /** The units that the student reads after the model. */
  recordList: list('recordList', exerciseRecord),
  /** The sound of the whole text, of which each unit is a stretch. Words have a sound each. */
  audio: text('audio', ''),
  ...baseItem,
});
export type ExerciseSentenceFollow = RecordOf<typeof sentenceFollow>;
