/*
 * Lays out eleven steps for a record: the head and the instructions with their countdowns, the
 * story, and at last the student's recording. The hints are found by position, with the section
 * head at 0 and the instructions from 1 on.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { recordStep } from '../common/steps/recordStep';

export type Show =
  'task' | 'notes' | 'story' | 'afterStory' | 'preparing' | 'prepared' | 'speaking';

/**
 * No step is left out when a recording is missing; it stays as a play step with an empty source.
 * This keeps the record step at index 10 for both layouts.
 */
export const informationParaphrasingSteps: Steps<SpokenItem, Show> = (item) => {
  // A place past the end reads as a blank hint, as hint(5) does when the file gave only four
  // instructions.
  const hint = (at: number) => item.topicHintList[at] ?? topicHintHead.create();
  return item.recordList.flatMap((story) => [
    play(hint(0).hintTitleAudio, { show: 'task' }),
    play(hint(0).hintAudioUrl),
    play(hint(1).hintAudioUrl),
    play(hint(2).hintAudioUrl, { show: 'notes' }),
    countdown(hint(2).countdownTime),
    play(hint(3).hintAudioUrl, { show: 'story' }),
    play(story.recordAudioUrl, {
      tip: '请听录音',
      plays: playsOf(story, 'recordAudio'),
      pause: story.topicHint.countdownTime,
    }),
    play(hint(4).hintAudioUrl, { show: 'afterStory' }),
    countdown(hint(4).countdownTime, { show: 'preparing' }),
    play(hint(5).hintAudioUrl, { show: 'prepared' }),
    recordStep(story, item, 'item', { show: 'speaking' }),
  ]);
};
