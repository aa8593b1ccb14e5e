/*
 * Holds one practice in memory and translates it to and from the record kept in its progress file.
 * `progress` describes that record, and `save` and `load` run the instance through it in either
 * direction. The questions inside are of mixed types, so `anyItem` hands each one to the codec
 * that its own `biz` selects.
 */
import { ProgressFile } from '@/answering/ProgressFile';
import { Session } from '@/answering/Session';
import { type Codec, fail, field, int, isMap, listOf, record, text } from '@/base/codec';
import { moduleCode, type QuestionModule } from '@/base/modules';
import { typeOf } from '../types';
import { exerciseFolders } from './paths';
import type { ExerciseBaseItem } from './records';

const anyItem: Codec<ExerciseBaseItem> = {
  // The type has to be chosen before the question can be read, so `biz` is taken from the raw
  // value. A missing one is looked up as the text 'undefined'. Anything that isn't a map fails at
  // its path.
  read: (value, path = '') =>
    isMap(value) ? typeOf(String(value.biz)).item.read(value, path) : fail(path, 'a question'),
  write: (item) => typeOf(item.biz).item.write(item),
};

/**
 * These keys are the format of files already on devices: a renamed key would no longer find its
 * saved value. The fields given '' here have that to fall back on.
 */
const progress = record({
  uniqueIdentify: text('uniqueIdentify'),
  moduleType: field('moduleType', moduleCode),
  moduleId: int('moduleId'),
  quesSubIds: text('quesSubIds', ''),
  bookId: text('bookId', ''),
  unitId: text('unitId', ''),
  sectionId: text('sectionId', ''),
  useDuration: int('useDuration'),
  curPageIndex: int('curPageIndex'),
  delverTitle: text('delverTitle'),
  itemList: field('itemList', listOf(anyItem)),
});

/** What a practice is about: a homework, or questions at a place in a textbook. */
export interface Practice {
  uniqueIdentify: string;
  moduleType: QuestionModule;
  /** The homework's id; -1 for everything else. */
  moduleId: number;
  /** The ids of the questions, as the server takes them. */
  quesSubIds: string;
  bookId: string;
  unitId: string;
  sectionId: string;
  delverTitle: string;
}

export class ExerciseDelver extends Session<ExerciseBaseItem> implements Practice {
  readonly uniqueIdentify: string;
  readonly moduleType: QuestionModule;
  readonly moduleId: number;
  readonly quesSubIds: string;
  readonly bookId: string;
  readonly unitId: string;
  readonly sectionId: string;
  readonly delverTitle: string;

  constructor(practice: Practice, itemList: ExerciseBaseItem[]) {
    super(itemList, new ProgressFile(exerciseFolders.cache, practice.uniqueIdentify));
    this.uniqueIdentify = practice.uniqueIdentify;
    this.moduleType = practice.moduleType;
    this.moduleId = practice.moduleId;
    this.quesSubIds = practice.quesSubIds;
    this.bookId = practice.bookId;
    this.unitId = practice.unitId;
    this.sectionId = practice.sectionId;
    this.delverTitle = practice.delverTitle;
  }

  /**
   * The instance itself is what gets written, so its property names must match the field names of
   * `progress`.
   */
  protected save() {
    return progress.write(this);
  }

  protected load(saved: unknown) {
    return progress.read(saved);
  }
}
