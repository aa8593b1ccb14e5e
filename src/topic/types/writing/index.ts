/** Writing: the student types an essay or photographs one on paper, and gets it back corrected. */
import { composed } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { questionType } from '../questionType';
import { type Writing, writingItem } from './item';
import { parseWriting } from './parse';

export const writing = questionType<Writing>({
  type: 'writing',
  category: 'write',
  codes: ['3005'],
  item: writingItem,
  parse: parseWriting,
  slots: (item) => item.writingList.map(composed),
  Page: lazyView(() => import('./WritingQuestionPage')),
  Analysis: lazyView(() => import('./Analysis')),
});
