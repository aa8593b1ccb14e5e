import { followingGraph } from './graph';
import type { Heard, Recogniser } from './recogniser';

/** Where in the recording a line was read, or several that can't be told apart. Times are seconds. */
export interface Stretch {
  first: number;
  last: number;
  from: number;
  to: number;
  /** How many of its words were found. */
  words: number;
}

/** Which lines of a text are read in a recording, in their order there; `next` is due first. */
export function findLines(
  recogniser: Recogniser,
  samples: Float32Array,
  lines: string[][],
  next: number,
): Stretch[] {
  const said = recogniser
    .find(samples, followingGraph(lines, next))
    .filter(({ word }) => word !== undefined);
  const begins = lines.map((_, at) => lines.slice(0, at).flat().length);
  const stretches: Stretch[] = [];
  let before = -1;
  placesOf(said, lines.flat(), begins, begins[next] ?? 0).forEach((place, at) => {
    const { start: from = 0, length = 0 } = said[at] ?? {};
    const line = begins.findLastIndex((begin) => begin <= place);
    const current = stretches.at(-1);
    if (current?.first === line && place > before) {
      current.to = from + length;
      current.words += 1;
    } else stretches.push({ first: line, last: line, from, to: from + length, words: 1 });
    before = place;
  });
  return withUnknownLines(
    // Whoever begins a line anew has begun it before.
    stretches.filter(
      (stretch, at) => isRead(stretch, lines) || stretches[at + 1]?.first === stretch.first,
    ),
    next,
  );
}

/** A line that has just begun may be the last word of the one before, misheard. */
function isRead({ first, from, to, words }: Stretch, lines: string[][]): boolean {
  const share = words / Number(lines[first]?.length);
  return share > 0.8 || (share > 0.3 && to - from > 1);
}

/** Where lines are missing and somebody speaks all the same, it may be those lines. */
function withUnknownLines(stretches: Stretch[], next: number): Stretch[] {
  return stretches.flatMap((stretch, at) => {
    const { last, to } = stretches[at - 1] ?? { last: next - 1, to: 0 };
    const unknown = {
      first: last + 1,
      last: stretch.first - 1,
      from: to,
      to: stretch.from,
      words: 0,
    };
    const isLong = unknown.to - unknown.from > 1;
    return unknown.first <= unknown.last && isLong ? [unknown, stretch] : [stretch];
  });
}

interface Way {
  leaps: number;
  places: number[];
}

/** Which words of the text were said: of all ways through it, the one with the fewest leaps. */
function placesOf(said: Heard[], text: string[], begins: number[], next: number): number[] {
  const leap = (due: number, place: number) => {
    const missed = place - due;
    if (missed >= 0 && missed <= 3) return missed;
    // Of lines that are alike, the next one is meant, not one that was read before.
    return (begins.includes(place) ? 4 : 6) + Number(missed < 0) + Math.abs(missed) / 1000;
  };
  let ways: Way[] = [{ leaps: 0, places: [] }];
  for (const { word } of said) {
    ways = text.flatMap((each, place) => {
      if (each !== word) return [];
      const steps = ways.map(({ leaps, places }) => {
        const last = places.at(-1);
        return { leaps: leaps + leap(last === undefined ? next : last + 1, place), places };
      });
      const { leaps, places } = fewest(steps);
      return { leaps, places: [...places, place] };
    });
  }
  return fewest(ways).places;
}

const fewest = (ways: Way[]): Way =>
  ways.reduce((one, other) => (other.leaps < one.leaps ? other : one));
