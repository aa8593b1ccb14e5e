/** Read words: the student says words, sentences, or the words for some meanings, one by one. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { type SpokenItem, spokenItem } from '../common/item/spokenItem';
import { questionType } from '../questionType';
import { parseReadWords } from './parse';
import { readWordFourSteps, readWordTwoSteps } from './steps';

/**
 * What both types share. Without "as const" the category would widen from 'spoken' to string.
 */
const common = {
  category: 'spoken',
  item: spokenItem,
  parse: parseReadWords,
  // One slot for each record in list order, so every word is judged and submitted by itself.
  slots: (item: SpokenItem) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
} as const;

export const readWordTwo = questionType<SpokenItem>({
  ...common,
  type: 'readWordTwo',
  codes: ['2031'],
  steps: readWordTwoSteps,
});

/**
 * Three codes share these steps, and the parser tells them apart by biz. A code added here also
 * needs its entry in readAs, or its words are scored as 'word'.
 */
export const readWordFour = questionType<SpokenItem>({
  ...common,
  type: 'readWordFour',
  codes: ['2033', '2034', '2035'],
  steps: readWordFourSteps,
});
