/** Answer question: the student reads the questions, hears a recording, and answers one by one. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseAnswerQuestion } from './parse';
import { answerQuestionSteps } from './steps';

/**
 * The parser turns a file with code 2040 into the item that the steps and the slots then work on.
 * Body and analysis come through dynamic imports, so their modules load only when asked for.
 */
export const answerQuestion = questionType<SpokenItem>({
  type: 'answerQuestion',
  category: 'spoken',
  codes: ['2040'],
  item: spokenItem,
  parse: parseAnswerQuestion,
  steps: answerQuestionSteps,
  // One slot for each record, in the order of recordList.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/AnsweredAnalysis')),
});
