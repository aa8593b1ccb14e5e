/** Information obtain: the student hears a recording and answers choice questions about it. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import { questionType } from '../questionType';
import { parseInformationObtain } from './parse';
import { informationObtainSteps } from './steps';

/**
 * Eight codes share one parser, one step list and one page, so a change to any of these reaches
 * all eight.
 */
export const informationObtain = questionType<ListeningItem>({
  type: 'informationObtain',
  category: 'listen',
  codes: ['1000', '1001', '1002', '1005', '1007', '1008', '1010', '1011'],
  item: listeningItem,
  parse: parseInformationObtain,
  steps: informationObtainSteps,
  // Gives one slot to each choice question, in the order of selectList. The body draws its cells
  // from the same list, so three questions mean three slots and three blocks of cells.
  slots: (item) => item.selectList.map(chosen),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ListeningAnalysis')),
});
