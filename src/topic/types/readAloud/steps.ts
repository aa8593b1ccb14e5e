/*
 * Lists the steps of reading aloud: introduction, countdown, one recording for each record, and
 * the rest. The prepare time comes from the hint, not from the record.
 */
import { countdown, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { introduction, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'text';

export const readAloudSteps: Steps<SpokenItem, Show> = (item) => {
  // The empty hint keeps the first two steps in place when the item has none.
  const [hint = topicHintHead.create()] = item.topicHintList;
  return [
    introduction(hint),
    countdown(hint.countdownTime, { show: 'text' }),
    ...item.recordList.map((text) => recordStep(text, item, 'item')),
    rest(item.topicBreakItem),
  ];
};
