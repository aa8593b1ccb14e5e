/**
 * Answer questions: the student hears a recording and answers the questions about it one by one, each
 * after a time to prepare. In brief and answer, each question has times of its own.
 */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseAnswerQuestionsNew, parseBriefAndAnswer } from './parse';
import { answerQuestionsNewSteps } from './steps';

export const answerQuestionsNew = questionType<SpokenItem>({
  type: 'answerQuestionsNew',
  category: 'spoken',
  codes: ['2025'],
  item: spokenItem,
  parse: parseAnswerQuestionsNew,
  steps: answerQuestionsNewSteps,
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/AnsweredAnalysis')),
});

export const briefAndAnswer = {
  ...answerQuestionsNew,
  type: 'briefAndAnswer',
  codes: ['2046'],
  parse: parseBriefAndAnswer,
};
