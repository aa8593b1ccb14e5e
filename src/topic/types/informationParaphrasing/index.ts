/** Information paraphrasing: the student reads notes, hears a story, and tells it again. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseInformationParaphrasing } from './parse';
import { informationParaphrasingSteps } from './steps';

export const informationParaphrasing = questionType<SpokenItem>({
  type: 'informationParaphrasing',
  category: 'spoken',
  codes: ['2026'],
  item: spokenItem,
  parse: parseInformationParaphrasing,
  steps: informationParaphrasingSteps,
  slots: (item) => item.recordList.map((record) => recorded(record, '0')),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});

/** The same with instructions of another kind. */
export const informationParaphrasingNew = {
  ...informationParaphrasing,
  type: 'informationParaphrasingNew',
  codes: ['2041'],
};
