/** Scene ask: the student hears about a situation, and asks two questions about it in one go. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseSceneAsk } from './parse';
import { sceneAskSteps } from './steps';

export const sceneAsk = questionType<SpokenItem>({
  type: 'sceneAsk',
  category: 'spoken',
  codes: ['2043'],
  item: spokenItem,
  parse: parseSceneAsk,
  steps: sceneAskSteps,
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
