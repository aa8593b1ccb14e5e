/*
 * Checks that secrets keep the order of their calls, and that a secret which can't be deciphered
 * or read comes back as an empty text instead of an error.
 */
import { expect, it, vi } from 'vitest';
import { write } from './database';
import { getSecret, saveSecret } from './secrets';

it('the newest value stays, also when nobody waits, and an empty one removes it', async () => {
  // Neither save is awaited: the read queues behind both.
  void saveSecret('token', 'first');
  void saveSecret('token', 'second');
  expect(await getSecret('token')).toBe('second');
  void saveSecret('token', '');
  expect(await getSecret('token')).toBe('');
});

it('a secret whose key is lost is gone, and does not stop the start', async () => {
  await saveSecret('token', 'old');
  // The next read makes a new key, with which the old value can't be deciphered.
  await write(['secret'], (store) => store('secret').delete('key'));
  expect(await getSecret('token')).toBe('');
  await saveSecret('token', 'new');
  expect(await getSecret('token')).toBe('new');
});

it('a store that can’t be read holds no secret, and does not stop the start either', async () => {
  await saveSecret('token', 'old');
  // Only the reading fails here, so the stored value is there again afterwards.
  const reading = vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(() => {
    throw new DOMException('', 'UnknownError');
  });
  expect(await getSecret('token')).toBe('');
  reading.mockRestore();
  expect(await getSecret('token')).toBe('old');
});
