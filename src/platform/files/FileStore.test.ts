import { beforeEach, expect, it } from 'vitest';
import { FileStore, storeFolder } from './FileStore';

const bodies = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('archives', { create: true });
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
  void files.write('/support/a.txt', 'old');
  await files.delete('/support/a.txt');
  expect(files.isFile('/support/a.txt')).toBe(false);
  expect((await reopened()).isFile('/support/a.txt')).toBe(false);
});

it('forgets a file whose writing failed, and keeps the old one', async () => {
  const broken = Symbol('no structured clone') as unknown as string;
  await expect(files.write('/support/new', broken)).rejects.toThrow();
  expect(files.isFile('/support/new')).toBe(false);
  await files.write('/support/kept', 'old');
  await expect(files.write('/support/kept', broken)).rejects.toThrow();
  expect(await files.text('/support/kept')).toBe('old');
});

it('shows an unpacked archive as a folder of files, with the right bytes in each', async () => {
  const bytes = (text: string) => new TextEncoder().encode(text);
  const left = await (await bodies()).getFileHandle('left by a killed worker', { create: true });
  (await left.createSyncAccessHandle()).write(bytes('waste'));
  const index = await storeFolder('/support/pack', {
    '1.json': bytes('{}'),
    'img/a.txt': bytes('picture'),
  });
  expect(await bodyCount()).toBe(1);
  files.addFolder('/support/pack', index);
  for (const store of [files, await reopened()]) {
    expect(await store.text('/support/pack/img/a.txt')).toBe('picture');
    expect(store.list('/support').sort()).toEqual([
      '/support/pack/1.json',
      '/support/pack/img/a.txt',
    ]);
    expect(await store.size('/support')).toBe(9);
  }
  await files.deleteFolder('/support/pack');
  expect((await reopened()).isFolder('/support/pack')).toBe(false);
  expect(await bodyCount()).toBe(0);
});

it('never leaves its roots', async () => {
  for (const path of ['/support/../documents/x', '/etc/passwd', 'https://a.b/c']) {
    expect(files.isFile(path)).toBe(false);
    await expect(files.write(path, 'x')).rejects.toThrow();
  }
  await expect(storeFolder('/support/pack', { '../x': new Uint8Array() })).rejects.toThrow();
});
