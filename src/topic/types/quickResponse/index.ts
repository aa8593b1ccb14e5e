/** Quick response: people in short films say something, and the student answers each of them at once. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseQuickResponse } from './parse';
import { quickResponseSteps } from './steps';

export const quickResponse = questionType<SpokenItem>({
  type: 'quickResponse',
  category: 'spoken',
  codes: ['2045'],
  item: spokenItem,
  parse: parseQuickResponse,
  steps: quickResponseSteps,
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
