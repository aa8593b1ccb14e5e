/*
 * Checks that the book shown and the practices shown stay in step, whatever order replies arrive
 * in. Requests, toasts and the sheet are replaced by mocks that the tests steer: `books` is the
 * next reply for the books, `asked` collects the open list requests, and `choose` closes the
 * sheet. A test opens the controller, lets pending promises settle, then answers or chooses in the
 * order it wants to try.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { Navigator } from '@/platform/nav/Navigator';
import type { CategoryBookInfo, OralListModel } from '../api';
import type { BookChoice } from './SelectBookBottomSheet';

/**
 * vi.mock is hoisted above this line, so its factory wraps toast in a function that reads it only
 * when called.
 */
const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('@/ui/busy', () => ({ busy: (work: () => unknown) => work() }));
vi.mock('@/exercise', () => ({}));

/** What the student chooses in the sheet that is open. */
let choose: ((choice?: BookChoice) => void) | undefined;
vi.mock('@/ui/BottomSheet', () => ({
  // Sets `choose` as soon as a sheet opens, so an undefined `choose` proves that none did.
  openSheet: () => ({ result: new Promise((resolve) => (choose = resolve)) }),
}));

/** The next answer to a question for the books, and what was asked for of them so far. */
let books: Reply<CategoryBookInfo>;
/**
 * In the order of the requests; each stays pending until its answer is called.
 */
let asked: { bookId: number; gradeId: number; answer: (reply: Reply<OralListModel>) => void }[];
vi.mock('../api', () => ({
  getBookListForCategory: async () => books,
  getExpandList: (place: { bookId: number; gradeId: number }) =>
    new Promise((answer) => asked.push({ ...place, answer })),
}));
/**
 * Imported after the variables that the mocks read have been declared.
 */
const { OralListExpandController } = await import('./OralListExpandController');

const grade = { id: 7, name: '七年级' };
const book = (id: number) => ({ id, name: `Book ${id}`, bookFace: '' });
const list = [{ ...grade, books: [book(1), book(2)] }];
/**
 * A timer fires only after the queued promise callbacks have run.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
/**
 * Names the section after the book that was asked for, which shows whose reply ended up in the
 * list.
 */
const answer = async (at: number) => {
  const { bookId = 0 } = asked[at] ?? {};
  const sections = [{ id: 1, name: `of book ${bookId}`, list: [] }];
  asked[at]?.answer({ code: 0, msg: '', data: { total: 0, finish: 0, list: sections } });
  await settled();
};

const open = async (reply: Reply<CategoryBookInfo>) => {
  books = reply;
  const args = { text: '', categoryId: 34 };
  const expand = new OralListExpandController(new Navigator().open(null, { args }));
  await settled();
  return expand;
};

beforeEach(() => {
  asked = [];
  choose = undefined;
  vi.clearAllMocks();
});

// Opening and three choices make requests 0 to 3, for books 1, 2, 1 and 2. Request 3 is answered
// first, and the stale replies after it, the last one for book 1, must change nothing.
it('never shows the practices of one book under the name of another', async () => {
  const data = { selectBook: book(1), selectGrade: grade, list };
  const expand = await open({ code: 0, msg: '', data });
  for (const id of [2, 1, 2]) {
    void expand.changeTeachMaterial();
    await settled();
    choose?.({ book: book(id), grade });
    await settled();
  }
  for (const at of [3, 1, 0, 2]) await answer(at);
  expect([expand.currentBook?.name, expand.list.load.data?.list[0]?.name]).toEqual([
    'Book 2',
    'of book 2',
  ]);
});

it('asks for the books again when the server had none for the student', async () => {
  const expand = await open({
    code: 0,
    msg: '',
    data: { selectBook: undefined, selectGrade: undefined, list },
  });
  // A missing book and grade are sent as 0.
  expect(asked).toMatchObject([{ bookId: 0, gradeId: 0 }]);

  books = { code: 7, msg: '服务器繁忙', data: undefined };
  await expand.changeTeachMaterial();
  expect([toast.mock.calls, choose]).toEqual([[['服务器繁忙']], undefined]);

  books = { code: 0, msg: '', data: { selectBook: book(1), selectGrade: grade, list } };
  // Not awaited, because the call stays pending until the sheet gets a choice.
  void expand.changeTeachMaterial();
  await settled();
  expect(choose).toBeDefined();
  // Nothing was chosen yet: the book named in the new reply is shown before the sheet opens.
  expect(asked.at(-1)).toMatchObject({ bookId: 1, gradeId: 7 });
});

it('asks for no practices as long as the books are missing', async () => {
  const expand = await open({ code: 7, msg: '该教材已下架', data: undefined });
  expect([expand.books.state, asked]).toEqual([{ kind: 'failed', msg: '该教材已下架' }, []]);
});
