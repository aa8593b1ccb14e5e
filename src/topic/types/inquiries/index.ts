/** Inquiries: the student asks for information that is missing, one question after the other. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseInquiries } from './parse';
import { inquiriesSteps } from './steps';

/**
 * Steps, slots and both views work on the one SpokenItem that parse builds, so a change to its
 * hints or records touches them all.
 */
export const inquiries = questionType<SpokenItem>({
  type: 'inquiries',
  category: 'spoken',
  codes: ['2027'],
  item: spokenItem,
  parse: parseInquiries,
  steps: inquiriesSteps,
  // The record is passed alone on purpose: a bare map(recorded) would also hand over the index,
  // and recorded takes a second argument.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
