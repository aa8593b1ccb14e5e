/** Read aloud: the student prepares a text and reads it. Paragraph reading is the same in papers. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseReadAloud } from './parse';
import { readAloudSteps } from './steps';

export const readAloud = questionType<SpokenItem>({
  type: 'readAloud',
  category: 'spoken',
  codes: ['2003'],
  item: spokenItem,
  parse: parseReadAloud,
  steps: readAloudSteps,
  slots: (item) => item.recordList.map((record) => recorded(record, '0')),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('../common/analysis/ReadTextAnalysis')),
});

export const paragraphReading = { ...readAloud, type: 'paragraphReading', codes: ['2048'] };
