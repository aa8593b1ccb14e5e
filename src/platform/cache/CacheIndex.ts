import type { Database } from '@sqlite.org/sqlite-wasm';
import { bodies } from './bodies';

/** One use of a cached body. */
export interface Use {
  url: string;
  bytes: number;
  /** Milliseconds since the epoch. */
  used: number;
}

/** Knows how large the cached bodies are and when each was last used, and keeps them within a limit. */
export class CacheIndex {
  constructor(
    private readonly database: Database,
    private readonly limit: number,
  ) {
    database.exec(
      `CREATE TABLE IF NOT EXISTS entry(url TEXT PRIMARY KEY, bytes INT NOT NULL, used INT NOT NULL)
       WITHOUT ROWID`,
    );
  }

  /** Takes in bodies whose uses were never noted, because their tab closed too early. */
  async adopt(): Promise<void> {
    const known = new Set(this.database.selectValues('SELECT url FROM entry'));
    for (const url of await bodies.urls()) {
      const body = known.has(url) ? undefined : await bodies.read(url);
      if (body) await this.note({ url, bytes: body.blob.size, used: 0 });
    }
  }

  /** Notes a use, and removes what has gone unused the longest while the whole is too large. */
  async note({ url, bytes, used }: Use): Promise<void> {
    this.database.exec({
      sql: `INSERT INTO entry VALUES (?, ?, ?) ON CONFLICT DO UPDATE
            SET bytes = excluded.bytes, used = max(used, excluded.used)`,
      bind: [url, bytes, used],
    });
    const removed = this.database.selectValues(
      `DELETE FROM entry WHERE url IN (
         SELECT url FROM (SELECT url, sum(bytes) OVER (ORDER BY used DESC, url) AS total FROM entry)
         WHERE total > ?)
       RETURNING url`,
      [this.limit],
    );
    if (removed.length) await bodies.remove(removed as string[]);
  }
}
