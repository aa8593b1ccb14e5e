/** What children tell and ask, and what the coach can say to it: every `.txt` file beside this one. */
import { readdirSync, readFileSync } from 'node:fs';
import type { Line } from '../talks/index.ts';

export interface Situation {
  /** Each is a remark and a question. */
  lines: Line[];
  /** Whether the child waits for an answer of the coach: those in the files `asks-….txt`. */
  isQuestion: boolean;
  /** Whether it hurts: ` | hurts` stands behind the name. */
  hurts: boolean;
  /** Whether a story can be about it: `any.txt` and `moments.txt` have what belongs to many stories. */
  isSubject: boolean;
  /** It can be a part of any story: "my friend", "every day". */
  isAnswer: boolean;
}

const folder = new URL('.', import.meta.url);

/** The situations by their names. What children say in each stands there for the network to learn. */
export const situations = new Map<string, Situation>(
  readdirSync(folder)
    .filter((file) => file.endsWith('.txt'))
    .flatMap((file) =>
      readFileSync(new URL(file, folder), 'utf8')
        .split('\n## ')
        .slice(1)
        .map((part) => {
          const [heading = '', ...rows] = part.split('\n');
          const [name = '', note] = heading.split(' | ');
          const lines = rows.flatMap((row) =>
            row.startsWith('- ') ? [row.slice(2).split(' | ') as Line] : [],
          );
          const isQuestion = file.startsWith('asks-');
          const isSubject = !isQuestion && !['any.txt', 'moments.txt'].includes(file);
          const isAnswer = file === 'any.txt';
          return [name, { lines, isQuestion, hurts: note === 'hurts', isSubject, isAnswer }];
        }),
    ),
);
