import { field, flag, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const situationAnswerItem = record({
  /** The question that is being asked. */
  curRecordIndex: int('curRecordIndex', 0),
  /** The first one also counts how often the situation has played. */
  recordList: list('recordList', topicRecord),
  /** The instruction, and the time to prepare after the situation. */
  topicHint: field('topicHint', topicHintHead),
  /** What the student hears of the situation. */
  articleHint: field('articleHint', topicHintHead),
  /** Whether the student can read the questions while preparing. */
  singleShow: flag('singleShow', false),
  /** Whether a question that is being asked stands there with its number only. */
  justShowNum: flag('justShowNum', false),
  ...baseItem,
});
export type SituationAnswer = RecordOf<typeof situationAnswerItem>;
