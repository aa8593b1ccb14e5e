import { countdown, play, type Steps, video } from '@/answering/steps';
import { recordStep } from '../common/recordStep';
import type { ReadingAloud } from './item';

export type Show =
  | 'opening'
  | 'film'
  | 'beforePractice'
  | 'practice'
  | 'beforeModel'
  | 'model'
  | 'beforeSpeaking'
  | 'speaking';

export const readingAloudSteps: Steps<ReadingAloud, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'opening' }),
  video(item.videoLocalUrl, { show: 'film' }),
  play(item.topicHint2.hintAudioUrl, { show: 'beforePractice' }),
  countdown(item.topicHint2.countdownTime, { show: 'practice' }),
  play(item.topicHint3.hintAudioUrl, { show: 'beforeModel' }),
  play(item.topicRecord.recordAudioUrl, { show: 'model' }),
  play(item.topicHint4.hintAudioUrl, { show: 'beforeSpeaking' }),
  recordStep(item.topicRecord, item, 'ding', { show: 'speaking', film: item.videoLocalUrl }),
];
