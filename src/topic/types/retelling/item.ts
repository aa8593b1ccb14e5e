import { field, flag, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const retellingItem = record({
  /** The first instruction, and the time to prepare before the story. */
  topicHint: field('topicHint', topicHintHead),
  /** The second instruction, and the time to prepare before retelling. */
  retellHint: field('topicHint2', topicHintHead),
  topicRecord: field('topicRecord', topicRecord),
  /** Whether the tip stands on the page while the student speaks. */
  sceneTipShow: flag('sceneTipShow', true),
  ...baseItem,
});
export type Retelling = RecordOf<typeof retellingItem>;
