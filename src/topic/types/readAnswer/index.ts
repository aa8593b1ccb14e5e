/** Read and answer: the student reads a text aloud, and answers questions about it. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type ReadAnswer, readAnswerItem } from './item';
import { parseReadAnswer } from './parse';
import { readAnswerSteps } from './steps';

/**
 * The same item runs through all of these: the parser makes it, the codec stores it, and steps and
 * slots are derived from it.
 */
export const readAnswer = questionType<ReadAnswer>({
  type: 'readAnswer',
  category: 'spoken',
  codes: ['2002'],
  item: readAnswerItem,
  parse: parseReadAnswer,
  steps: readAnswerSteps,
  // The text is handed in under "0", whatever its recordId, and must come first. The questions
  // keep their own ids, as in "0", "22", "23".
  slots: ({ topicRecord, recordList }) => [
    recorded(topicRecord, '0'),
    ...recordList.map((record) => recorded(record)),
  ],
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
