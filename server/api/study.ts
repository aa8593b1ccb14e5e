/** The study tab: news, the student's textbook with its units, and what there is to practise. */
import { Hono } from 'hono';
import { openChat, talkOf } from '../coach/conversation.ts';
import { type Book, books, practices, type Unit } from '../content/books/index.ts';
import { stageOf } from '../content/grades.ts';
import { picture } from '../content/media.ts';
import { hasTalk } from '../content/talks/index.ts';
import { type Env, ok, type Request, refuse } from '../replies.ts';
import { chatTypes } from '../state/chats.ts';
import { practicesDoneBy } from './practices.ts';
import { coverIn, practiceMediaIn } from './resources.ts';
import { signedIn } from './session.ts';

export const study = new Hono<Env>();

study.post('/stu/index/banner', signedIn, (c) => {
  const own = bookOf(c);
  // Takes the first tongue twister practice in the student's own book. The books are compared as
  // objects, which requires the practices to refer to the same objects as the book list.
  const twister = practices.find(({ book, section }) => book === own && section.name === '绕口令');
  if (!twister) return ok(c, { list: [] });
  const { book, unit, section } = twister;
  const data = {
    module: section.kind,
    text: '绕口令挑战',
    categoryId: book.series.id,
    bookId: book.id,
    unitId: unit.id,
    unitName: unit.name,
  };
  const url = practiceMediaIn(c)(picture('tongue-twisters'));
  return ok(c, { list: [{ url, jump_data: { router: '/oral/practice_list', data } }] });
});

study.get('/stu/category/books', signedIn, (c) => {
  const { grade, book_type } = c.req.query();
  // For this book type a book is offered only if at least one of its units has a talk; other types
  // list all books of the grade.
  const isTutor = Number(book_type) === 3;
  const offered = books.filter(
    (book) => String(book.grade) === grade && (!isTutor || book.units.some(hasTalk)),
  );
  return ok(c, offered.map(toBook(c)));
});

study.get('/stu/category/getUnitList', signedIn, (c) => {
  const { state, student } = c.var;
  // A missing book_id becomes NaN, which is falsy like 0, so both lead to the student's own book.
  // An unknown id other than 0 is refused.
  const bookId = Number(c.req.query('book_id'));
  // The app asks for book 0 as long as it doesn't know the student's.
  const book = bookId ? books.find(({ id }) => id === bookId) : bookOf(c);
  if (!book) return refuse(c, '该教材已下架');
  // A book that bookOf picked by grade is saved too, and from then on counts as the student's
  // choice.
  state.put('books', student.uid, book.id);
  // Built once, for both the list and the selected unit. The remembered unit may belong to another
  // book; the first unit is then selected, and for a book without units the field is undefined.
  const units = book.units.map(toUnit(c));
  return ok(c, {
    select_book: { ...toBook(c)(book), grade: book.grade, study_section: stageOf(book.grade) },
    select_unit: units.find(({ id }) => id === state.saved.units[student.uid]) ?? units[0],
    unit_list: units,
  });
});

/** What a unit offers to practise, besides talking about it. */
const icons = [
  ['practice_sync_ai_word', '单词识记', 'practise-words'],
  ['practice_sync_ai_text', '课文跟读', 'practise-texts'],
  ['practice_sync_ai_listen', '听力专练', 'practise-listening'],
] as const;

study.get('/stu/syncAi/index', signedIn, (c) => {
  const id = Number(c.req.query('unit_id'));
  const { state, student } = c.var;
  // The tab opens again at the unit that the student looked at last.
  state.put('units', student.uid, id);
  // A set of practice ids, so repeated attempts at one practice count once.
  const done = new Set(practicesDoneBy(c).map(({ practiceId }) => practiceId));
  const icon_list = icons.map(([key, text, name]) => {
    // Each icon covers the practices of this unit with its kind. If three are offered and one is
    // in the set, it shows total 3 and finish 1.
    const offered = practices.filter(({ unit, section }) => unit.id === id && section.kind === key);
    return {
      key,
      text,
      img: practiceMediaIn(c)(picture(name)),
      total: offered.length,
      finish: offered.filter((practice) => done.has(practice.id)).length,
      is_open: true,
    };
  });
  // The talk is counted in answers, not in practices, so its icon is built separately and added as
  // the fourth.
  return ok(c, { detail: { id, icon_list: [...icon_list, talkIcon(c, id)] } });
});

/** The talk about a unit. The conversation with the most answers counts: whoever begins anew loses none. */
function talkIcon(c: Request, contentId: number) {
  const type = chatTypes.unit;
  const chats = c.var.state.chats.of(c.var.student.uid);
  // Undefined when there is no talk for the unit; the icon is then closed and both of its counts
  // are 0.
  const talk = talkOf({ type, contentId });
  const total = talk?.questions.length ?? 0;
  // The number of turns in each of the student's conversations about this unit. With 2 and 4 turns
  // in a talk of six questions, finish is 4; with 7 turns it is capped at 6. The 0 in the maximum
  // covers a student without conversations, for whom it would otherwise be -Infinity.
  const answered = chats
    .filter((chat) => chat.type === type && chat.contentId === contentId)
    .map(({ turns }) => turns.length);
  return {
    key: 'practice_sync_ai_chat',
    text: 'AI对话',
    img: practiceMediaIn(c)(picture('practise-chat')),
    total,
    finish: Math.min(Math.max(0, ...answered), total),
    is_open: talk !== undefined,
    jump_data: { data: { chatId: openChat(chats, type, contentId)?.id ?? 0 } },
  };
}

/** What the tab recommends: other parts of the app. */
const recommended = [
  ['exam', '真题模考', '/paper/main'],
  ['special', '听说专项', '/special/main', { from: [1, 2] }],
  ['spoken', '口语家教', '/spoken/main'],
  ['writing', '作文批改', '/oral/ai_correct_tool'],
  ['teach', '教辅练习', '/oral/edu_assistant_list', { title: '教辅练习' }],
  ['vocabulary', '词汇专练', '/other/vocabulary'],
] as const;

// Ids follow the position in the list, starting at 1. Entries without a fourth element have
// undefined data, which JSON leaves out.
study.get('/stu/index/indexsync', signedIn, (c) =>
  ok(
    c,
    recommended.map(([key, text, router, data], at) => ({
      id: at + 1,
      key,
      text,
      img: practiceMediaIn(c)(picture(`recommended-${key}`)),
      jump_data: { router, data },
    })),
  ),
);

/** The book that the student chose last, else one for the grade. */
export function bookOf(c: Request): Book | undefined {
  const { state, student } = c.var;
  // A saved id that matches no book falls through to the first book for the grade, and then to the
  // first book of all. The result is undefined only if there are no books.
  const chosen = state.saved.books[student.uid];
  return (
    books.find(({ id }) => id === chosen) ??
    books.find(({ grade }) => grade === student.grade) ??
    books[0]
  );
}

/**
 * Takes the request first and returns the mapper, so that toBook(c) can be passed straight to map.
 */
const toBook =
  (c: Request) =>
  ({ id, name, series }: Book) => ({
    id,
    name,
    book_face: coverIn(c)(id),
    category_id: series.id,
    category_name: series.name,
  });

/**
 * Here picture is the unit's own media and hides the imported function of that name, so it goes to
 * practiceMediaIn as it is.
 */
const toUnit =
  (c: Request) =>
  ({ id, name, picture }: Unit) => ({ id, name, pic: practiceMediaIn(c)(picture) });
