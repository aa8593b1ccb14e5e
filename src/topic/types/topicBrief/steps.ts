import { countdown, play, type Steps } from '@/answering/steps';
import { recordStep } from '../common/recordStep';
import type { TopicBrief } from './item';

export const topicBriefSteps: Steps<TopicBrief> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'introduction' }),
  countdown(item.topicHint.countdownTime, { show: 'topic' }),
  recordStep(item.topicRecord, item, 'item'),
];
