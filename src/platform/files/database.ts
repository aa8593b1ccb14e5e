/** The one IndexedDB database behind files, preferences and secrets. */

const stores = ['file', 'folder', 'folderIndex', 'preference', 'secret'] as const;
export type StoreName = (typeof stores)[number];

let opened: Promise<IDBDatabase> | undefined;

export function openDatabase(): Promise<IDBDatabase> {
  opened ??= open();
  return opened;
}

function open(): Promise<IDBDatabase> {
  const opening = indexedDB.open('app', 1);
  opening.onupgradeneeded = () => {
    for (const name of stores) opening.result.createObjectStore(name);
  };
  return result(opening);
}

export function result<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/**
 * Runs `work` in one transaction: all of it is stored or nothing. Transactions that write to the
 * same store run in the order in which they were asked for.
 */
export function write(
  database: IDBDatabase,
  names: StoreName[],
  work: (store: (name: StoreName) => IDBObjectStore) => void,
): Promise<void> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(names, 'readwrite');
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    work((name) => transaction.objectStore(name));
  });
}

/** All entries of a store, by key. */
export async function readAll<T>(database: IDBDatabase, name: StoreName): Promise<Map<string, T>> {
  const store = database.transaction(name).objectStore(name);
  const [keys, values] = await Promise.all([result(store.getAllKeys()), result(store.getAll())]);
  return new Map(keys.map((key, at) => [String(key), values[at] as T]));
}
