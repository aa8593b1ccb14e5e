import { field, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const informationInquiriesItem = record({
  /** The situation, and the time to think about it. */
  topicHint: field('topicHint', topicHintHead),
  /** The instruction. */
  instructionHint: field('topicHint1', topicHintHead),
  quesList: list('quesList', topicRecord),
  curQuesListIndex: int('curQuesListIndex', 0),
  ...baseItem,
});
export type InformationInquiries = RecordOf<typeof informationInquiriesItem>;
