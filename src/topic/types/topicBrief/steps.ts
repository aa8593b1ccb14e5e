/*
 * Lists the steps in order: the introduction is played, the preparation time counts down beside
 * the topic, then the answer is recorded.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { recordStep } from '../common/steps/recordStep';
import type { TopicBrief } from './item';

export type Show = 'introduction' | 'topic';

export const topicBriefSteps: Steps<TopicBrief, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'introduction' }),
  countdown(item.topicHint.countdownTime, { show: 'topic' }),
  recordStep(item.topicRecord, item, 'item'),
];
