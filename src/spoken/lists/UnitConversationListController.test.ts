/*
 * Plays a race between two books: the old one is requested on construction, the chosen one after
 * the choice, and the answers come in reverse order. Only the units of the chosen book may be
 * shown, and only its id saved.
 */
import { expect, it, vi } from 'vitest';
import { Navigator } from '@/platform/nav/Navigator';

/** How the server answers each request for units, in the order in which they come. */
const answers: ((bookId: number) => void)[] = [];
const saveSetting = vi.fn();
vi.mock('../api', () => ({ pageSize: 20, saveSetting }));
vi.mock('./api', () => ({
  getSpokenList: () =>
    new Promise((resolve) =>
      answers.push((bookId) => resolve({ code: 0, msg: '', data: [{ id: bookId * 10, bookId }] })),
    ),
}));
/**
 * The label is joined from both names to "Series two"; no grade is given, so the controller falls
 * back to 0.
 */
const choice = { book: { id: 2, categoryName: 'Series ', name: 'two' }, section: { id: 1 } };
vi.mock('@/ui/books/BookChooser', () => ({
  BookChooser: class {
    choose = async () => choice;
  },
}));
/**
 * Loaded this late because the mocks above use constants that must be set first.
 */
const { UnitConversationListController } = await import('./UnitConversationListController');

it('shows and keeps the chosen book, however late the units of the old one come', async () => {
  const args = { id: 1, name: 'Series one', studySection: 1, grade: 7 };
  const controller = new UnitConversationListController(new Navigator().open(null, { args }));
  await controller.changeTeachMaterial();
  expect(controller.book.name).toBe('Series two');
  answers[1]?.(2);
  answers[0]?.(1);
  // Lets the waiting promise callbacks run, so a late answer has had its chance to do harm.
  await new Promise((settled) => setTimeout(settled));
  expect(controller.list.items).toEqual([{ id: 20, bookId: 2 }]);
  expect(saveSetting.mock.calls).toEqual([['stu_chat_book', 2]]);
});
