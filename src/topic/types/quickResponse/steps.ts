/*
 * Lists the steps of a quick response: the introduction, then a countdown, the film and a
 * recording for each person, and the rest at the end. A step's number is its place in this list,
 * so a new order would shift the stored numbers.
 */
import { countdown, type Steps, video } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { eachRecord, introduction, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import { filmOf } from './film';

export type Show = 'introduction' | 'person';

export const quickResponseSteps: Steps<SpokenItem, Show> = (item) => {
  // An item without hints gets an empty one, so the introduction still takes the first place.
  const [intro = topicHintHead.create()] = item.topicHintList;
  return [
    introduction(intro),
    ...eachRecord(item, (person) => [
      countdown(person.topicHint.countdownTime, { show: 'person' }),
      video(filmOf(person).video),
      recordStep(person, item, 'item'),
    ]),
    rest(item.topicBreakItem),
  ];
};
