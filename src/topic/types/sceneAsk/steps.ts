/*
 * Turns a spoken item into its ordered run: the introduction, a recording for each question in
 * turn, and the break at the end. An item without hints gets a freshly created head, so its
 * introduction step stays in place.
 */
import type { Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { introduction, questionsInTurn, rest } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import { recordQuestions } from './recordQuestions';

export type Show = 'introduction' | 'question';

export const sceneAskSteps: Steps<SpokenItem, Show> = (item) => [
  introduction(item.topicHintList[0] ?? topicHintHead.create()),
  ...questionsInTurn(item, (situation) =>
    recordStep(situation, item, 'item', { record: recordQuestions }),
  ),
  rest(item.topicBreakItem),
];
