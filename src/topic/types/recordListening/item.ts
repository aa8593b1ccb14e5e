import { field, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord, topicWrite } from '../../model/records';

export const recordListeningItem = record({
  topicHint: field('topicHint', topicHintHead),
  /**
   * The instructions in the order in which they are heard. The first four also hold the times: to
   * read the notes, to fill them in, to prepare, and to speak. The second and the third one count
   * how often the passage is heard before the notes and before the retelling.
   */
  instructions: list('hindHeadList', topicHintHead),
  /** The gaps of the notes. */
  writeList: list('writeList', topicWrite),
  topicRecord: field('topicRecord', topicRecord),
  ...baseItem,
});
export type RecordListening = RecordOf<typeof recordListeningItem>;
