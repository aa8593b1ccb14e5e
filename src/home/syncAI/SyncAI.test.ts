/*
 * Checks how SyncAI copes with the order in which answers arrive, using server calls that a test
 * settles by hand. Each call joins `units` or `icons` in the order of asking, so `icons[2]` is the
 * third request for practices and may be answered before `icons[1]`. Every test begins at unit 2
 * of book 5, with index 0 of both lists already answered.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import type { SyncIcon, UnitInfo } from '../api';

interface Asked<T> {
  ids: number[];
  answer: (data?: T) => Promise<void>;
}

/**
 * Vitest lifts `vi.mock` above the imports, so what its factories use has to be lifted with it.
 */
const asked = vi.hoisted(() => ({ units: [] as unknown[], icons: [] as unknown[] }));
const choose = vi.hoisted(() => vi.fn());
vi.mock('@/ui/toast', () => ({ toast: () => {} }));
vi.mock('@/ui/books/BookChooser', () => ({
  BookChooser: class {
    choose = choose;
  },
}));
vi.mock('../api', () => {
  const ask =
    (list: unknown[]) =>
    (...args: unknown[]) =>
      new Promise<Reply<unknown>>((resolve) => {
        const answer = async (data?: unknown) => {
          // Without data the reply is a failure, but the promise still resolves. An empty array is
          // truthy and counts as success.
          resolve(data ? { code: 0, msg: '', data } : { code: 7, msg: 'offline' });
          // Waiting for a timer lets the promise callbacks behind the reply run first, so the
          // store has settled when `answer` returns.
          await new Promise((settled) => setTimeout(settled));
        };
        // The last argument is the signal; without it [5, 2] reads as book 5, unit 2.
        list.push({ ids: args.slice(0, -1), answer });
      });
  return {
    getSyncAIStudyUnitList: ask(asked.units),
    getSyncAIStudyUnitItemList: ask(asked.icons),
  };
});
const { SyncAI } = await import('./SyncAI');

const units = asked.units as Asked<UnitInfo>[];
const icons = asked.icons as Asked<SyncIcon[]>[];
const info = (bookId: number, selected: number, ids = [1, 2, 3]): UnitInfo => ({
  selectBook: { id: bookId, name: `book ${bookId}`, categoryId: 0, grade: 7, studySection: 2 },
  selectUnit: { id: selected },
  unitList: ids.map((id) => ({ id, name: `unit ${id}`, pic: '' })),
});
const iconsOf = (text: string) => [{ text } as SyncIcon];

let ai: InstanceType<typeof SyncAI>;
const inView = () => [ai.unitList[ai.unitIndex]?.name, ai.icons.data?.[0]?.text];

beforeEach(async () => {
  // Emptied in place, because the mocked calls keep pushing to this same array.
  units.length = 0;
  icons.length = 0;
  ai = new SyncAI(new AbortController().signal);
  void ai.refresh();
  await units[0]?.answer(info(5, 2));
  await icons[0]?.answer(iconsOf('of 2'));
});

it('opens at the unit that the server names', () => {
  expect(inView()).toEqual(['unit 2', 'of 2']);
  expect([units[0]?.ids, icons[0]?.ids]).toEqual([[0], [5, 2]]);
});

it('never shows the practices of another unit, however late they come', async () => {
  ai.turnTo(2);
  ai.turnTo(0);
  expect(inView()).toEqual(['unit 1', undefined]);
  await icons[2]?.answer(iconsOf('of 1'));
  await icons[1]?.answer(iconsOf('of 3'));
  expect(inView()).toEqual(['unit 1', 'of 1']);
});

it('shows new progress in place, and leaves a unit in view that the student has turned to', async () => {
  void ai.refresh();
  // The turn has to follow `refresh`, which clears `hasTurned`; so unit 3 stays although the
  // server names unit 2 again.
  ai.turnTo(2);
  await icons[1]?.answer(iconsOf('of 3'));
  await units[1]?.answer(info(5, 2));
  expect(inView()).toEqual(['unit 3', 'of 3']);
  await icons[2]?.answer(iconsOf('of 3, done'));
  expect(inView()).toEqual(['unit 3', 'of 3, done']);
});

it('can leave a book without units again, and one whose units do not load', async () => {
  const chosen = (id: number) => ({
    book: { id, name: `book ${id}` },
    grade: { classId: 8 },
    section: { id: 2 },
  });
  choose.mockResolvedValueOnce(chosen(6));
  await ai.changeTeachMaterial();
  await units[1]?.answer(info(6, 0, []));
  expect([ai.selectBook?.name, ai.unitList, icons.length]).toEqual(['book 6', [], 1]);
  choose.mockResolvedValueOnce(chosen(7));
  await ai.changeTeachMaterial();
  await units[2]?.answer();
  expect([ai.selectBook?.name, ai.units.state]).toEqual([
    'book 7',
    { kind: 'failed', msg: 'offline' },
  ]);
  // Two books may number their units alike.
  choose.mockResolvedValueOnce(chosen(5));
  await ai.changeTeachMaterial();
  // The same book and unit as at the start, but the change of book set `unitId` to 0, so the
  // practices start anew and the old 'of 2' is not shown.
  await units[3]?.answer(info(5, 2));
  expect(inView()).toEqual(['unit 2', undefined]);
});
