/*
 * Tests `FileStore` together with the archives and the database beneath it. A second store opened
 * on the same storage plays two parts: it shows what was really written, since it starts from
 * IndexedDB alone, and it stands for another tab, since stores tell each other their changes. A
 * full device is imitated by making the `put` or `delete` of IndexedDB throw. Storage lasts from
 * test to test, so each begins by deleting `/support`.
 */
import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, it, vi } from 'vitest';
import { deleteWaste, storeZip } from './archives';
import { FileStore } from './FileStore';

const bodies = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('archives', { create: true });
/**
 * Counts the bodies in the file system whether or not IndexedDB knows them, so waste shows up
 * here.
 */
const bodyCount = async () => {
  let count = 0;
  for await (const _ of (await bodies()).keys()) count += 1;
  return count;
};

let files: FileStore;
const reopened = async () => {
  const store = new FileStore();
  await store.open();
  return store;
};

beforeEach(async () => {
  // A fresh store also knows archives that an earlier test stored without `addFolder`;
  // `deleteFolder` removes only what its store knows.
  files = await reopened();
  await files.deleteFolder('/support');
});

it('ends writes to one path in their order, also when nobody waits for them', async () => {
  void files.write('/support/a.txt', 'x'.repeat(500_000));
  void files.write('/support/a.txt', new Blob(['second']));
  await files.write('/support/a.txt', 'third');
  expect(await (await reopened()).text('/support/a.txt')).toBe('third');
});

it('brings nothing back that was deleted while a write was under way', async () => {
  // The path is listed before `write` first waits. Otherwise `delete` would find nothing to
  // delete, and the write would bring the file back.
  void files.write('/support/a.txt', 'old');
  await files.delete('/support/a.txt');
  expect(files.isFile('/support/a.txt')).toBe(false);
  expect((await reopened()).isFile('/support/a.txt')).toBe(false);
});

it('forgets a deleted file also when a full device has kept it', async () => {
  await files.write('/support/a.txt', 'old');
  const full = vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  // The path leaves the list before the database is asked. The body is still stored afterwards,
  // but `text` looks at the list first and gives nothing.
  await expect(files.delete('/support/a.txt')).rejects.toThrow();
  full.mockRestore();
  expect(await files.text('/support/a.txt')).toBe(undefined);
});

it('forgets a file whose writing failed, and keeps the old one', async () => {
  // IndexedDB can't clone a symbol, so `put` throws. The store then looks up the stored keys:
  // `/support/new` is not among them and is forgotten, `/support/kept` is and stays.
  const broken = Symbol('no structured clone') as unknown as string;
  await expect(files.write('/support/new', broken)).rejects.toThrow();
  expect(files.isFile('/support/new')).toBe(false);
  await files.write('/support/kept', 'old');
  await expect(files.write('/support/kept', broken)).rejects.toThrow();
  expect(await files.text('/support/kept')).toBe('old');
});

it('keeps what is needed now on a full device, too, until the app is closed', async () => {
  const put = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  // `keep` doesn't reject on a full device: it gives false, and the content stays in memory.
  for (const name of ['sound', 'other']) await files.keep(`/support/${name}`, new Blob([name]));
  put.mockRestore();
  expect(await files.text('/support/sound')).toBe('sound');
  expect((await reopened()).isFile('/support/sound')).toBe(false);
  // The copy in memory is read before the stored one, so a write has to drop it first, or `sound`
  // would still come back.
  await files.write('/support/sound', 'new');
  expect(await (await files.blob('/support/sound'))?.text()).toBe('new');
  await files.delete('/support/other');
  expect([files.list('/support'), await files.blob('/support/other')]).toEqual([
    ['/support/sound'],
    undefined,
  ]);
});

const zip = (entries: Parameters<typeof zipSync>[0]) => new Uint8Array(zipSync(entries));

/**
 * Level 0 leaves `a.txt` as it is while the 99 spaces are compressed, so both ways of reading an
 * archived file are tried.
 */
const packed = zip({
  '1.json': strToU8(' '.repeat(99)),
  img: { 'a.txt': [strToU8('picture'), { level: 0 }] },
  // As some tools on Windows write it.
  'img\\b.txt': new Uint8Array(),
});

it('shows a zip as a folder of files, with the right bytes in each', async () => {
  const index = await storeZip('/support/pack', async (append) => {
    // The cut at 50 heeds no boundary inside the zip, as with pieces from a network.
    append(packed.subarray(0, 50));
    append(packed.subarray(50));
    // What a cipher needed behind it does no harm.
    append(new Uint8Array(16));
  });
  // `storeZip` only stores the archive; this store learns of it here, the reopened one from the
  // database.
  files.addFolder('/support/pack', index);
  for (const store of [files, await reopened()]) {
    expect(await store.text('/support/pack/img/a.txt')).toBe('picture');
    expect(await store.text('/support/pack/1.json')).toBe(' '.repeat(99));
    expect(store.list('/support').sort()).toEqual([
      '/support/pack/1.json',
      '/support/pack/img/a.txt',
      '/support/pack/img/b.txt',
    ]);
    // An archived file counts with its packed length. Unpacked, the spaces alone would make 99.
    expect(await store.size('/support')).toBeLessThan(30);
  }
  await files.deleteFolder('/support/pack');
  expect((await reopened()).isFolder('/support/pack')).toBe(false);
  expect(await bodyCount()).toBe(0);
});

it('stores a zip also where the web view has no file system', async () => {
  const { getDirectory } = navigator.storage;
  // Without `getDirectory` the zip is gathered in memory and its body put into IndexedDB as a
  // Blob. The function is put back at the end, as later tests need the file system.
  Object.assign(navigator.storage, { getDirectory: undefined });
  files.addFolder('/support/pack', await storeZip('/support/pack', async (add) => add(packed)));
  expect(await (await reopened()).text('/support/pack/img/a.txt')).toBe('picture');
  await files.deleteFolder('/support/pack');
  expect((await reopened()).isFolder('/support/pack')).toBe(false);
  Object.assign(navigator.storage, { getDirectory });
});

it('clears what a killed worker left, but nothing that another tab is storing', async () => {
  // No archive in IndexedDB names this file and nobody holds the lock, which is what makes it
  // waste.
  const left = await (await bodies()).getFileHandle('left', { create: true });
  (await left.createSyncAccessHandle()).write(strToU8('waste'));
  await reopened();
  // `open` starts the clearing but doesn't wait for it.
  await vi.waitFor(async () => expect(await bodyCount()).toBe(0));
  await storeZip('/support/pack', async (append) => {
    append(packed);
    // The body is not announced yet and would pass for waste. `storeZip` holds the shared lock
    // while this runs, so `deleteWaste` doesn't get it and returns at once instead of waiting,
    // which would block both.
    await deleteWaste();
    expect(await bodyCount()).toBe(1);
  });
});

it('knows at once what another tab stores and deletes', async () => {
  const other = await reopened();
  await other.write('/support/a', 'text');
  // Nothing is stored for this folder: the index alone, sent as a message, makes its file appear
  // in the other store.
  other.addFolder('/support/pack', { b: [0, 1] });
  const known = () => files.list('/support');
  await vi.waitFor(() => expect(known()).toEqual(['/support/a', '/support/pack/b']));
  await other.delete('/support/a');
  await other.deleteFolder('/support/pack');
  await vi.waitFor(() => expect(known()).toEqual([]));
});

it('on a full device, gives way to what another tab could store or has deleted', async () => {
  const other = await reopened();
  const full = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  // Both files now exist only in the memory of `files`, where they would hide whatever is stored
  // under the same path. News of a write or a deletion elsewhere must therefore drop them.
  for (const name of ['a', 'b']) await files.keep(`/support/${name}`, 'old');
  full.mockRestore();
  await other.write('/support/a', 'new');
  await vi.waitFor(async () => expect(await files.text('/support/a')).toBe('new'));
  await other.write('/support/b', 'new');
  await other.delete('/support/b');
  await vi.waitFor(async () => expect(await files.text('/support/b')).toBe(undefined));
});

it('leaves nothing of a zip that is broken or breaks off', async () => {
  // One breaks off before the first byte, the other ends normally but holds 99 zeros, so it fails
  // only when its index is made. Either way the body is removed again and nothing is announced.
  const broken = [
    async () => Promise.reject(new Error('offline')),
    async (append: (piece: Uint8Array<ArrayBuffer>) => void) => append(new Uint8Array(99)),
  ];
  for (const fill of broken) await expect(storeZip('/support/pack', fill)).rejects.toThrow();
  expect((await reopened()).isFolder('/support/pack')).toBe(false);
  expect(await bodyCount()).toBe(0);
});

it('never leaves its roots', async () => {
  // A way out of a root, a path outside the roots and an address: asking about them gives false,
  // writing to them fails.
  for (const path of ['/support/../documents/x', '/etc/passwd', 'https://a.b/c']) {
    expect(files.isFile(path)).toBe(false);
    await expect(files.write(path, 'x')).rejects.toThrow();
  }
  // The names inside a zip are joined to the folder and go through `clean` as well, so one that
  // leads out of it makes the whole archive fail.
  const leading = async (append: (piece: Uint8Array<ArrayBuffer>) => void) =>
    append(zip({ '../x': new Uint8Array(9) }));
  await expect(storeZip('/support/pack', leading)).rejects.toThrow();
});
