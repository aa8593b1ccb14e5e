/** Record listening: the student hears a passage, fills in notes about it, and then retells it. */
import { recorded, written } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type RecordListening, recordListeningItem } from './item';
import { parseRecordListening } from './parse';
import { recordListeningSteps } from './steps';

export const recordListening = questionType<RecordListening>({
  type: 'recordListening',
  category: 'spoken',
  codes: ['2000', '2006'],
  item: recordListeningItem,
  parse: parseRecordListening,
  steps: recordListeningSteps,
  slots: ({ writeList, topicRecord }) => [...writeList.map(written), recorded(topicRecord, '0')],
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
