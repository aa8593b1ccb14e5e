import { field, type RecordOf, record, text } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const readingAloudItem = record({
  /** The four instructions. The time to prepare belongs to the second one. */
  topicHint: field('topicHint', topicHintHead),
  practiceHint: field('topicHint2', topicHintHead),
  modelHint: field('topicHint3', topicHintHead),
  speakingHint: field('topicHint4', topicHintHead),
  /** The text of the film. Its own sound is the model reading. */
  topicRecord: field('topicRecord', topicRecord),
  videoLocalUrl: text('videoLocalUrl'),
  ...baseItem,
});
export type ReadingAloud = RecordOf<typeof readingAloudItem>;
