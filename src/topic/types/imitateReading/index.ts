/** Imitate reading: the student hears a text, practises it, and reads it like the speaker. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseImitateReading } from './parse';
import { imitateReadingSteps } from './steps';

/**
 * Registers the type under server code 2008, on the spoken item it shares with other types; the
 * analysis view is a shared one too.
 */
export const imitateReading = questionType<SpokenItem>({
  type: 'imitateReading',
  category: 'spoken',
  codes: ['2008'],
  item: spokenItem,
  parse: parseImitateReading,
  steps: imitateReadingSteps,
  // The parser passes the same '0' to numberingOf, so the two should be changed together.
  slots: (item) => item.recordList.map((record) => recorded(record, '0')),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ReadTextAnalysis')),
});
