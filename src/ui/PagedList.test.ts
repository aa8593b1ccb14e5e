/*
 * Drives a `PagedList` whose server is the test itself. Each fetch is recorded in `asked` and
 * stays pending until the test calls its `answer`, so requests can succeed, fail or arrive late in
 * a chosen order. Calls that start a request aren't awaited, as they settle only after that
 * answer. The checks then compare the pages asked for, the list's state and the mocked toasts.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { Reply } from '@/base/http/api';

const toast = vi.fn();
vi.mock('./toast', () => ({ toast: (text: string) => toast(text) }));
const { PagedList } = await import('./PagedList');

/** The pages that were asked for, each with the way to answer it. */
const asked: {
  page: number;
  before: readonly string[];
  answer: (data?: string[], msg?: string) => Promise<void>;
}[] = [];
const make = (pageSize?: number, namesEnd?: boolean) =>
  new PagedList<string>(
    {
      pageSize,
      namesEnd,
      keyOf: (item) => item,
      fetch: (page, _, before) =>
        new Promise<Reply<string[]>>((resolve) => {
          const answer = async (data?: string[], msg = '') => {
            resolve(data ? { code: 0, msg, data } : { code: 7, msg: 'offline' });
            // A timer fires after the pending promise callbacks, so the list has taken the reply
            // in, and has asked for a following page if it needs one, before the test goes on.
            await new Promise((settled) => setTimeout(settled));
          };
          asked.push({ page, before, answer });
        }),
    },
    new AbortController().signal,
  );
/**
 * Reaches the newest request only; an older one has to be kept aside, like `late` below.
 */
const answer = (data?: string[], msg?: string) => asked.at(-1)?.answer(data, msg);

beforeEach(() => {
  asked.length = 0;
  toast.mockClear();
});

it('asks for the page that failed again, and ends with an empty one', async () => {
  const list = make();
  void list.refresh();
  await answer(['a']);
  void list.loadMore();
  // Ignored, because the state is already 'loadingMore': page 2 is asked for once here and once
  // more after the failure.
  void list.loadMore();
  await answer();
  expect([list.items, list.state]).toEqual([['a'], 'failed']);
  void list.loadMore();
  await answer(['b']);
  void list.loadMore();
  await answer([]);
  void list.loadMore();
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2, 3]);
  expect([list.items, list.state]).toEqual([['a', 'b'], 'ended']);
  expect(toast.mock.calls).toEqual([['offline'], ['没有更多数据']]);
});

it('drops what was on its way when the list starts again', async () => {
  const list = make(2);
  void list.refresh();
  await answer(['a', 'b']);
  void list.loadMore();
  const late = asked.at(-1);
  void list.refresh();
  // One item is less than the page size of 2, so this page ends the list.
  await answer(['c']);
  await late?.answer(['d', 'e']);
  expect([list.items, list.state]).toEqual([['c'], 'ended']);
});

it('starts again with the first page after a refresh that failed', async () => {
  const list = make();
  void list.refresh();
  await answer(['a']);
  void list.refresh();
  await answer();
  expect(list.items).toEqual(['a']);
  // The failed refresh left the next page at 1 and an empty renewed list, so 'b' replaces 'a'
  // instead of following it.
  void list.loadMore();
  await answer(['b']);
  expect([list.items, asked.map(({ page }) => page)]).toEqual([['b'], [1, 1, 1]]);
  void list.loadMore();
  expect(asked.map(({ before }) => before)).toEqual([[], [], [], ['b']]);
});

it('keeps the place of whoever comes back: as much as there was is renewed at once', async () => {
  const list = make(2);
  void list.refresh();
  await answer(['a', 'b']);
  void list.loadMore();
  await answer(['c']);
  // Three items plus one for the known end make 4 to reach; the first page brings 2, so page 2
  // follows unasked.
  void list.renew();
  // Nothing shows that would push the items down.
  expect(list.state).toBe('renewing');
  await answer(['b', 'c']);
  expect(list.items).toEqual(['a', 'b', 'c']);
  await answer();
  expect([list.items, list.state]).toEqual([['a', 'b', 'c'], 'failed']);
  void list.loadMore();
  await answer(['d', 'e']);
  expect([list.items, list.state]).toEqual([['b', 'c', 'd', 'e'], 'open']);
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 1, 2, 2]);
});

it('is known to its end again for whoever has seen it', async () => {
  const list = make();
  void list.refresh();
  await answer(['a']);
  void list.loadMore({ isAsked: false });
  await answer([]);
  void list.renew();
  await answer(['a']);
  // Without the extra one for the end, the single item would be enough and the list would stop at
  // 'open'.
  await answer([]);
  expect([list.items, list.state, asked.length]).toEqual([['a'], 'ended', 4]);
});

it('shows an item once that a newer one has pushed to the next page, and how the server ends the list', async () => {
  const list = make(2, true);
  void list.refresh();
  await answer(['a', 'b'], 'success');
  void list.loadMore();
  // The repeated 'b' is dropped, but the page still counts as full with its 2 entries, so the list
  // stays open.
  await answer(['b', 'c'], 'success');
  void list.loadMore();
  await answer([], 'That is all');
  expect([list.items, list.state, list.endText]).toEqual([['a', 'b', 'c'], 'ended', 'That is all']);
  expect(toast.mock.calls).toEqual([['That is all']]);
});
