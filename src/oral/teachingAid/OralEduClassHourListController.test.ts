/*
 * Checks that a unit's list appears even if its recordings fail, stall or are refused. The clock
 * is faked, so the controller's waiting ends when a test advances it. The download and the
 * question about mobile data are mocks that succeed unless a test says otherwise.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Navigator } from '@/platform/nav/Navigator';

const toast = vi.fn();
vi.mock('@/ui/toast', () => ({ toast: (text: string) => toast(text) }));
vi.mock('@/exercise', () => ({ soundFile: (url: string) => url }));
// No recording counts as present on the device, so each load finds one to fetch.
vi.mock('@/platform/files', () => ({ files: { isFile: () => false } }));
vi.mock('@/answering/downloadMedia', () => ({}));
vi.mock('@/answering/widgets/AudioProgress', () => ({}));

const downloadList = vi.fn();
vi.mock('@/base/http/download', () => ({ downloadList: () => downloadList() }));
const mayDownload = vi.fn();
vi.mock('@/ui/mayDownload', () => ({ mayDownload: () => mayDownload() }));
const getUnitContent = vi.fn(async () => ({
  code: 0,
  msg: '',
  data: { itemList: [{ type: 'audio', sourceUrl: 'http://host/a.mp3' }], classHourList: [] },
}));
vi.mock('./api', () => ({ getUnitContent: () => getUnitContent() }));
const { OralEduClassHourListController } = await import('./OralEduClassHourListController');

let nav: Navigator;
const comeBack = () => nav.open(null).close();
const open = async () => {
  const unit = { id: 1, name: '' };
  const args = { bookInfo: {}, unitList: [unit], unit, title: '' };
  const { list } = new OralEduClassHourListController(nav.open(null, { args }));
  // This is enough for the first load's promises, yet far below the 10 seconds that a list waits
  // for its recordings.
  await vi.advanceTimersByTimeAsync(100);
  return list.load;
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  nav = new Navigator();
  mayDownload.mockResolvedValue(true);
  downloadList.mockResolvedValue(true);
});
afterEach(() => vi.useRealTimers());

it('shows a list whose recordings fail, and tries again when the student comes back', async () => {
  downloadList.mockResolvedValue(false);
  expect((await open()).data).toBeDefined();
  expect(toast.mock.calls).toEqual([['资源加载失败']]);
  comeBack();
  await vi.advanceTimersByTimeAsync(100);
  // Coming back fetches again, but the list is already there, so the second failure brings no
  // toast.
  expect([downloadList.mock.calls.length, toast.mock.calls.length]).toEqual([2, 1]);
});

it('doesn’t wait for a network that stands still', async () => {
  downloadList.mockReturnValue(new Promise(() => {}));
  const load = await open();
  expect(load.data).toBeUndefined();
  // The wait began within the first 100 ms, so another 10 seconds surely end it.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(load.data).toBeDefined();
});

it('asks about mobile data once, and the answer is no return to the page', async () => {
  mayDownload.mockImplementation(async () => {
    // Imitates the question's own page closing over this one while the answer is still awaited.
    comeBack();
    return false;
  });
  expect((await open()).data).toBeDefined();
  expect(getUnitContent).toHaveBeenCalledTimes(1);
  comeBack();
  await vi.advanceTimersByTimeAsync(100);
  expect(getUnitContent).toHaveBeenCalledTimes(2);
  // The refusal is remembered: the real return loads the content again, but neither asks nor
  // downloads.
  expect(mayDownload).toHaveBeenCalledTimes(1);
  expect(downloadList).not.toHaveBeenCalled();
});
