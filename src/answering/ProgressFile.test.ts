/*
 * Checks against the real file store that the last text written wins, that a deleted file stays
 * away, and that a full device loses nothing while the app is open.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { openFiles } from '@/platform/files';
import { ProgressFile } from './ProgressFile';

beforeAll(openFiles);

it('keeps up with a fast writer, and stays deleted', async () => {
  const file = new ProgressFile('/support/useAnswers', 'dictation');
  // Seven writes start without waiting for each other: `l`, `li`, `lib` and so on.
  const letters = [...'library'].map((_, at, word) => file.write(word.slice(0, at + 1).join('')));
  await Promise.all(letters);
  expect(await file.read()).toBe('library');

  void file.write('basket');
  void file.write('basketball');
  await file.delete();
  await file.write('too late');
  expect(file.exists).toBe(false);
});

it('on a full device, a student who comes back finds the answers until the app is closed', async () => {
  const open = () => new ProgressFile('/support/useAnswers', 'homework');
  await open().write('one answer');
  // Only storing fails. The new text must still reach a second `ProgressFile` of the same path, so
  // it can't be kept in one object alone.
  const full = vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError');
  });
  const leaving = open();
  expect(await leaving.write('two answers')).toBe(false);
  expect(await open().read()).toBe('two answers');

  void leaving.write('three answers');
  full.mockRestore();
  expect(await leaving.write('all answers')).toBe(true);
  expect(await open().read()).toBe('all answers');
});
