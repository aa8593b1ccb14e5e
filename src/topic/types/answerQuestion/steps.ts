/*
 * Lays out the run of one question: section title and hint, introduction, time to read, the
 * recording, then a prompt and an answer for each question.
 */
import { countdown, play, playsOf, type Steps } from '@/answering/steps';
import { topicHintHead, topicListenOriginal } from '../../model/records';
import type { SpokenItem } from '../common/item/spokenItem';
import { questionsInTurn } from '../common/steps/prompts';
import { recordStep } from '../common/steps/recordStep';

export type Show = 'introduction' | 'reading' | 'question';

export const answerQuestionSteps: Steps<SpokenItem, Show> = (item) => {
  // The defaults stand in for absent entries, so a short list gives empty hints and does not
  // throw.
  const [section = topicHintHead.create(), intro = topicHintHead.create()] = item.topicHintList;
  const [heard = topicListenOriginal.create()] = item.listenOriginalList;
  // The first five steps are there even when an audio is empty, so a stored step number keeps its
  // meaning.
  return [
    play(section.hintTitleAudio, { show: 'introduction' }),
    play(section.hintAudioUrl),
    play(intro.hintAudioUrl),
    countdown(intro.countdownTime, { show: 'reading' }),
    play(heard.originalAudioUrl, { plays: playsOf(heard, 'originalAudio') }),
    ...questionsInTurn(item, (question) => recordStep(question, item, 'item')),
  ];
};
