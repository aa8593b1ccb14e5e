/*
 * Builds the fixed run of a reading-aloud question. Each step sets its own phase, from which the
 * page picks what to show.
 */
import { countdown, play, type Steps, video } from '@/answering/steps';
import { recordStep } from '../common/steps/recordStep';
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

/**
 * The steps are listed without conditions, even when a sound is empty, because progress is kept by
 * step number. Leaving one out would shift all steps after it.
 */
export const readingAloudSteps: Steps<ReadingAloud, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'opening' }),
  video(item.videoLocalUrl, { show: 'film' }),
  play(item.practiceHint.hintAudioUrl, { show: 'beforePractice' }),
  countdown(item.practiceHint.countdownTime, { show: 'practice' }),
  play(item.modelHint.hintAudioUrl, { show: 'beforeModel' }),
  play(item.topicRecord.recordAudioUrl, { show: 'model' }),
  play(item.speakingHint.hintAudioUrl, { show: 'beforeSpeaking' }),
  recordStep(item.topicRecord, item, 'ding', { show: 'speaking', film: item.videoLocalUrl }),
];
