import { int, type RecordOf, record, text } from '@/base/codec';
import { jsonFiles } from '@/base/jsonFiles';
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
  read: () => jsonFiles.read(file(), essay),
  keep: (text: Essay) => jsonFiles.write(file(), essay, text),
  forget: () => jsonFiles.clear(file()),
};
