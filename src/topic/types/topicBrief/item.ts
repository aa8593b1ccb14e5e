import { field, type RecordOf, record, text } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const topicBriefItem = record({
  /** The topic, and what to say about it. */
  mainPoint: text('mainPoint'),
  topicHint: field('topicHint', topicHintHead),
  topicRecord: field('topicRecord', topicRecord),
  ...baseItem,
});
export type TopicBrief = RecordOf<typeof topicBriefItem>;
