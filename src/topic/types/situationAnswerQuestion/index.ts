/** Situation answer: the student hears about a situation, and answers somebody's questions about it. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type SituationAnswer, situationAnswerItem } from './item';
import { parseSituationAnswer } from './parse';
import { situationAnswerSteps } from './steps';

/**
 * Ties the parser, steps, slots and views together for code 2038. It has an item of its own, with
 * separate hints for the instruction and the situation.
 */
export const situationAnswerQuestion = questionType<SituationAnswer>({
  type: 'situationAnswerQuestion',
  category: 'spoken',
  codes: ['2038'],
  item: situationAnswerItem,
  parse: parseSituationAnswer,
  steps: situationAnswerSteps,
  // Only questions get a slot; the situation has none, even though its plays are counted on a
  // record.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
