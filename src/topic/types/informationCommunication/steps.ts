import { countdown, play, type Steps } from '@/answering/steps';
import { topicHintHead } from '../../model/records';
import { questionsInTurn } from '../common/prompts';
import { recordStep } from '../common/recordStep';
import type { SpokenItem } from '../common/spokenItem';

export type Show = 'introduction' | 'reading' | 'question';

export const informationCommunicationSteps: Steps<SpokenItem, Show> = (item) => {
  const [hint = topicHintHead.create()] = item.topicHintList;
  return [
    play(hint.hintAudioUrl, { show: 'introduction' }),
    countdown(hint.countdownTime, { show: 'reading' }),
    ...questionsInTurn(item, (question) => recordStep(question, item, 'item')),
  ];
};
