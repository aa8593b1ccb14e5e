/**
 * The sealed store for what must never lie on the device in the clear: the login token and the
 * remembered password hashes. Each value is enciphered with a key that no script can read out.
 * On a page without Web Crypto (an address that isn't secure) secrets last as long as the page.
 */
import { read, write } from './database';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const keyName = 'key';
const inMemory = new Map<string, string>();
let last: Promise<unknown> = Promise.resolve();

/** What can't be read or deciphered any more is gone: the student signs in again. */
export function getSecret(name: string): Promise<string> {
  return inTurn(async () => {
    if (!globalThis.crypto?.subtle) return inMemory.get(name) ?? '';
    const sealed = await read<Sealed>('secret', name);
    if (!sealed) return '';
    const algorithm = { name: 'AES-GCM', iv: sealed.iv };
    const plain = await crypto.subtle.decrypt(algorithm, await sealingKey(), sealed.data);
    return new TextDecoder().decode(plain);
  }).catch(() => '');
}

/** An empty text removes the secret. */
export function saveSecret(name: string, value: string): Promise<void> {
  return inTurn(async () => {
    if (!globalThis.crypto?.subtle) {
      inMemory.set(name, value);
      return;
    }
    if (!value) {
      await write(['secret'], (store) => store('secret').delete(name));
      return;
    }
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await sealingKey(),
      new TextEncoder().encode(value),
    );
    const sealed: Sealed = { iv, data };
    await write(['secret'], (store) => store('secret').put(sealed, name));
  });
}

async function sealingKey(): Promise<CryptoKey> {
  const stored = await read<CryptoKey>('secret', keyName);
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await write(['secret'], (store) => store('secret').put(made, keyName));
  return made;
}

/** Enciphering takes time, so reads and writes queue: the newest value is the one that stays. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const turn = last.then(work);
  last = turn.catch(() => {});
  return turn;
}
