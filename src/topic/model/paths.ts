/** Where the exam engine keeps what it stores. */
import { answerRoot, type CacheType } from '@/base/answerFiles';

export const topicFolders = {
  /** One folder a pack, named by the pack's MD5; one a drill, named by its id. */
  file: `${answerRoot}/topic/file`,
  audioCache: `${answerRoot}/topic/audioCache`,
  cache: `${answerRoot}/topic/cache`,
};

/** The folders that the student can clean. */
export const topicCaches: Record<CacheType, string[]> = {
  commonCache: [topicFolders.file],
  answerCache: [topicFolders.cache, topicFolders.audioCache],
};
