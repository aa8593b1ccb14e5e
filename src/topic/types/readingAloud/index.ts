/** Reading aloud: the student sees a film, practises its text, and speaks it while the film runs silent. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type ReadingAloud, readingAloudItem } from './item';
import { parseReadingAloud } from './parse';
import { readingAloudSteps } from './steps';

export const readingAloud = questionType<ReadingAloud>({
  type: 'readingAloud',
  category: 'spoken',
  codes: ['2021'],
  item: readingAloudItem,
  parse: parseReadingAloud,
  steps: readingAloudSteps,
  slots: (item) => [recorded(item.topicRecord, '0')],
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
