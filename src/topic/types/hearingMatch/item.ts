import { field, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicListenOriginal, topicWrite } from '../../model/records';

export const hearingMatchItem = record({
  writeList: list('writeList', topicWrite),
  /** Title, instruction, and the time before and after the recording. */
  topicHint: field('topicHint', topicHintHead),
  /** The recording, and the picture that the blanks belong to. */
  listenOriginal: field('listenOriginal', topicListenOriginal),
  ...baseItem,
});
export type HearingMatch = RecordOf<typeof hearingMatchItem>;
