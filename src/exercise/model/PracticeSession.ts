/*
 * Adds to the general session what a practice has of its own: the ids of its questions, its place
 * in a textbook, and where its sounds are found. `progress` extends the shared saved fields by
 * those four, and the base class works with it and with `typeOf`.
 */
import { mediaOf } from '@/answering/media';
import { progressFields, Session } from '@/answering/Session';
import { record, text } from '@/base/codec';
import { typeOf } from '../types';
import { exerciseFolders, soundOf } from './paths';
import type { Practice } from './practice';
import type { ExerciseBaseItem } from './records';

const { uniqueIdentify, moduleType, moduleId, ...progressOfAll } = progressFields(typeOf);
const progress = record({
  uniqueIdentify,
  moduleType,
  moduleId,
  quesSubIds: text('quesSubIds', ''),
  bookId: text('bookId', ''),
  unitId: text('unitId', ''),
  sectionId: text('sectionId', ''),
  ...progressOfAll,
});

export class PracticeSession extends Session<ExerciseBaseItem> implements Practice {
  protected readonly typeOf = typeOf;
  protected readonly progress = progress;
  readonly quesSubIds: string;
  readonly bookId: string;
  readonly unitId: string;
  readonly sectionId: string;

  constructor(practice: Practice, itemList: ExerciseBaseItem[]) {
    super(practice, itemList, exerciseFolders.cache);
    this.quesSubIds = practice.quesSubIds;
    this.bookId = practice.bookId;
    this.unitId = practice.unitId;
    this.sectionId = practice.sectionId;
  }

  /**
   * Prefers a downloaded file, then a web address as it stands. Any other reference is passed to
   * the imported `mediaOf` with the folder of recordings.
   */
  readonly mediaOf = (reference: string) =>
    soundOf(reference) ?? mediaOf(exerciseFolders.audioCache, reference);
}
