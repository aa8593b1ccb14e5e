import { expect, it, vi } from 'vitest';
import { saveAccount } from './signIn';

it('a device that is too full to remember a login still opens the session', async () => {
  const { put } = IDBObjectStore.prototype;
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
