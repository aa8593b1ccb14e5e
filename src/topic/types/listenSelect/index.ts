/** Listen select: a recording, and then one question after the other with a time of its own. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type ListeningItem, listeningItem } from '../common/item/listeningItem';
import { questionType } from '../questionType';
import { parseListenSelect } from './parse';
import { listenSelectSteps } from './steps';

export const listenSelect = questionType<ListeningItem>({
  type: 'listenSelect',
  category: 'listen',
  codes: ['1047'],
  item: listeningItem,
  parse: parseListenSelect,
  steps: listenSelectSteps,
  slots: (item) => item.selectList.map(chosen),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ListeningAnalysis')),
});
