/*
 * Plays the introduction, gives time to read, and then adds the steps of the questions, where
 * questionsInTurn calls back for the recording step of each question.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { questionsInTurn } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'reading' | 'question';

export const informationCommunicationSteps: Steps<SpokenItem, Show> = (item) => {
  const [hint = topicHintHead.create()] = item.topicHintList;
  return [
    play(hint.hintAudioUrl, { show: 'introduction' }),
    countdown(hint.countdownTime, { show: 'reading' }),
    ...questionsInTurn(item, (question) => recordStep(question, item, 'item')),
  ];
};
