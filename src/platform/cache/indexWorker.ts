import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { CacheIndex, type Use } from './CacheIndex';

const limit = 200_000_000;

/**
 * One tab at a time can open the index. The others keep their notes until it closes: the next one
 * then takes over.
 */
const index = new Promise<CacheIndex>((resolve, reject) => {
  navigator.locks
    .request('cache-index', async () => {
      const opened = new CacheIndex(await openDatabase(), limit);
      await opened.adopt();
      resolve(opened);
      await new Promise(() => {});
    })
    .catch(reject);
});

/** On a full device nothing can be noted. The next start adopts what is there. */
self.onmessage = ({ data }: MessageEvent<Use>) => {
  index.then((opened) => opened.note(data)).catch(() => {});
};

async function openDatabase() {
  const sqlite3 = await sqlite3InitModule();
  try {
    // Of a full device it would speak in the console; the types leave that option out.
    const quiet = { verbosity: 0 };
    const pool = await sqlite3.installOpfsSAHPoolVfs({
      name: 'cache-pool',
      directory: '/.cache-index',
      ...quiet,
    });
    const database = new pool.OpfsSAHPoolDb('/index.sqlite3');
    database.exec('PRAGMA journal_mode=TRUNCATE; PRAGMA synchronous=NORMAL');
    return database;
  } catch {
    // An older web view can't keep the index. One in memory still holds the limit.
    return new sqlite3.oo1.DB(':memory:');
  }
}
