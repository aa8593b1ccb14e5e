import { field, flag, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const sceneAnswerItem = record({
  /** The question that is being asked. */
  curRecordIndex: int('curRecordIndex', 0),
  recordList: list('recordList', topicRecord),
  /** The instruction, and the time to read the scene with its questions. */
  topicHint: field('topicHint', topicHintHead),
  /** Whether the questions stand on the page one at a time. */
  singleShow: flag('singleShow', false),
  ...baseItem,
});
export type SceneAnswer = RecordOf<typeof sceneAnswerItem>;
