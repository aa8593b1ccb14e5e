/** Scene ask and answer: the student asks about a scene, hears more of it, and answers questions. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type SceneAskAnswer, sceneAskAnswerItem } from './item';
import { parseSceneAskAnswer } from './parse';
import { sceneAskAnswerSteps } from './steps';

export const sceneAskAndAnswer = questionType<SceneAskAnswer>({
  type: 'sceneAskAndAnswer',
  category: 'spoken',
  codes: ['2036'],
  item: sceneAskAnswerItem,
  parse: parseSceneAskAnswer,
  steps: sceneAskAnswerSteps,
  slots: (item) => [...item.quesList, ...item.answerList].map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
