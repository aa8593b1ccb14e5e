/** Scene answer: the student reads a scene, and answers what somebody in it asks. */
import { recorded } from '@/answering/slots';
import { lazyView } from '@/platform/nav';
import { stepPage } from '../common/body/stepPage';
import { questionType } from '../questionType';
import { type SceneAnswer, sceneAnswerItem } from './item';
import { parseSceneAnswer } from './parse';
import { sceneAnswerSteps } from './steps';

/**
 * Binds the parser, the steps and the slots to the same item type. The page and the analysis are
 * imported dynamically, so they load only when needed.
 */
export const scenarioQuestionAnswer = questionType<SceneAnswer>({
  type: 'scenarioQuestionAnswer',
  category: 'spoken',
  codes: ['2005'],
  item: sceneAnswerItem,
  parse: parseSceneAnswer,
  steps: sceneAnswerSteps,
  // One slot per record, in the order of the list.
  slots: (item) => item.recordList.map((record) => recorded(record)),
  Page: stepPage(() => import('./Body')),
  Analysis: lazyView(() => import('./Analysis')),
});
