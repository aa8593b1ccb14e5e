/** Listening section B: longer recordings with some questions each, and time to check all answers. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import { questionType } from '../questionType';
import { parseListenSectionB } from './parse';
import { listenSectionBSteps } from './steps';

/**
 * The page of this type can leave its own item: in the 'check' state the body shows ListenCheck,
 * where the student can move to other listening items of the paper.
 */
export const listenSectionB = questionType<ListeningItem>({
  type: 'listenSectionB',
  category: 'listen',
  codes: ['1049'],
  item: listeningItem,
  parse: parseListenSectionB,
  steps: listenSectionBSteps,
  // Slots go by question, not by recording, so two recordings with two and three questions give
  // five slots.
  slots: (item) => item.selectList.map(chosen),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ListeningAnalysis')),
});
