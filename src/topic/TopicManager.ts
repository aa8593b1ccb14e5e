/*
 * Keeps the progress of papers in the cache folder of the topics, and names each one so that
 * students on the same device don't share it.
 */
import { SessionManager } from '@/answering/SessionManager';
import type { QuestionModule } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import type { PaperSession } from './model/PaperSession';
import { topicFolders } from './model/paths';

class TopicManager extends SessionManager<PaperSession> {
  /** The identity under which a paper's progress is saved for the signed-in student. */
  fetchUniqueIdentify(module: QuestionModule, id: number): string {
    // Module `paper`, student 12 and id 5 give `QuestionModule.paper_12_5`; without a student the
    // middle number is 0.
    return `QuestionModule.${module}_${loginDataManager.uid || 0}_${id}`;
  }

  isTopicDataCache(uniqueIdentify: string): boolean {
    return this.progressOf(uniqueIdentify).exists;
  }
}

export const topicManager = new TopicManager(topicFolders.cache);
