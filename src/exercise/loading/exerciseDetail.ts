/** The questions of a practice as the server hands them out. */
import { int, text } from '@/answering/questionFields';
import { field, isMap, list, type RecordOf, reading, record, sparse } from '@/base/codec';

const objectOrNone = reading((value) => (isMap(value) ? value : {}));

export const exerciseDetail = record({
  order: list('order_detail', sparse({ id: int('id'), biz: text('biz') }), []),
  /** The questions by their ids. */
  questions: field('ques_detail', objectOrNone, {}),
  /** What is said about them besides, by the same ids. */
  entries: field('ques_list', objectOrNone, {}),
});
export type ExerciseDetail = RecordOf<typeof exerciseDetail>;
