/*
 * Makes the run of a situation item: the instruction, the situation, one shared preparation, then
 * each question with its recording.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { questionsInTurn } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import type { SituationAnswer } from './item';

export type Show = 'introduction' | 'reading' | 'question';

export const situationAnswerSteps: Steps<SituationAnswer, Show> = (item) => {
  const { topicHint, articleHint, recordList } = item;
  // The situation borrows the first record's play counter; with no records, plays is undefined and
  // the step still stands.
  const [first] = recordList;
  return [
    play(topicHint.hintAudioUrl, { show: 'introduction' }),
    play(articleHint.hintAudioUrl, { plays: first && playsOf(first, 'recordAudio') }),
    countdown(topicHint.countdownTime, { show: 'reading' }),
    ...questionsInTurn(item, (question) => recordStep(question, item, 'startRecord')),
  ];
};
