/** Where the exam engine keeps what it stores. */
import { answerRoot } from '@/base/FileUtils';

export const topicFolders = {
  /** One folder a pack, named by the pack's MD5; one a drill, named by its id. */
  file: `${answerRoot}/topic/file`,
  audioCache: `${answerRoot}/topic/audioCache`,
  cache: `${answerRoot}/topic/cache`,
};
