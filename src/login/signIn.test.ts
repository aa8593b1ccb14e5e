/*
 * Makes IndexedDB throw on writing and on deleting, and checks that saving a login and forgetting
 * passwords still resolve.
 */
import { expect, it, vi } from 'vitest';
import { forgetPasswords } from '@/base/stores';
import { saveAccount } from './signIn';

it('a device that is too full to remember a login still opens the session', async () => {
  const { put } = IDBObjectStore.prototype;
  // A plain function and not an arrow, since the real put needs the store it was called on as
  // `this`. Only keys that begin with "fast" fail; other writes go through.
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (
    this: IDBObjectStore,
    value,
    key,
  ) {
    if (String(key).startsWith('fast')) throw new DOMException('', 'QuotaExceededError');
    return put.call(this, value, key);
  });
  const login = { account: '13800000001', pwd: 'hash', pwdLength: 6 };
  await expect(saveAccount('fast', login)).resolves.toBeUndefined();
});

it('a device that is too full even to forget a password holds up nobody who has a new one', async () => {
  vi.spyOn(IDBObjectStore.prototype, 'delete').mockImplementation(() => {
    throw new DOMException('', 'UnknownError');
  });
  await expect(forgetPasswords()).resolves.toBeUndefined();
});
