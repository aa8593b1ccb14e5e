/*
 * Runs the controller against a small server in memory. `server` holds replies that a test can
 * change between steps, and `asked` records the requests with their arguments, so both their
 * content and their order can be checked. Saving a choice is refused throughout, which shows that
 * the units don't depend on it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { Navigator } from '@/platform/nav/Navigator';

const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('@/ui/busy', () => ({ busy: (work: () => unknown) => work() }));
// The section where the chooser begins for a student without a book.
vi.mock('@/base/stores', () => ({ userDataManager: { value: { studySection: 2 } } }));

const good = <T>(data: T): Reply<T> => ({ code: 0, msg: '', data });
const refusal: Reply<never> = { code: 7, msg: '服务器繁忙' };
const grades = (...ids: number[]) =>
  ids.map((id) => ({ id, name: `grade ${id}`, selected: false }));
const sections = [
  { id: 1, name: '小学', gradeList: grades(5, 6) },
  { id: 2, name: '初中', gradeList: grades(7, 8) },
];
const bookOf = (id: number) => ({
  id,
  categoryName: '',
  name: `book ${id}`,
  bookPic: '',
  press: '',
});

/** What the server has, and what it was asked for. */
let server: { book?: object; sections: Reply<typeof sections>; units: Reply<object[]> };
let asked: unknown[];
/**
 * The request is noted at the call and not at the reply, so `asked` keeps the order of sending.
 */
const ask = <T>(reply: T, ...request: unknown[]) => {
  asked.push(request);
  return Promise.resolve(reply);
};
vi.mock('@/base/grades', () => ({
  getSectionGradeList: () => ask(server.sections, 'sections'),
}));
vi.mock('./api', () => ({
  getCurrentEduBook: () => ask(good({ currentBook: server.book }), 'current book'),
  getEduHelpBookList: (section: number, grade: number) =>
    ask(good({ bookList: [bookOf(9)] }), 'books', section, grade),
  getEduHelpBook: (id: number) => ask(server.units, 'units', id),
  chooseEduHelpBook: ({ id, gradeId }: { id: number; gradeId: number }) =>
    ask(refusal, 'save', id, gradeId),
}));
const { OralEduMainController } = await import('./OralEduMainController');

const settled = () => new Promise((resolve) => setTimeout(resolve));
const open = async () => {
  const route = new Navigator().open(null, { args: { title: '教辅' } });
  const edu = new OralEduMainController(route);
  await settled();
  return { edu, route };
};

beforeEach(() => {
  asked = [];
  // There is no saved book here, so a first load leads to the chooser unless a test adds one.
  server = { sections: good(sections), units: good([{ id: 1 }]) };
  vi.clearAllMocks();
});

it('lets a student without a book choose one, and shows its units also when it can’t be saved', async () => {
  const { edu, route } = await open();
  // Without a book the load goes on to the sections, and the chooser then asks for section 2 with
  // grade 0, which means any grade.
  expect(asked).toEqual([['current book'], ['sections'], ['books', 2, 0]]);
  const { chooser } = edu;
  expect(chooser?.selectedGrade).toBe(0);
  chooser?.showGrade({ id: 8, name: '', selected: false });
  // Section 1 has grades 5 and 6 but not the selected 8, so the selection falls to its first
  // grade, 5.
  chooser?.showSection(sections[0] as (typeof sections)[number]);
  await settled();
  expect(asked.slice(3)).toEqual([
    ['books', 2, 8],
    ['books', 1, 5],
  ]);
  edu.choose(bookOf(9));
  await settled();
  // The book is saved with the chooser's grade, 5, and its units are requested although the save
  // is refused.
  expect(asked.slice(5)).toEqual([
    ['save', 9, 5],
    ['units', 9],
  ]);
  expect([edu.chooser, edu.unitList.data, route.isOpen]).toEqual([undefined, [{ id: 1 }], true]);
});

it('goes back from the choice to the units, or out of the page where there are none', async () => {
  const first = await open();
  first.edu.closeChooser();
  // With no current book there are no units to return to, so closing the chooser closes the page.
  expect(first.route.isOpen).toBe(false);

  server.book = { ...bookOf(3), section: 2, gradeId: 8 };
  const { edu, route } = await open();
  // The page has loaded by now without needing the sections, as the student has a book.
  // `changeBook` is the first to ask for them.
  server.sections = refusal;
  if (edu.currentBook) await edu.changeBook(edu.currentBook);
  expect([edu.chooser, toast.mock.calls]).toEqual([undefined, [['服务器繁忙']]]);
  server.sections = good(sections);
  if (edu.currentBook) await edu.changeBook(edu.currentBook);
  // The chooser opens at the place of the book itself, section 2 and grade 8.
  expect(asked.at(-1)).toEqual(['books', 2, 8]);
  edu.closeChooser();
  // Opening and closing the chooser left the loaded units alone, so they are still there.
  expect([edu.chooser, edu.unitList.data, route.isOpen]).toEqual([undefined, [{ id: 1 }], true]);
});

it('can be tried again whatever was refused', async () => {
  // The attempts get further one by one: the first fails at the sections, the second at the units,
  // and the third succeeds.
  server.sections = refusal;
  const { edu } = await open();
  expect(edu.unitList.state).toEqual({ kind: 'failed', msg: '服务器繁忙' });
  server.book = { ...bookOf(3), section: 2, gradeId: 8 };
  server.units = refusal;
  // The first attempt left no current book, so this one asks for the saved book again and finds
  // number 3.
  await edu.unitList.start();
  expect(edu.unitList.state).toEqual({ kind: 'failed', msg: '服务器繁忙' });
  server.units = good([]);
  await edu.unitList.start();
  // An empty list of units is a success, and the book found by the failed attempt before is kept.
  expect([edu.unitList.data, edu.currentBook?.id]).toEqual([[], 3]);
});
