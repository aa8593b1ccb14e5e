import { countdown, play, type Step } from '@/answering/steps';
import type { TopicBaseItem, TopicRecord } from '../../../model/records';
import { recordStep } from './recordStep';

/** The student hears what to ask for, prepares, and asks. */
export const inquire =
  (item: TopicBaseItem) =>
  (inquiry: TopicRecord): Step<'inquiry'>[] => [
    play(inquiry.topicHint.hintAudioUrl, { show: 'inquiry' }),
    countdown(inquiry.topicHint.countdownTime),
    recordStep(inquiry, item, 'item'),
  ];
