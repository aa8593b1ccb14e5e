/** The quality textbooks: their series, the books of one, and what there is to read in a book. */
import { Hono } from 'hono';
import { gradeName } from '../content/grades.ts';
import { allSeries, type Reader, readers } from '../content/readers/index.ts';
import { type Env, ok, originOf, refuse } from '../replies.ts';
import { listOf } from './practices.ts';
import { coverIn } from './resources.ts';
import { signedIn } from './session.ts';

export const readerLists = new Hono<Env>();

// The pictures are addressed by file name, which the series cover route of the resource host looks
// up again.
readerLists.get('/stu/category/categoryList', signedIn, (c) =>
  ok(
    c,
    allSeries.map(({ id, name, coverFile }) => ({
      id,
      name,
      pic: `${originOf(c)}/chat/objective/cover/${coverFile}`,
    })),
  ),
);

readerLists.get('/stu/category/expandBooks', signedIn, (c) => {
  const series = allSeries.find(({ id }) => String(id) === c.req.query('category_id'));
  if (!series) return refuse(c, '该教材已下架');
  const { state, student } = c.var;
  // The key joins student and series, so each series remembers its own book. The expandlist route
  // must write the key in the same form, or the choice is never found.
  const chosen = state.saved.readers[`${student.uid} ${series.id}`];
  // The remembered book wins, then the first one for the student's grade, then the first of the
  // series. Searching within the series means that a saved id from elsewhere simply falls through
  // to the next choice.
  const reader =
    series.readers.find(({ id }) => id === chosen) ??
    series.readers.find(({ grade }) => grade === student.grade) ??
    (series.readers[0] as Reader);
  const toBook = ({ id, name }: Reader) => ({ id, name, book_face: coverIn(c)(id) });
  // A Set keeps the order of first appearance, so the grades are listed as the series has them,
  // each once.
  const grades = [...new Set(series.readers.map(({ grade }) => grade))];
  return ok(c, {
    select_book: toBook(reader),
    select_grade: { id: reader.grade, name: gradeName(reader.grade) },
    list: grades.map((id) => ({
      class_id: id,
      name: gradeName(id),
      books: series.readers.filter(({ grade }) => grade === id).map(toBook),
    })),
  });
});

readerLists.get('/stu/practice/expandlist', signedIn, (c) => {
  const { category_id, book_id } = c.req.query();
  // The book is checked before it is remembered; category_id goes into the key just as the request
  // gives it.
  const reader = readers.find(({ id }) => String(id) === book_id);
  if (!reader) return refuse(c, '该教材已下架');
  const { state, student } = c.var;
  // The series opens again at the book that the student looked at last.
  state.put('readers', `${student.uid} ${category_id}`, reader.id);
  return ok(c, listOf(c, reader.sections));
});
