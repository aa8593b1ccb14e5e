import { field, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const readAnswerItem = record({
  curRecordIndex: int('curRecordIndex', 0),
  /** The questions about the text. */
  recordList: list('recordList', topicRecord),
  /** The text that is read aloud. */
  topicRecord: field('topicRecord', topicRecord),
  topicHint: field('topicHint', topicHintHead),
  /** Leads from the text to the questions. */
  questionsHint: field('topicHint2', topicHintHead),
  ...baseItem,
});
export type ReadAnswer = RecordOf<typeof readAnswerItem>;
