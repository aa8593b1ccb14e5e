/**
 * Listen select information: passages with questions that the student answers aloud, with options to
 * choose from. In listening choose compound, a second part follows without options.
 */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type ListenSelectInformation, listenSelectInformationItem } from './item';
import { parseListenSelectInformation } from './parse';
import { listenSelectInformationSteps } from './steps';

export const listeningSelectedInformation = questionType<ListenSelectInformation>({
  type: 'listeningSelectedInformation',
  category: 'spoken',
  codes: ['2024'],
  item: listenSelectInformationItem,
  parse: parseListenSelectInformation,
  steps: listenSelectInformationSteps,
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});

export const listeningChooseCompound = {
  ...listeningSelectedInformation,
  type: 'listeningChooseCompound',
  codes: ['2039'],
};
