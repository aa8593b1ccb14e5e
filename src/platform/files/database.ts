/**
 * The one IndexedDB database behind files, preferences and secrets. A newer app in another tab may
 * add stores to it at any time: this tab then closes it, and opens it again for the next transaction.
 */

const stores = ['file', 'folder', 'folderIndex', 'preference', 'secret'] as const;
type StoreName = (typeof stores)[number];

/**
 * Runs `work` in one transaction: all of it is stored or nothing. Transactions that write to the
 * same store run in the order in which they were asked for.
 */
export async function write(
  names: StoreName[],
  work: (store: (name: StoreName) => IDBObjectStore) => void,
): Promise<void> {
  const transaction = (await database()).transaction(names, 'readwrite');
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    work((name) => transaction.objectStore(name));
    // Left to itself, it would be given up when the page closes at this moment.
    transaction.commit();
  });
}

export const read = async <T>(name: StoreName, key: string): Promise<T | undefined> =>
  result((await reading(name)).get(key));

export const readKeys = async (name: StoreName): Promise<string[]> =>
  (await result((await reading(name)).getAllKeys())).map(String);

/** All entries of a store, by key. */
export async function readAll<T>(name: StoreName): Promise<Map<string, T>> {
  const store = await reading(name);
  const [keys, values] = await Promise.all([result(store.getAllKeys()), result(store.getAll())]);
  return new Map(keys.map((key, at) => [String(key), values[at] as T]));
}

export function result<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

const reading = async (name: StoreName) => (await database()).transaction(name).objectStore(name);

let opened: Promise<IDBDatabase> | undefined;

function database(): Promise<IDBDatabase> {
  opened ??= open().catch((error) => {
    opened = undefined;
    throw error;
  });
  return opened;
}

/** Opens whatever version there is. One that lacks a store is followed by the next. */
async function open(version?: number): Promise<IDBDatabase> {
  const opening = indexedDB.open('app', version);
  const missing = () => stores.filter((name) => !opening.result.objectStoreNames.contains(name));
  opening.onupgradeneeded = () => {
    for (const name of missing()) opening.result.createObjectStore(name);
  };
  const database = await result(opening);
  const reopen = () => {
    opened = undefined;
  };
  // The browser closes it when the data are cleared, or its own store has failed.
  database.onclose = reopen;
  database.onversionchange = () => {
    database.close();
    reopen();
  };
  if (!missing().length) return database;
  database.close();
  return open(database.version + 1);
}
