/*
 * Builds the run of one row of words: the instruction is heard, the words show while the student
 * prepares, and one recording takes in the whole row.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { recordStep } from '../common/steps/recordStep';
import type { ReadWordThree } from './item';

export type Show = 'introduction' | 'words';

export const readWordThreeSteps: Steps<ReadWordThree, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'introduction' }),
  countdown(item.record.topicHint.countdownTime, { show: 'words' }),
  recordStep(item.record, item, 'item'),
];
