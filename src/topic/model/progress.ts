import { ProgressFile } from '@/answering/ProgressFile';
import type { QuestionModule } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { topicFolders } from './paths';

/** The identity under which a paper's progress is saved for the signed-in student. */
export const paperIdentity = (module: QuestionModule, id: number): string =>
  `QuestionModule.${module}_${loginDataManager.uid || 0}_${id}`;

/** The answers to a paper that are on this device, and not handed in yet. */
export const paperProgress = (module: QuestionModule, id: number): ProgressFile =>
  new ProgressFile(topicFolders.cache, paperIdentity(module, id));

export const isPaperBegun = (module: QuestionModule, id: number): boolean =>
  paperProgress(module, id).exists;
