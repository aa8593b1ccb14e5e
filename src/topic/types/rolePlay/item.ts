import { field, int, list, type RecordOf, record, text } from '@/base/codec';
import { baseItem, topicHintHead, topicRecord } from '../../model/records';

export const rolePlayItem = record({
  /** Only the title of the question. */
  topicHint: field('topicHint', topicHintHead),
  /** The dialogue. It is shown and played, never recorded. */
  topicRecord: field('topicRecord', topicRecord),
  /**
   * The instructions: before the dialogue, before asking, before answering, and then one before each
   * question to answer.
   */
  instructions: list('hindHeadList', topicHintHead),
  /** Stands in for the dialogue's sound. */
  videoLocalUrl: text('videoLocalUrl'),
  /** What the student asks; the partner's reply sounds afterwards. */
  quesList: list('quesList', topicRecord),
  /** What the student is asked. */
  answerList: list('answerList', topicRecord),
  curQuesListIndex: int('curQuesListIndex', 0),
  curAnsListIndex: int('curAnsListIndex', 0),
  ...baseItem,
});
export type RolePlay = RecordOf<typeof rolePlayItem>;
