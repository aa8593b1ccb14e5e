/** The textbooks that a student chooses from, by category. */
import {
  type Codec,
  int,
  isMap,
  list,
  listOf,
  maybe,
  type RecordOf,
  record,
  text,
} from '@/base/codec';
import { type Catalogue, catalogues } from '@/base/grades';
import { api } from '@/base/http/api';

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

export const getBookList = (
  catalogue: Catalogue,
  section: number,
  grade: number,
  signal: AbortSignal,
) =>
  api.get(
    '/stu/category/books',
    { study_section: section, grade, book_type: catalogues[catalogue] },
    categoryBooks,
    { signal },
  );
