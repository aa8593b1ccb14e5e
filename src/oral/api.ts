/** The requests of the practice lists, and what they give. */
import {
  anything,
  field,
  int,
  integer,
  list,
  maybe,
  type RecordOf,
  record,
  rows,
  text,
} from '@/base/codec';
import { api } from '@/base/http/api';
import { type QuestionModule, questionModules } from '@/base/modules';
import { phoneticsItem } from '@/exercise';

const practiceItem = record({
  quesSubIds: maybe(list('ques_sub_ids', integer)),
  topic: text('topic'),
  /** The last score, a decimal number. */
  score: maybe(text('score')),
  /** 1 once the student has submitted the practice. */
  isSubmit: int('is_submit'),
});
export type PracticeItem = RecordOf<typeof practiceItem>;

const practiceSection = record({
  id: int('id', 0),
  name: text('name', ''),
  list: list('list', practiceItem),
});
export type PracticeSection = RecordOf<typeof practiceSection>;

const oralListModel = record({
  total: int('total', 0),
  finish: int('finish', 0),
  list: list('list', practiceSection, []),
});
export type OralListModel = RecordOf<typeof oralListModel>;

interface Place {
  categoryId: number;
  bookId: number;
  unitId: number;
}

export const getOralList = (
  module: QuestionModule,
  { categoryId, bookId, unitId }: Place,
  signal: AbortSignal,
) =>
  api.get(
    '/stu/syncAi/getQuesList',
    {
      category_id: categoryId,
      book_id: bookId,
      unit_id: unitId,
      key: questionModules[module].code,
    },
    oralListModel,
    { signal },
  );

const book = record({
  id: int('id'),
  name: text('name', ''),
  /** The address of the cover. */
  bookFace: text('book_face', ''),
});
/** A quality textbook. */
export type Book = RecordOf<typeof book>;

const grade = record({ id: int('id'), name: text('name', '') });
export type Grade = RecordOf<typeof grade>;

const gradeBook = record({
  id: int('class_id'),
  name: text('name'),
  books: list('books', book),
});
/** The books for a grade. */
export type GradeBook = RecordOf<typeof gradeBook>;

const categoryBookInfo = record({
  /** The book that the student reads, and its grade. */
  selectBook: maybe(field('select_book', book)),
  selectGrade: maybe(field('select_grade', grade)),
  list: list('list', gradeBook),
});
/** The quality textbooks of a category. */
export type CategoryBookInfo = RecordOf<typeof categoryBookInfo>;

export const getBookListForCategory = (categoryId: number, signal?: AbortSignal) =>
  api.get('/stu/category/expandBooks', { category_id: categoryId }, categoryBookInfo, { signal });

interface ExpandPlace {
  categoryId: number;
  /** 0 without a book, and without a grade. */
  gradeId: number;
  bookId: number;
}

export const getExpandList = ({ categoryId, gradeId, bookId }: ExpandPlace, signal: AbortSignal) =>
  api.get(
    '/stu/practice/expandlist',
    { category_id: categoryId, grade_id: gradeId, book_id: bookId },
    oralListModel,
    { signal },
  );

const unitItem = record({ id: int('id'), name: text('name', '') });
export type UnitItem = RecordOf<typeof unitItem>;

const unitModel = record({ unitList: list('unit_list', unitItem) });

export const getUnitListForBook = (bookId: number) =>
  api.get('/stu/category/getUnitList', { book_id: bookId }, unitModel);

const phoneticsGroup = record({
  id: int('id'),
  name: text('name', ''),
  bookId: int('book_id'),
  list: list('list', phoneticsItem, []),
});
/** Sounds that are made alike. */
export type PhoneticsGroup = RecordOf<typeof phoneticsGroup>;

/** Vowels or consonants. */
export type PhoneticsStatus = 'yuanYin' | 'fuYin';

export const getOralPhoneticsList = (status: PhoneticsStatus, signal: AbortSignal) =>
  api.get(
    '/stu/practice/phoneticlist',
    { type: status === 'yuanYin' ? '1' : '2' },
    rows(phoneticsGroup),
    { signal },
  );

const choice = record({ id: int('id', 0), name: text('name', '') });
/** A grade or a type by which clips are narrowed down. */
export type Choice = RecordOf<typeof choice>;

const studySection = record({
  id: int('id'),
  name: text('name'),
  gradeList: list('grade_list', choice),
});
const composeFilter = record({
  studySection: list('study_section', studySection, []),
  typeList: list('type_list', choice, []),
});
/** What clips can be narrowed down by. */
export type ComposeFilter = RecordOf<typeof composeFilter>;

export const getOralComposeFilter = (signal: AbortSignal) =>
  api.get('/stu/practice/composetype', {}, composeFilter, { signal });

const videoCompose = record({
  id: int('id', 0),
  bookId: int('book_id'),
  quesId: int('ques_id'),
  name: text('name', ''),
  imgUrl: text('img_url', ''),
  /** As the student reads it. */
  duration: text('duration', ''),
  /** 1 once the student has submitted it. */
  isSubmit: int('is_submit'),
});
/** A clip for dubbing. */
export type VideoCompose = RecordOf<typeof videoCompose>;

interface ComposeQuery {
  sectionId: number;
  gradeId: number;
  typeId: number;
  page: number;
  /** The last clip of the page before. */
  lastId: number;
}

export const getOralComposeList = (
  { sectionId, gradeId, typeId, page, lastId }: ComposeQuery,
  signal: AbortSignal,
) =>
  api.get(
    '/stu/practice/composelist',
    {
      study_section: sectionId,
      page,
      id: lastId,
      scope_id: 0,
      grade_id: gradeId,
      tag_id: typeId,
    },
    rows(videoCompose),
    { signal },
  );

const practiceHistory = record({
  name: text('name'),
  /** The code of its module. */
  type: text('type', 'practice_expand'),
  /** Seconds since 1970. */
  finishTime: int('finish_time'),
  sectionName: text('section_name', ''),
  unitName: text('unit_name', ''),
  /** A number or a text. */
  score: field('score', anything, ''),
  practiceFinishId: int(['practice_finish_id', 'hw_study_id']),
  /** Of a dubbed clip: its cover, its length and its name. */
  imgUrl: text('img_url', ''),
  duration: text('duration', ''),
  peiyinName: text('peiyin_name', ''),
});
/** A submitted practice. */
export type PracticeHistory = RecordOf<typeof practiceHistory>;

/** How the server numbers the histories that don't follow the units of a textbook. */
const historyTypes: Partial<Record<QuestionModule, number>> = {
  practiceExpand: 21,
  practicePhonetics: 22,
  practiceDubbing: 23,
  eduTeachExercise: 25,
};
const textbookHistory = 20;

export const getOralHistoryList = (
  module: QuestionModule,
  categoryId: number | undefined,
  page: number,
  signal: AbortSignal,
) =>
  api.get(
    '/stu/practice/historyList',
    {
      page,
      type: historyTypes[module] ?? textbookHistory,
      key: questionModules[module].code,
      category_id: categoryId,
    },
    rows(practiceHistory),
    { signal },
  );
