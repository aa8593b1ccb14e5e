/*
 * Lays out a retelling as six steps in a fixed order: task, notes, the recorded text, a pause, the
 * telling prompt and the recording. The third and fourth steps name no `show` of their own.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { recordStep } from '../common/steps/recordStep';
import type { Retelling } from './item';

export type Show = 'task' | 'notes' | 'telling' | 'speaking';

export const retellingSteps: Steps<Retelling, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'task' }),
  countdown(item.topicHint.countdownTime, { show: 'notes' }),
  play(item.topicRecord.recordAudioUrl, { plays: playsOf(item.topicRecord, 'recordAudio') }),
  countdown(item.retellHint.countdownTime),
  play(item.retellHint.hintAudioUrl, { show: 'telling' }),
  recordStep(item.topicRecord, item, 'ding', { show: 'speaking' }),
];
