/** Scene ask: the student hears about a situation, and asks two questions about it in one go. */
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseSceneAsk } from './parse';
import { twoQuestions } from './recordQuestions';
import { sceneAskSteps } from './steps';

export const sceneAsk = questionType<SpokenItem>({
  type: 'sceneAsk',
  category: 'spoken',
  codes: ['2043'],
  item: spokenItem,
  parse: parseSceneAsk,
  steps: sceneAskSteps,
  slots: (item) => item.recordList.map(twoQuestions),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
