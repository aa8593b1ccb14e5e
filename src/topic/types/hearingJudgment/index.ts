/** Hearing judgment: the student hears a recording and judges statements about it. */
import { chosen } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type HearingJudgment, hearingJudgmentItem } from './item';
import { parseHearingJudgment } from './parse';
import { hearingJudgmentSteps } from './steps';

/**
 * Ties the record, parser, steps and views of this type together under server code 1006. Body and
 * Analysis are dynamic imports, so their code loads on demand and not with this registration.
 */
export const hearingJudgment = questionType<HearingJudgment>({
  type: 'hearingJudgment',
  category: 'listen',
  codes: ['1006'],
  item: hearingJudgmentItem,
  parse: parseHearingJudgment,
  steps: hearingJudgmentSteps,
  // One slot per statement, in the order of selectList.
  slots: (item) => item.selectList.map(chosen),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
