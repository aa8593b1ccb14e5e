import { countdown, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { introduction, rest } from '../common/prompts';
import { recordStep } from '../common/recordStep';
import type { SpokenItem } from '../common/spokenItem';

export type Show = 'introduction' | 'text';

export const readAloudSteps: Steps<SpokenItem, Show> = (item) => {
  const [hint = topicHintHead.create()] = item.topicHintList;
  return [
    introduction(hint),
    countdown(hint.countdownTime, { show: 'text' }),
    ...item.recordList.map((text) => recordStep(text, item, 'item')),
    rest(item.topicBreakItem),
  ];
};
