/** Information communication: the student answers questions about a short text, such as a notice. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { parseIntroducedQuestions } from '../common/parse/introducedQuestions';
import { questionType } from '../questionType';
import { informationCommunicationSteps } from './steps';

/**
 * Registers the type under server code 2029 and adds little of its own: the record, the parser and
 * the analysis view are shared, while the steps and the page body are local.
 */
export const informationCommunication = questionType<SpokenItem>({
  type: 'informationCommunication',
  category: 'spoken',
  codes: ['2029'],
  item: spokenItem,
  parse: parseIntroducedQuestions,
  steps: informationCommunicationSteps,
  // The arrow function matters: recorded takes a second argument, and a bare map(recorded) would
  // hand it the index.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/AnsweredAnalysis')),
});
