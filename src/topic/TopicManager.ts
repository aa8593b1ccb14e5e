import { observableRef } from 'mobx';
import { ProgressFile } from '@/answering/ProgressFile';
import type { QuestionModule } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { topicFolders } from './model/paths';
import type { TopicDelver } from './model/TopicDelver';

/** The paper that is being answered, and the saved progress of others. */
class TopicManager {
  @observableRef accessor delver: TopicDelver | undefined;

  /** The identity under which a paper's progress is saved for the signed-in student. */
  fetchUniqueIdentify(module: QuestionModule, id: number): string {
    return `QuestionModule.${module}_${loginDataManager.uid || 0}_${id}`;
  }

  isTopicDataCache(uniqueIdentify: string): boolean {
    return this.fileOf(uniqueIdentify).exists;
  }

  async deleteTopicCache(uniqueIdentify: string): Promise<void> {
    await this.fileOf(uniqueIdentify).delete();
  }

  private fileOf(uniqueIdentify: string): ProgressFile {
    return new ProgressFile(`${topicFolders.cache}/${uniqueIdentify}.txt`);
  }
}

export const topicManager = new TopicManager();
