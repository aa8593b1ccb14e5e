/*
 * Builds the whole run of a role play from its item: instruction, time to prepare, the dialogue as
 * sound or video, the questions to ask and then those to answer. The turns differ in order: when
 * asking, the student speaks before the partner is heard; when answering, the partner comes first.
 * `each` ties every turn to the index in the item that the page reads.
 */
import { countdown, each, play, playsOf, type Step, type Steps, video } from '@/answering/steps';
import { type TopicRecord, topicHintHead } from '../../model/records';
import { share } from '../common/parse/questionFile';
import { recordStep } from '../common/steps/recordStep';
import type { RolePlay } from './item';

export type Show =
  'opening' | 'dialogue' | 'video' | 'beforeAsking' | 'asking' | 'beforeAnswering' | 'answering';

/** The times that a record holds are those of its whole list. */
export const rolePlaySteps: Steps<RolePlay, Show> = (item) => {
  const { instructions, topicRecord, videoLocalUrl, quesList, answerList } = item;
  const none = topicHintHead.create();
  // A missing instruction is replaced by an empty one, so its step still exists and later steps
  // keep their numbers.
  const [opening = none, beforeAsking = none, beforeAnswering = none] = instructions;
  const prepare = (each: TopicRecord, list: TopicRecord[]) =>
    countdown(share(each.topicHint.countdownTime, list.length));
  const speak = (each: TopicRecord, list: TopicRecord[]) =>
    recordStep(each, item, 'ding', { seconds: share(each.countdownTime, list.length) });
  const partner = (each: TopicRecord): Step<never> =>
    play(each.recordAudioUrl, { plays: playsOf(each, 'recordAudio') });

  // The helpers set no `show`, so the first step of each turn gets it by spreading.
  return [
    play(opening.hintAudioUrl, { show: 'opening' }),
    countdown(opening.countdownTime, { show: 'dialogue' }),
    topicRecord.recordAudioUrl
      ? play(topicRecord.recordAudioUrl, { countIn: true })
      : video(videoLocalUrl, { show: 'video' }),
    play(beforeAsking.hintAudioUrl, { show: 'beforeAsking' }),
    ...each(quesList, item, 'curQuesListIndex', (question) => [
      { ...prepare(question, quesList), show: 'asking' },
      speak(question, quesList),
      partner(question),
    ]),
    play(beforeAnswering.hintAudioUrl, { show: 'beforeAnswering' }),
    ...each(answerList, item, 'curAnsListIndex', (answer) => [
      { ...partner(answer), show: 'answering' },
      prepare(answer, answerList),
      speak(answer, answerList),
    ]),
  ];
};
