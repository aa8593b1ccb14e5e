/** Information communication: the student answers questions about a short text, such as a notice. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { parseIntroducedQuestions } from '../common/introducedQuestions';
import { type SpokenItem, spokenItem } from '../common/spokenItem';
import { stepPage } from '../common/stepPage';
import { questionType } from '../questionType';
import { informationCommunicationSteps } from './steps';

export const informationCommunication = questionType<SpokenItem>({
  type: 'informationCommunication',
  category: 'spoken',
  codes: ['2029'],
  item: spokenItem,
  parse: parseIntroducedQuestions,
  steps: informationCommunicationSteps,
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/AnsweredAnalysis')),
});
