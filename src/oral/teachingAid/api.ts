/** The requests of the teaching aids, the exercise books beside the textbook, and what they give. */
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
  unlessEmpty,
} from '@/base/codec';
import { api, isSuccess, type Reply } from '@/base/http/api';

const chooseBookListItem = record({
  id: int('id'),
  categoryName: text('category_name', ''),
  name: text('name'),
  /** The address of the cover. */
  bookPic: text('book_pic'),
  press: text('press', ''),
});
/** A book to choose. */
export type ChooseBookListItem = RecordOf<typeof chooseBookListItem>;

const currentEduBookInfo = record({
  ...chooseBookListItem.fields,
  /** Where the student found it; 0 for what isn't known. */
  section: int('section', 0),
  gradeId: int('grade_id', 0),
});
/** The student's book. */
export type CurrentEduBookInfo = RecordOf<typeof currentEduBookInfo>;

export const getCurrentEduBook = (signal: AbortSignal) =>
  api.get(
    '/stu/teach/categoryList',
    { study_section: 0, grade: 0 },
    unlessEmpty(record({ currentBook: maybe(field('current_book', currentEduBookInfo)) })),
    { signal },
  );

export const getEduHelpBookList = (section: number, gradeId: number, signal: AbortSignal) =>
  api.get(
    '/stu/teach/categoryList',
    { study_section: section, grade_id: gradeId },
    unlessEmpty(record({ bookList: list('book_list', chooseBookListItem) })),
    { signal },
  );

/** From now on the student's book, on every device. */
export const chooseEduHelpBook = ({ id, gradeId }: CurrentEduBookInfo) =>
  api.post('/uc/account/setSetting', {
    key: 'stu_teach_book_info',
    value: { stu_teach_book: id, stu_teach_grade: gradeId },
  });

const eduUnit = record({
  id: int('id'),
  name: text('name'),
  /** A short label, such as its number. */
  index: text('index'),
  /** How much there is of each kind. */
  total: list('total', record({ type: text('type'), num: int('num') }), []),
});
/** A unit of a teaching aid. */
export type EduUnit = RecordOf<typeof eduUnit>;

export const getEduHelpBook = (bookId: number, signal: AbortSignal) =>
  api.post('/stu/teach/index', { book_id: bookId }, rows(eduUnit), { signal });

const item = record({
  /** "sync" is an exercise, "exam" a paper, "audio" a recording. */
  type: text('type', ''),
  id: int('id', -1),
  name: text('name', ''),
  quesSubIds: maybe(list('ques_sub_ids', integer)),
  /** 1 once the student has submitted it. */
  isSubmit: int('is_submit', 0),
  /** Numbers or texts. */
  score: field('score', anything, ''),
  totalPoints: field('total_points', anything, 100),
  /** 2 when it is scored. */
  finishStatus: int('finish_status', 2),
  /** Of a paper: its history, and the exam set that it belongs to. */
  rId: int('r_id', -1),
  parentId: int('parent_id', -1),
  /** Of a recording: its address, its length in ms, and the address of its picture. */
  sourceUrl: text('source_url', ''),
  duration: int('duration', 30),
  pic: text('pic', ''),
});
export type Item = RecordOf<typeof item>;

const classHour = record({ name: text('name', ''), list: list('list', item, []) });

const unitInfo = record({
  list: list('list', item, []),
  /** Whether there are class hours. */
  sectionIds: list('section_ids', integer, []),
});

export interface UnitContent {
  /** What belongs to the whole unit. */
  itemList: Item[];
  classHourList: RecordOf<typeof classHour>[];
}

export async function getUnitContent(
  unitId: number,
  signal: AbortSignal,
): Promise<Reply<UnitContent>> {
  const params = { unit_id: unitId };
  const info = await api.get('/stu/teach/getUnitInfo', params, unitInfo, { signal });
  if (!isSuccess(info)) return { ...info, data: undefined };
  const { list: itemList, sectionIds } = info.data;
  if (!sectionIds.length) return { ...info, data: { itemList, classHourList: [] } };
  const hours = await api.get(
    '/stu/teach/getSections',
    params,
    unlessEmpty(record({ list: list('list', classHour, []) })),
    { signal },
  );
  if (!isSuccess(hours)) return { ...hours, data: undefined };
  // An hour without a name isn't meant to be seen yet.
  const classHourList = hours.data?.list.filter(({ name }) => name) ?? [];
  return { ...hours, data: { itemList, classHourList } };
}
