/** Retelling: the student hears a story, prepares, and tells it again. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type Retelling, retellingItem } from './item';
import { parseRetelling } from './parse';
import { retellingSteps } from './steps';

/**
 * The student gives one recording for the whole question, so there is a single slot.
 */
export const retelling = questionType<Retelling>({
  type: 'retelling',
  category: 'spoken',
  codes: ['2020'],
  item: retellingItem,
  parse: parseRetelling,
  steps: retellingSteps,
  // The '0' matches the one the parser gives to numberingOf; the record's own id is kept apart in
  // recordId.
  slots: (item) => [recorded(item.topicRecord, '0')],
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
