/** The textbooks that a student chooses from: by section of the school, grade and category. */
import {
  type Codec,
  int,
  isMap,
  list,
  listOf,
  maybe,
  optional,
  type RecordOf,
  record,
  text,
} from '@/base/codec';
import { api } from '@/base/http/api';

const grade = record({ classId: int('class_id'), name: text('name') });
export type Grade = RecordOf<typeof grade>;

const sectionGrade = record({
  id: int('id'),
  name: text('name'),
  gradeList: list('grade_list', grade, []),
});
export type SectionGrade = RecordOf<typeof sectionGrade>;

const book = record({
  id: int('id'),
  name: text('name'),
  /** The address of the cover. */
  bookFace: text('book_face'),
  categoryId: maybe(int('category_id')),
  categoryName: maybe(text('category_name')),
});
export type Book = RecordOf<typeof book>;

const categoryBook = record({
  categoryId: int('category_id'),
  categoryName: text('category_name'),
  books: list('books', book),
});
export type CategoryBook = RecordOf<typeof categoryBook>;

/** The server sends either categories or plain books, which then are one category without a name. */
const categoryBooks: Codec<CategoryBook[]> = {
  read(value, path) {
    const [first] = Array.isArray(value) ? value : [];
    if (isMap(first) && first.books) return listOf(categoryBook).read(value, path);
    const books = listOf(book).read(value ?? [], path);
    return books.length ? [{ categoryId: 0, categoryName: '', books }] : [];
  },
  write: listOf(categoryBook).write,
};

/** The catalogue of the study tab. */
const catalogue = { book_type: 1 };

export const getSectionGradeList = (section: number) =>
  api.get('/stu/category/grades', { section, ...catalogue }, optional(listOf(sectionGrade)));

export const getBookList = (section: number, grade: number, signal: AbortSignal) =>
  api.get('/stu/category/books', { study_section: section, grade, ...catalogue }, categoryBooks, {
    signal,
  });
