import { field, flag, int, list, type RecordOf, record, string } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const readWordThreeItem = record({
  curRecordIndex: int('curRecordIndex', 0),
  /** The words. Each has its result from the recording of the whole row. */
  recordList: list('recordList', topicRecord),
  /** The row as a single answer: this one is recorded. */
  record: field('record', topicRecord),
  topicHint: field('topicHint', topicHintHead),
  showAllContent: flag('showAllContent'),
  /** What stands on the page for each word: its number, if it has one, and its text. */
  indexList: list('indexList', string),
  contentList: list('contentList', string),
  ...baseItem,
});
export type ReadWordThree = RecordOf<typeof readWordThreeItem>;
