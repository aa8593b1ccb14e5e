/** Reading: a text above, its choice questions below; the student moves freely between them. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { questionType } from '../questionType';
import { type Comprehension, comprehensionItem } from './item';
import { parseComprehension } from './parse';

const comprehension = (type: string, code: string) =>
  questionType<Comprehension>({
    type,
    category: 'write',
    codes: [code],
    item: comprehensionItem,
    parse: parseComprehension,
    slots: (item) => item.selectList.map(chosen),
    Page: lazyView(() => import('./ComprehensionPage')),
    Analysis: lazyView(() => import('./Analysis')),
    analysisLeadsOn: true,
  });

/** A dialogue or a story with blanks; each question is one of them. */
export const completeDialogue = comprehension('completeDialogue', '3001');
/** Tasks that are solved with the options in the text: the questions give their letters only. */
export const taskComprehension = comprehension('taskComprehension', '3002');
export const readComprehension = comprehension('readComprehension', '3003');
