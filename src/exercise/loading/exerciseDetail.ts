/** The questions of a practice as the server hands them out. */
import { field, int, isMap, list, type RecordOf, reading, record, text } from '@/base/codec';

const objectOrNone = reading((value) => (isMap(value) ? value : {}));

export const exerciseDetail = record({
  order: list('order_detail', record({ id: int('id'), biz: text('biz') }), []),
  /** The questions by their ids. */
  questions: field('ques_detail', objectOrNone, {}),
  /** What is said about them besides, by the same ids. */
  entries: field('ques_list', objectOrNone, {}),
});
export type ExerciseDetail = RecordOf<typeof exerciseDetail>;
