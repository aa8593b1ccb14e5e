/** What children tell, and what the coach can say to it: every `.txt` file beside this one. */
import { readdirSync, readFileSync } from 'node:fs';
import type { Line } from '../talks/index.ts';

const folder = new URL('.', import.meta.url);
const texts = readdirSync(folder)
  .filter((name) => name.endsWith('.txt'))
  .map((name) => readFileSync(new URL(name, folder), 'utf8'));

/** The lines for each situation, by its name. What children say in it stands there for the network to learn. */
export const situations = new Map(
  texts.flatMap((text) =>
    text
      .split('\n## ')
      .slice(1)
      .map((part) => {
        const [name = '', ...rows] = part.split('\n');
        const lines = rows.flatMap((row) =>
          row.startsWith('- ') ? [row.slice(2).split(' | ') as Line] : [],
        );
        return [name, lines] as const;
      }),
  ),
);
