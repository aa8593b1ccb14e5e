/*
 * Runs the controller on a real Navigator, while the server, the toasts and the start of a
 * practice are replaced. Requests wait in `asked` until `answer` resolves one by its index, so a
 * test decides in which order the replies arrive. `shown` then reads the name of the first
 * section, or the state of the load while there is no list.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';
import { Navigator } from '@/platform/nav/Navigator';
import type { OralListModel } from '../api';

const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));

/** The practice that is on its way, and how it opens. */
const startPractice = vi.fn(() => new Promise<void>((resolve) => opened.push(resolve)));
let opened: (() => void)[];
vi.mock('@/exercise', () => ({ startPractice: () => startPractice(), practiceAt: String }));

/** What the server was asked for, in the order of the requests, and how it answers. */
let asked: { unitId: number; answer: (reply: Reply<OralListModel>) => void }[];
vi.mock('../api', () => ({
  getOralList: (_: string, { unitId }: { unitId: number }) =>
    new Promise((answer) => asked.push({ unitId, answer })),
}));
const { OralListSyncController } = await import('./OralListSyncController');

const section = (name: string) => ({ id: 1, name, list: [] });
/**
 * A timer fires after the promise callbacks already queued, so the controller has dealt with a
 * reply before the test goes on.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));
const answer = async (at: number, code = 0) => {
  const unit = asked[at];
  const list = [section(`unit ${unit?.unitId}`)];
  unit?.answer({ code, msg: `code ${code}`, data: { total: 1, finish: 0, list } });
  await settled();
};

let nav: Navigator;
let sync: InstanceType<typeof OralListSyncController>;
const shown = () => sync.list.load.data?.list[0]?.name ?? sync.list.load.state;
const switchTo = (id: number) => sync.handleUnitListDismiss({ id, name: `Unit ${id}` });
/**
 * A page opened on top and closed again uncovers the controller's route, which is what makes it
 * renew.
 */
const comeBack = () => nav.open(null).close();

beforeEach(() => {
  asked = [];
  opened = [];
  vi.clearAllMocks();
  nav = new Navigator();
  const args = {
    module: 'practice_sync_ai_word',
    text: '单词识记',
    categoryId: 1,
    bookId: 1,
    unitId: 1,
    unitName: 'Unit 1',
  };
  // The constructor sends the first request itself, so `asked[0]` belongs to unit 1 in each test.
  sync = new OralListSyncController(nav.open(null, { args }));
});

it('never shows the practices of one unit under the name of another', async () => {
  switchTo(2);
  switchTo(3);
  // The newest request, for unit 3, is answered first; the replies for units 2 and 1 come late and
  // must not replace it.
  await answer(2);
  await answer(1);
  await answer(0);
  expect([sync.selectUnit.id, shown()]).toEqual([3, 'unit 3']);
  switchTo(2);
  expect(shown()).toEqual({ kind: 'loading' });
  await answer(3, 7);
  expect(shown()).toEqual({ kind: 'failed', msg: 'code 7' });
});

it('asks again when the student comes back, and says why when that fails', async () => {
  await answer(0);
  comeBack();
  await answer(1, 7);
  // A failed renewal leaves the old list in place, so the toast alone tells of it.
  expect(shown()).toBe('unit 1');
  expect(toast).toHaveBeenCalledWith('code 7');
});

it('starts one practice for two taps, and asks for no list until it is open', async () => {
  const tap = () =>
    sync.onClickCell(section(''), { topic: '', quesSubIds: [1], score: undefined, isSubmit: 0 });
  void tap();
  void tap();
  comeBack();
  // The one request is the constructor's: coming back while the practice is still opening adds
  // none.
  expect([startPractice.mock.calls.length, asked.length]).toEqual([1, 1]);
  opened[0]?.();
  await settled();
  comeBack();
  void tap();
  expect([startPractice.mock.calls.length, asked.length]).toEqual([2, 2]);
});
