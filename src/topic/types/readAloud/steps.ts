import { countdown, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { introduction, rest } from '../common/prompts';
import { record } from '../common/record';
import type { SpokenItem } from '../common/spokenItem';

export const readAloudSteps: Steps<SpokenItem> = (item) => {
  const [hint = topicHintHead.create()] = item.topicHintList;
  return [
    introduction(hint),
    countdown(hint.countdownTime),
    ...item.recordList.map((text) => record(text, item, 'item')),
    rest(item.topicBreakItem),
  ];
};
