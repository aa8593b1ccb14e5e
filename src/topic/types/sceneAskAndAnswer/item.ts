import { field, int, list, type RecordOf, record } from '@/base/codec';
import { baseItem, topicHintHead, topicListenOriginal, topicRecord } from '../../model/records';

export const sceneAskAnswerItem = record({
  /** The scene, and the time to prepare the first question. */
  topicHint: field('topicHint', topicHintHead),
  /** What the student asks. */
  quesList: list('quesList', topicRecord),
  curQuesListIndex: int('curQuesListIndex', 0),
  /** The instruction of the second part, and the time to prepare the first answer. */
  answeringHint: field('topicHint2', topicHintHead),
  listenOriginal: field('listenOriginal', topicListenOriginal),
  /** What the student is asked about the recording. */
  answerList: list('answerList', topicRecord),
  curAnsListIndex: int('curAnsListIndex', 0),
  ...baseItem,
});
export type SceneAskAnswer = RecordOf<typeof sceneAskAnswerItem>;
