/*
 * Builds the steps of a listening item with several passages: title and task, then for each group
 * its introduction, reading time, recording and questions, and at the end a check and a rest.
 * Groups, introductions and passages belong together by position alone, so the three lists have to
 * keep the same order. The show of a step picks what is displayed, while entering a step of a
 * group sets curSelectIndex on the item.
 */
import { countdown, play, playsOf, type Step } from '@/answering/steps';
import {
  type TopicBaseItem,
  type TopicSelect,
  topicHintHead,
  topicListenOriginal,
} from '../../model/records';
import { groupsOf, isListeningItem, type ListeningItem } from '../common/item/listeningItem';
import { rest } from '../common/steps/prompts';

export type Show = 'preview' | 'passage' | 'asked' | 'check';

const missing = topicHintHead.create();

/**
 * The check begins with the first question of the paper; there is none in a paper that opens with
 * something else than listening.
 */
export function listenSectionBSteps(
  item: ListeningItem,
  [opening]: readonly TopicBaseItem[],
): Step<Show | 'rest'>[] {
  const { topicHintList, listenOriginalList, selectList, topicBreakItem } = item;
  // The last hint holds nothing but the check time, so it's cut off here and read on its own
  // below. Five hints give title, task and two introductions.
  const [title = missing, task = missing, ...introductions] = topicHintList.slice(0, -1);
  const canCheck = opening !== undefined && isListeningItem(opening);
  const checkTime = canCheck ? (topicHintList.at(-1)?.countdownTime ?? 0) : 0;

  // Makes each step select the question when it's entered, in place of any enter it had before.
  // The lookup goes by identity: an object that isn't itself in selectList would give -1.
  const about = (question: TopicSelect, steps: Step<Show>[]) =>
    steps.map((step) => ({
      ...step,
      enter: () => {
        item.curSelectIndex = selectList.indexOf(question);
      },
    }));
  return [
    play(title.hintTitleAudio, { show: 'preview' }),
    play(task.hintAudioUrl),
    ...groupsOf(item).flatMap((questions, at) => {
      const introduction = introductions[at] ?? missing;
      const passage = listenOriginalList[at] ?? topicListenOriginal.create();
      const [first] = questions;
      // An empty group adds no steps, yet it still counts in the index, so later groups keep their
      // own introduction and passage.
      if (!first) return [];
      return [
        ...about(first, [
          play(introduction.hintAudioUrl, { show: 'passage' }),
          countdown(introduction.countdownTime, { tip: '请准备' }),
          play(passage.originalAudioUrl, {
            tip: '请听录音',
            plays: playsOf(passage, 'originalAudio'),
          }),
        ]),
        ...questions.flatMap((question) =>
          about(question, [
            play(question.questionAudioUrl, {
              show: 'asked',
              tip: '',
              plays: playsOf(question, 'questionAudio'),
            }),
            countdown(question.countdownTime, { tip: '请作答' }),
          ]),
        ),
      ];
    }),
    countdown(checkTime, { show: checkTime ? 'check' : undefined, tip: '' }),
    rest(topicBreakItem),
  ];
}
