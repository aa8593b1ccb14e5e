/*
 * Plays the instruction, leaves time to read, and then takes the questions one after another;
 * `questionsInTurn` receives the recording step as a function, made for each question.
 */
import { countdown, play, type Steps } from '@/answering/steps';
import { questionsInTurn } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';
import type { SceneAnswer } from './item';

export type Show = 'introduction' | 'reading' | 'question';

export const sceneAnswerSteps: Steps<SceneAnswer, Show> = (item) => [
  play(item.topicHint.hintAudioUrl, { show: 'introduction' }),
  countdown(item.topicHint.countdownTime, { show: 'reading' }),
  ...questionsInTurn(item, (question) => recordStep(question, item, 'startRecord')),
];
