import { ProgressFile } from '@/answering/ProgressFile';
import { type QuestionModule, questionModules } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { exerciseFolders } from './paths';

/** A homework, or the ids of a practice's questions as `idList` writes them. */
type Saved = { homeId: number } | string;

/** The identity under which the progress is saved for the signed-in student. */
export function practiceIdentity(module: QuestionModule, practice: Saved): string {
  const [third, fourth] = typeof practice === 'string' ? [-1, practice] : [practice.homeId, -1];
  return [questionModules[module].code, loginDataManager.uid || 0, third, fourth].join('_');
}

/** Whether there are answers on this device that aren't handed in yet. */
export const isPracticeBegun = (module: QuestionModule, practice: Saved): boolean =>
  new ProgressFile(exerciseFolders.cache, practiceIdentity(module, practice)).exists;
