/** Recognises what a child has told, and gives the lines that were written for it. */
import { situations } from '../content/situations/index.ts';
import type { Line } from '../content/talks/index.ts';
import { end, linesOf, load, piecesOf, start } from '../networks/index.ts';

const names = linesOf('situations.txt');
const network = await load('situations');

/** Who is less sure had better say something that suits everything: every fifth such line would hurt. */
const sure = 0.5;

/** `asked` is what the coach has asked, `before` what the child had said before that. */
export async function linesFor(text: string, asked: string, before = ''): Promise<Line[]> {
  const told = before.split(/\s+/).slice(-24).join(' ');
  const context = piecesOf(told ? `${told}. ${asked}` : asked).slice(-44);
  const own = piecesOf(text).slice(0, 90);
  if (!own.length) return [];
  const head = [start, ...context, end];
  const scores = await network({
    pieces: [...head, ...own, end],
    own: own.map((_, at) => head.length + at),
  });
  const best = Math.max(...scores);
  const chance = 1 / scores.reduce((sum, score) => sum + Math.exp(score - best), 0);
  const name = names[scores.indexOf(best)] ?? '';
  return chance > sure ? (situations.get(name) ?? []) : [];
}
