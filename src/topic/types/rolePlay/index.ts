/** Role play: after a dialogue the student asks the partner questions, and then answers some. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type RolePlay, rolePlayItem } from './item';
import { parseRolePlay } from './parse';
import { rolePlaySteps } from './steps';

export const rolePlay = questionType<RolePlay>({
  type: 'rolePlay',
  category: 'spoken',
  codes: ['2019'],
  item: rolePlayItem,
  parse: parseRolePlay,
  steps: rolePlaySteps,
  slots: (item) => [...item.quesList, ...item.answerList].map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
