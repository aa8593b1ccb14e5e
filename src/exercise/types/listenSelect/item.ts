/*
 * Describes the item of a listen-and-choose question: one hint, one recording and one picture,
 * shared by a list of questions. parseListenSelect fills these records, and the page and the
 * analysis read them.
 */
import { numbering } from '@/answering/numbering';
import { options } from '@/answering/options';
import { field, list, type RecordOf, record, text } from '@/base/codec';
import { baseItem } from '../../model/records';
import { exerciseHintHead, exerciseListenOriginal } from '../common/listening/records';

/** One question with options. */
export const exerciseSelect = record({
  selectId: text('selectId', ''),
  questionText: text('questionText', ''),
  ...options,
  analyze: text('analyze', ''),
  ...numbering,
});

export const listenSelectItem = record({
  selectList: list('selectList', exerciseSelect),
  exerciseHint: field('exerciseHint', exerciseHintHead),
  listenOriginal: field('listenOriginal', exerciseListenOriginal),
  /** One picture for all questions. */
  optionPic: text('optionPic', ''),
  ...baseItem,
});
/**
 * Derived from the record, so a field added there is in the type too.
 */
export type ExerciseModelListenSelect = RecordOf<typeof listenSelectItem>;
