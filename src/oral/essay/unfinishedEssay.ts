import { int, type RecordOf, record, text } from '@/base/codec';
import { FileUtils } from '@/base/FileUtils';
import { loginDataManager } from '@/base/stores';

const essay = record({
  content: text('content'),
  /** The server's number of the test that it is graded for, or -1. */
  tagId: int('tag_id'),
});
export type Essay = RecordOf<typeof essay>;

const file = () => `essay_${loginDataManager.uid}`;

/** The essay that the student looks over. It outlives the app until it is handed in or given up. */
export const unfinishedEssay = {
  read: () => FileUtils.readJson(file(), essay),
  keep: (text: Essay) => FileUtils.writeJson(file(), essay, text),
  forget: () => FileUtils.clear(file()),
};
