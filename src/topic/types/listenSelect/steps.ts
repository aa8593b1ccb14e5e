/*
 * Lays out the steps of a listening question with choices: title, instruction and recording with
 * the times around them, then a prompt and an answer time for each question.
 */
import { countdown, each, play, playsOf, type Steps } from '@/answering/steps';
import { type ListeningItem, partsOf } from '../common/item/listeningItem';

export type Show = 'title' | 'questions' | 'asked';

export const listenSelectSteps: Steps<ListeningItem, Show> = (item) => {
  // The instruction carries two times: countdownBefore runs ahead of its audio, countdownTime
  // between it and the recording.
  const { title, instruction, original } = partsOf(item);
  return [
    play(title.hintAudioUrl, { show: 'title' }),
    countdown(instruction.countdownBefore, { show: 'questions', tip: '请准备' }),
    play(instruction.hintAudioUrl),
    countdown(instruction.countdownTime, { tip: '请准备' }),
    play(original.originalAudioUrl, { tip: '请听录音', plays: playsOf(original, 'originalAudio') }),
    countdown(original.countdownTime, { tip: '请作答' }),
    ...each(item.selectList, item, 'curSelectIndex', (question) => [
      play(question.questionAudioUrl, { show: 'asked' }),
      countdown(question.countdownTime, { tip: '请作答' }),
    ]),
  ];
};
