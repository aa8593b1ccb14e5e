import { int, integer, list, maybe, type RecordOf, record, text } from '@/base/codec';

/** The practice of a sound, as lists name it. */
export const phoneticsItem = record({
  quesId: int('ques_id'),
  quesSubIds: maybe(list('ques_sub_ids', integer)),
  sectionId: int('section_id'),
  collectionId: int('collection_id', 0),
  /** The symbol. */
  topic: text('topic'),
  /** 1 once the student has submitted the practice. */
  isSubmit: int('is_submit'),
  /** The last score. */
  score: text('score'),
});
export type PhoneticsItem = RecordOf<typeof phoneticsItem>;
