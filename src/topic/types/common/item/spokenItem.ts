/** The item of the spoken types that record one answer, or several in turn. */
import { flag, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicListenOriginal, topicRecord } from '../../../model/records';
import { topicDescPic } from './topicDescPic';

export const spokenItem = record({
  /** The answer that is being prompted or recorded. */
  curRecordIndex: int('curRecordIndex', 0),
  /** Whether the current sub-question stands on the page alone. */
  singleShow: flag('singleShow', false),
  /** Whether the texts of the sub-questions are shown while answering. */
  displayQuestion: flag('displayQuestion', true),
  sceneTipShow: flag('sceneTipShow', true),
  recordList: list('recordList', topicRecord, []),
  topicHintList: list('topicHintList', topicHintHead, []),
  listenOriginalList: list('listenOriginalList', topicListenOriginal, []),
  descPicList: list('descPicList', topicDescPic, []),
  ...baseItem,
});
export type SpokenItem = RecordOf<typeof spokenItem>;
