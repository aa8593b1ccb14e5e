/*
 * Checks that the database module gets over three changes to its connection: an upgrade from
 * elsewhere, a database with too few stores, and a close by the browser. The last two tests import
 * the module afresh, since its open connection lives in a module variable.
 */
import { expect, it, vi } from 'vitest';
import { readKeys, result, write } from './database';

it('lets a newer app add a store, and goes on beside it', async () => {
  await write(['preference'], (store) => store('preference').put(1, 'before'));
  // Asking for version 5 makes the module close its connection; its next write opens whatever
  // version there is.
  const newer = indexedDB.open('app', 5);
  newer.onupgradeneeded = () => newer.result.createObjectStore('essay');
  await result(newer);
  await write(['preference'], (store) => store('preference').put(2, 'after'));
  expect(await readKeys('preference')).toEqual(['after', 'before']);
});

it('adds the stores that an older app did not know, and keeps the others', async () => {
  vi.stubGlobal('indexedDB', new IDBFactory());
  // Version 3 lacks four stores, so the module goes on to version 4. This connection has to close
  // first, or it would block that upgrade.
  const older = indexedDB.open('app', 3);
  older.onupgradeneeded = () => older.result.createObjectStore('file').put('text', '/support/a');
  (await result(older)).close();
  vi.resetModules();
  const newer = await import('./database');
  await newer.write(['secret'], (store) => store('secret').put('value', 'name'));
  expect(await newer.read('file', '/support/a')).toBe('text');
});

it('opens the database again after the browser has closed it', async () => {
  const opened = vi.spyOn(indexedDB, 'open');
  vi.resetModules();
  const database = await import('./database');
  await database.write(['preference'], (store) => store('preference').put(1, 'before'));
  for (const { value } of opened.mock.results) {
    // Closing by script fires no close event, so the handler is called by hand.
    value.result.close();
    value.result.onclose(new Event('close'));
  }
  await database.write(['preference'], (store) => store('preference').put(2, 'after'));
  expect(await database.read('preference', 'after')).toBe(2);
});
