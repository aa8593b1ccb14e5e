/*
 * Builds three steps: time to prepare, the recording, and time to answer. Both countdowns take the
 * same value from the instruction, so 10 seconds to prepare also mean 10 seconds to answer.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { type ListeningItem, partsOf } from '../common/item/listeningItem';

export const informationObtainSteps: Steps<ListeningItem> = (item) => {
  const { instruction, original } = partsOf(item);
  return [
    countdown(instruction.countdownTime, { tip: '请准备' }),
    play(original.originalAudioUrl, { tip: '请听录音', plays: playsOf(original, 'originalAudio') }),
    countdown(instruction.countdownTime, { tip: '请作答', next: true }),
  ];
};
