/*
 * Builds the steps for both question types: introduction, time to read, the recording, four steps
 * for each question, and a rest at the end.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead, topicListenOriginal } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { asked, eachRecord, introduction, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'reading' | 'question';

/** Brief and answer: there is no time to read before the recording. */
export const isBrief = ({ biz }: SpokenItem) => biz === '2046';

export const answerQuestionsNewSteps: Steps<SpokenItem, Show> = (item) => {
  const [intro = topicHintHead.create()] = item.topicHintList;
  const [heard = topicListenOriginal.create()] = item.listenOriginalList;
  // Before the recording, and before each question.
  const times = item.topicHintList.map(({ countdownTime }) => countdownTime);
  // Moves the times one place on, so 4 and 5 become 0, 4, 5 and belong to the questions. The array
  // is a fresh one from map, so the item's hints stay as they are.
  if (isBrief(item)) times.unshift(0);
  // Question n, counted from zero, starts at step 3 + 4n. A missing time becomes a countdown of 0,
  // not a dropped step, so this holds for any file.
  return [
    introduction(intro),
    countdown(times[0] ?? 0, { show: 'reading' }),
    play(heard.originalAudioUrl, { plays: playsOf(heard, 'originalAudio') }),
    ...eachRecord(item, (question, at) => [
      countdown(times[at + 1] ?? 0, { show: 'question' }),
      asked(question),
      countdown(question.topicHint.countdownTime),
      recordStep(question, item, 'item'),
    ]),
    rest(item.topicBreakItem),
  ];
};
