/** The cached bodies: Blobs by their address, in an IndexedDB database of their own. */
import { result } from '../files/database';

interface Body {
  blob: Blob;
  /** When it came from the network. */
  saved: number;
}

export const bodies = {
  read: async (url: string): Promise<Body | undefined> => result((await store()).get(url)),
  urls: async () => (await result((await store()).getAllKeys())) as string[],

  async save(url: string, body: Body): Promise<void> {
    // The store has no key path, so the address goes along as the key; a body saved under a known
    // address replaces the old one.
    await result((await store('readwrite')).put(body, url));
  },

  async remove(urls: string[]): Promise<void> {
    const open = await store('readwrite');
    // The deletions are all requested before any is awaited, because an IndexedDB transaction ends
    // by itself once no request is pending.
    await Promise.all(urls.map((url) => result(open.delete(url))));
  },
};

let opened: Promise<IDBDatabase> | undefined;

async function store(mode: IDBTransactionMode = 'readonly'): Promise<IDBObjectStore> {
  opened ??= open();
  return (await opened).transaction('body', mode).objectStore('body');
}

function open(): Promise<IDBDatabase> {
  const opening = indexedDB.open('cache', 1);
  // Runs only where the database doesn't exist yet at version 1.
  opening.onupgradeneeded = () => opening.result.createObjectStore('body');
  return result(opening);
}
