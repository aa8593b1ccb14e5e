/** Hearing match: the student hears a recording and writes into the blanks of a picture. */
import { written } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type HearingMatch, hearingMatchItem } from './item';
import { parseHearingMatch } from './parse';
import { hearingMatchSteps } from './steps';

export const hearingMatch = questionType<HearingMatch>({
  type: 'hearingMatch',
  category: 'listen',
  codes: ['1003'],
  item: hearingMatchItem,
  parse: parseHearingMatch,
  steps: hearingMatchSteps,
  slots: (item) => item.writeList.map(written),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
