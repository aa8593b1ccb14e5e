import { field, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicListenOriginal, topicSelect } from '../../model/records';

export const hearingJudgmentItem = record({
  selectList: list('selectList', topicSelect),
  /** Title, instruction, the recording that is played, and the time before and after it. */
  topicHint: field('topicHint', topicHintHead),
  /** Always empty, but part of every saved question. */
  emptyHint: field('topicHint2', topicHintHead),
  /** The recording for the analysis, and how often it is played. */
  listenOriginal: field('listenOriginal', topicListenOriginal),
  ...baseItem,
});
export type HearingJudgment = RecordOf<typeof hearingJudgmentItem>;
