/** Read a row of words: the student reads all of them in one go. */
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type ReadWordThree, readWordThreeItem } from './item';
import { parseReadWordThree } from './parse';
import { slotsOfRow } from './slots';
import { readWordThreeSteps } from './steps';

export const readWordThree = questionType<ReadWordThree>({
  type: 'readWordThree',
  category: 'spoken',
  codes: ['2032'],
  item: readWordThreeItem,
  parse: parseReadWordThree,
  steps: readWordThreeSteps,
  slots: slotsOfRow,
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
