/** Asks the network that has read essays of students with their corrections. */
import { end, linesOf, load, piecesOf, start } from '../../networks/index.ts';

/** The changes that it knows, in the order of its scores. */
export const changes = linesOf('changes.txt');
const network = await load('grammar');

/** It has learned from texts of this length, and the words at both ends need some others beside them. */
const mostPieces = 280;
const [wordsBefore, wordsAfter] = [20, 10];

/** For each word how much speaks for each of the changes. A long text is read in parts. */
export async function read(words: string[]): Promise<Float32Array[]> {
  // Who leans on a key writes a word without an end.
  const pieces = words.map((word) => piecesOf(word).slice(0, 6));
  const scores: Float32Array[] = [];
  while (scores.length < words.length) {
    const from = Math.max(0, scores.length - wordsBefore);
    let to = from;
    for (let length = 0; to < words.length && length < mostPieces; to++) {
      length += pieces[to]?.length ?? 0;
    }
    const found = await readPart(words.slice(from, to), pieces.slice(from, to));
    const isLast = to === words.length;
    scores.push(...found.slice(scores.length - from, isLast ? undefined : -wordsAfter));
  }
  return scores;
}

async function readPart(words: string[], pieces: number[][]): Promise<Float32Array[]> {
  const all = [start];
  const starts = pieces.map((own) => all.push(...own) - own.length);
  const capitals = pieces.flatMap((own, at) =>
    own.map(() => Number(/^[A-Z]/.test(words[at] ?? ''))),
  );
  const scores = await network({
    pieces: [...all, end],
    capitals: [0, ...capitals, 0],
    words: starts,
  });
  return words.map((_, at) => scores.subarray(at * changes.length, (at + 1) * changes.length));
}
