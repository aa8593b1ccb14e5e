/*
 * Tests the cache from both ends: `cachedFile` against a stubbed `fetch`, and `CacheIndex` on an
 * SQLite database in memory. The two don't meet here, since the worker that would join them is
 * replaced by a class that ignores its notes. What was kept is read from `bodies` directly, which
 * outlives a single test and is therefore emptied before each.
 */
import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { beforeEach, expect, test, vi } from 'vitest';
import { bodies } from './bodies';
import { CacheIndex } from './CacheIndex';
import { cachedFile } from './index';

const day = 24 * 60 * 60_000;
const fetched = vi.fn<typeof fetch>();
const reply = (text: string, type = 'image/png', status = 200) =>
  new Response(text, { status, headers: { 'content-type': type } });

beforeEach(async () => {
  await bodies.remove(await bodies.urls());
  fetched.mockReset();
  vi.stubGlobal('fetch', fetched);
  // An empty object is enough: `cachedFile` only checks that `locks` is there, and without it
  // would neither read nor save a body.
  vi.stubGlobal('navigator', { locks: {} });
  vi.stubGlobal(
    'Worker',
    class {
      postMessage() {}
    },
  );
});

test('a file is fetched once, also for two who ask at the same time', async () => {
  fetched.mockImplementation(async () => reply('picture'));
  const [one, two] = await Promise.all([cachedFile('http://a/1'), cachedFile('http://a/1')]);
  expect(two).toBe(one);
  // `cachedFile` answers without waiting for the body to be saved. The next call must find it
  // there, or it would fetch a second time.
  await vi.waitFor(async () => expect(await bodies.urls()).toEqual(['http://a/1']));
  expect(await (await cachedFile('http://a/1')).text()).toBe('picture');
  expect(fetched).toHaveBeenCalledTimes(1);
});

test('one who gives up leaves the fetch to the others', async () => {
  fetched.mockImplementation(async () => reply('picture'));
  const leaving = new AbortController();
  const left = cachedFile('http://a/1', leaving.signal);
  const stayed = cachedFile('http://a/1');
  // The signal ends only the wait of the one who gave it; the shared fetch has merely its own time
  // limit.
  leaving.abort();
  await expect(left).rejects.toThrow('aborted');
  expect(await (await stayed).text()).toBe('picture');
});

test.each([
  ['a refusal', reply('gone', 'image/png', 404)],
  ['a page in place of a file', reply('<title>Sign in</title>', 'text/html; charset=utf-8')],
])('%s fails and is not kept', async (_, answer) => {
  fetched.mockResolvedValue(answer);
  await expect(cachedFile('http://a/1')).rejects.toThrow('no file');
  expect(await bodies.urls()).toEqual([]);
});

test('an old file is fetched anew, and still serves when that fails', async () => {
  // Eight days are one more than the lifetime, so the body is read but not served before a fetch
  // was tried.
  await bodies.save('http://a/1', { blob: new Blob(['old']), saved: Date.now() - 8 * day });
  fetched.mockRejectedValueOnce(new TypeError('offline'));
  expect(await (await cachedFile('http://a/1')).text()).toBe('old');
  // The failed attempt left `saved` as it was, so the file still counts as old and this call goes
  // to the network again.
  fetched.mockResolvedValueOnce(reply('new'));
  expect(await (await cachedFile('http://a/1')).text()).toBe('new');
});

test('what went unused the longest goes first, bodies without a note before all others', async () => {
  const sqlite3 = await sqlite3InitModule();
  // Three bodies of ten bytes fit exactly: a total of 30 is not above the limit, one of 40 is.
  const index = new CacheIndex(new sqlite3.oo1.DB(':memory:'), 30);
  const blob = new Blob(['0123456789']);
  const use = async (url: string, used: number) => {
    await bodies.save(url, { blob, saved: 0 });
    await index.note({ url, bytes: blob.size, used });
  };
  await use('a', 1);
  await use('b', 2);
  await bodies.save('unnoted', { blob, saved: 0 });
  // The adopted body gets the use 0, which puts it behind `a` and `b`. With 30 bytes in all,
  // nothing has to go yet.
  await index.adopt();
  await use('a', 3);
  expect(await bodies.urls()).toEqual(['a', 'b', 'unnoted']);
  // From the latest use back, the totals are c 10, a 20, b 30, unnoted 40, so the last one goes.
  // With `d` it is `b` that reaches 40, because `a` was used again at 3.
  await use('c', 4);
  expect(await bodies.urls()).toEqual(['a', 'b', 'c']);
  await use('d', 5);
  expect(await bodies.urls()).toEqual(['a', 'c', 'd']);
});
