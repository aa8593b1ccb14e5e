/*
 * Builds three steps from the item: a countdown, the recording with its number of plays, and a
 * second countdown of the same length.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import type { HearingJudgment } from './item';

export const hearingJudgmentSteps: Steps<HearingJudgment> = ({ topicHint, listenOriginal }) => [
  countdown(topicHint.countdownTime, { tip: '请准备' }),
  play(topicHint.hintAudioUrl, {
    tip: '请听录音',
    plays: playsOf(listenOriginal, 'originalAudio'),
  }),
  countdown(topicHint.countdownTime, { tip: '请作答', next: true }),
];
