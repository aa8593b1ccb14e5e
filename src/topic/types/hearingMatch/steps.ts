/*
 * Frames a single play of the recording with two countdowns of equal length, both taken from
 * topicHint.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import type { HearingMatch } from './item';

export const hearingMatchSteps: Steps<HearingMatch> = ({ topicHint, listenOriginal }) => [
  countdown(topicHint.countdownTime, { tip: '请准备' }),
  play(listenOriginal.originalAudioUrl, { tip: '请听录音' }),
  countdown(topicHint.countdownTime, { tip: '请作答' }),
];
