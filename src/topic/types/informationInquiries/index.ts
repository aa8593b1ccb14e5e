/** Information inquiries: the student reads about a situation, and then asks for what is missing. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type InformationInquiries, informationInquiriesItem } from './item';
import { parseInformationInquiries } from './parse';
import { informationInquiriesSteps } from './steps';

/**
 * Registers the type under server code 2030, with its own record, parser, steps and views.
 */
export const informationInquiries = questionType<InformationInquiries>({
  type: 'informationInquiries',
  category: 'spoken',
  codes: ['2030'],
  item: informationInquiriesItem,
  parse: parseInformationInquiries,
  steps: informationInquiriesSteps,
  // One slot per inquiry, in list order. The arrow function keeps the index that map supplies from
  // reaching recorded as its second argument.
  slots: (item) => item.quesList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
