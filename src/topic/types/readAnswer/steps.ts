/*
 * Lists the steps: opening, preview with its countdown, reading, the way over to the questions,
 * and four steps for each question. A step's number is its place in the list, so play stands there
 * even for an empty sound. The countdowns set no `show` of their own.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { eachRecord } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import type { ReadAnswer } from './item';

export type Show =
  'introduction' | 'preview' | 'reading' | 'beforeQuestions' | 'question' | 'answering';

export const readAnswerSteps: Steps<ReadAnswer, Show> = (item) => {
  // The text's record carries two sounds: that of the preview in its hint, and that of the reading
  // in recordQuestionUrl.
  const { topicHint, questionsHint, topicRecord: text } = item;
  return [
    play(topicHint.hintAudioUrl, { show: 'introduction' }),
    play(text.topicHint.hintAudioUrl, { show: 'preview' }),
    countdown(text.topicHint.countdownTime),
    play(text.recordQuestionUrl, { show: 'reading' }),
    recordStep(text, item, 'item'),
    play(questionsHint.hintAudioUrl, { show: 'beforeQuestions' }),
    ...eachRecord(item, (question) => [
      play(question.topicHint.hintAudioUrl, { show: 'question' }),
      play(question.answerHint.hintAudioUrl, { show: 'answering' }),
      countdown(question.answerHint.countdownTime),
      recordStep(question, item, 'item'),
    ]),
  ];
};
