import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { record } from '../common/record';
import type { Retelling } from './item';

export const retellingSteps: Steps<Retelling> = (item) => [
  play(item.topicHint.hintAudioUrl),
  countdown(item.topicHint.countdownTime),
  play(item.topicRecord.recordAudioUrl, { plays: playsOf(item.topicRecord, 'recordAudio') }),
  countdown(item.topicHint2.countdownTime),
  play(item.topicHint2.hintAudioUrl),
  record(item.topicRecord, item, 'ding'),
];
