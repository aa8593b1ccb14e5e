/** Answer question: recordings that the student plays at will, and questions to answer aloud. */
import { lazyView } from '@/platform/nav';
import { spokenUnit } from '../common/units/spokenUnit';
import { exerciseType } from '../exerciseType';
import { type ExerciseItemCommonSpoken, itemCommonSpoken } from './item';
import { parseAnswerQuestion } from './parse';

/**
 * The page and the analysis stand behind dynamic imports, so this entry can be loaded without
 * them.
 */
export const answerQuestion = exerciseType<ExerciseItemCommonSpoken>({
  type: 'answerQuestion',
  codes: ['2042'],
  item: itemCommonSpoken,
  parse: parseAnswerQuestion,
  // Recordings without an address are left out, as there is nothing to load for them.
  sounds: ({ listenOriginalList }) =>
    listenOriginalList.map(({ originalAudioUrl }) => originalAudioUrl).filter(Boolean),
  // One slot for each question, in the order that `curIndex` counts them.
  slots: ({ recordList }) => recordList.map(spokenUnit),
  Page: lazyView(() => import('./AnswerQuestionPage')),
  Analysis: lazyView(() => import('./Analysis')),
});
