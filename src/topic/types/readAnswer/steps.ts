import { countdown, play, type Steps } from '@/answering/steps';
import { eachRecord } from '../common/prompts';
import { recordStep } from '../common/recordStep';
import type { ReadAnswer } from './item';

export type Show =
  'introduction' | 'preview' | 'reading' | 'beforeQuestions' | 'question' | 'answering';

export const readAnswerSteps: Steps<ReadAnswer, Show> = (item) => {
  const { topicHint, topicHint2, topicRecord: text } = item;
  return [
    play(topicHint.hintAudioUrl, { show: 'introduction' }),
    play(text.topicHint.hintAudioUrl, { show: 'preview' }),
    countdown(text.topicHint.countdownTime),
    play(text.recordQuestionUrl, { show: 'reading' }),
    recordStep(text, item, 'item'),
    play(topicHint2.hintAudioUrl, { show: 'beforeQuestions' }),
    ...eachRecord(item, (question) => [
      play(question.topicHint.hintAudioUrl, { show: 'question' }),
      play(question.topicHintTwo.hintAudioUrl, { show: 'answering' }),
      countdown(question.topicHintTwo.countdownTime),
      recordStep(question, item, 'item'),
    ]),
  ];
};
