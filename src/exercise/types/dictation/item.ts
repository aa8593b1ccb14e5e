/*
 * Describes what a dictation is made of: its words, and the fields that the base item brings
 * along.
 */
import { list, type RecordOf, record } from '@/base/codec';
import { baseItem } from '../../model/records';
import { exerciseWrite } from '../common/listening/exerciseWrite';

export const wordListenWriteItem = record({
  /** The words that are dictated. */
  writeList: list('writeList', exerciseWrite),
  ...baseItem,
});
export type ExerciseWordListenWrite = RecordOf<typeof wordListenWriteItem>;
