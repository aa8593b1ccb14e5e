/*
 * Lays out section A as four opening recordings, a countdown, and three steps for each question:
 * its conversation, the question, and the time to answer. The index in curSelectIndex moves along
 * with the questions, and the page uses it to find the one being asked.
 */
import { countdown, each, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead, topicListenOriginal } from '../../model/records';
import type { ListeningItem } from '../common/item/listeningItem';

export type Show = 'part' | 'preview' | 'asked';

const missing = topicHintHead.create();

/**
 * The time to prepare is read from the last hint rather than the third, as the parser puts it
 * there however many hints exist. Without hints it is 0.
 */
export const listenSectionASteps: Steps<ListeningItem, Show> = (item) => {
  const { topicHintList, listenOriginalList, selectList } = item;
  const [title = missing, task = missing, reading = missing] = topicHintList;
  return [
    play(title.hintAudioUrl, { show: 'part' }),
    play(title.hintTitleAudio, { show: 'preview' }),
    play(task.hintAudioUrl),
    play(reading.hintAudioUrl),
    countdown(topicHintList.at(-1)?.countdownTime ?? 0, { tip: '请准备' }),
    ...each(selectList, item, 'curSelectIndex', (question, at) => {
      // A question without a recording at its index gets a blank one, which keeps its three steps
      // in place.
      const original = listenOriginalList[at] ?? topicListenOriginal.create();
      return [
        play(original.originalAudioUrl, {
          show: 'asked',
          tip: '请听录音',
          plays: playsOf(original, 'originalAudio'),
        }),
        play(question.questionAudioUrl, { tip: '', plays: playsOf(question, 'questionAudio') }),
        countdown(question.countdownTime, { tip: '请作答' }),
      ];
    }),
  ];
};
