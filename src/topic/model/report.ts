/** The answer sheet and the report of a paper. */
import { answer, reportFields } from '@/answering/results/parts';
import { int, integer, list, type RecordOf, record } from '@/base/codec';

export const answerSheet = record({ answers: list('answers', answer) });

export const reportCard = record({
  ...reportFields,
  answers: list('answers', answer),
  correct: int('correct', 0),
  lost: int('lost', 0),
  error: int('error', 0),
  /** Under which ids a paper and a drill are loaded again for the analysis. */
  paperSubId: int('paper_sub_id', 0),
  quesSubIds: list('ques_sub_ids', integer, []),
  collectionId: int('collection_id', -1),
});
export type ReportCard = RecordOf<typeof reportCard>;
