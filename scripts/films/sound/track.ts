/*
 * Turns a film's script into its soundtrack and into the times that the pictures follow. The lines
 * are spoken first, because their lengths decide when everything after them begins. Music, noises
 * and shots are placed by moments, which count script entries, and `when` converts these to
 * seconds. The voices and the background are built as separate arrays of equal length, then added
 * up, so that a clip can also be had without its voices.
 */
import type { Cues } from '../stage/stage.ts';
import type { Film, Line } from '../story.ts';
import { noises } from './instruments.ts';
import { play } from './music.ts';
import { add, rate, samplesIn, treat } from './samples.ts';
import { type Speech, speak, type Voice } from './voice.ts';

export interface Track {
  sound: Float32Array;
  /** The sound without the voices. */
  background: Float32Array;
  /**
   * Plain data without functions, as it is handed over to the browser page that paints.
   */
  cues: Cues;
  /** The second at which a moment of the film is. */
  when: (moment: number) => number;
  /**
   * In the order of the script, without its pauses.
   */
  lines: SpokenLine[];
}

/** A line, and when it is heard, in seconds. */
interface SpokenLine {
  start: number;
  length: number;
  line: Line;
}

/** Speaks the script and lays music and noises under it. */
export async function record(film: Film): Promise<Track> {
  // The results keep the script's order, so `entries[at]` belongs to `script[at]`. A fourth
  // element in a line replaces its text for the voice only.
  const entries = await Promise.all(
    film.script.map(async (entry) =>
      typeof entry === 'number'
        ? entry
        : speak(entry[3] ?? entry[1], film.voices[entry[0]] as Voice),
    ),
  );
  // Holds one more than the script, the last being the film's end: 0.6, a speech of 2 s and 1.3
  // give 0, 0.6, 2.6 and 3.9.
  const starts = [0];
  for (const entry of entries)
    starts.push((starts.at(-1) as number) + (typeof entry === 'number' ? entry : entry.length));
  // The fraction is a share of the entry: with those starts, moment 1.5 is 0.6 + 2 × 0.5 = 1.6 s.
  // The last moment has no successor and falls on the end itself.
  const when = (moment: number) => {
    const from = starts[Math.floor(moment)] as number;
    return from + ((starts[Math.floor(moment) + 1] ?? from) - from) * (moment % 1);
  };
  const length = samplesIn(starts.at(-1) as number);
  const voices = new Float32Array(length);
  const mouths: Cues['mouths'] = {};
  const lines: SpokenLine[] = [];
  for (const [at, line] of film.script.entries()) {
    if (typeof line === 'number') continue;
    const start = starts[at] as number;
    const speech = entries[at] as Speech;
    add(voices, speech.samples, start);
    lines.push({ start, length: speech.length, line });
    // Mouth times count from the start of the speech and are moved to film time; appending keeps
    // the speaker's earlier lines.
    const moves = speech.mouths.map(([second, ...mouth]) => [second + start, ...mouth] as const);
    mouths[line[0]] = [...(mouths[line[0]] ?? []), ...moves] as Cues['mouths'][string];
  }
  const background = soften(await score(film, when, length), lines);
  const sound = background.map((sample, at) => sample + (voices[at] as number));
  return { sound, background, cues: { starts, mouths }, when, lines };
}

async function score(film: Film, when: (moment: number) => number, length: number) {
  const music = new Float32Array(length);
  const end = length / rate;
  for (const [at, [moment, tune, volume = 1]] of film.music.entries()) {
    // A tune lasts until the next one begins, the last until the film ends.
    const until = film.music[at + 1]?.[0];
    const seconds = (until === undefined ? end : when(until)) - when(moment);
    add(music, play(tune, seconds), when(moment), volume * 0.4);
  }
  const room = await treat(music, ['reverb', '35', '50', '60', 'remix', '-']);
  // Cuts off whatever the reverb adds beyond the film. Noises come afterwards and so stay without
  // reverb.
  const background = room.slice(0, length);
  for (const [from, name, volume = 1, to] of film.noises) {
    const seconds = (to === undefined ? end : when(to)) - when(from);
    add(background, noises[name](seconds), when(from), volume * 0.45);
  }
  return background;
}

/** The background steps back while someone speaks. */
function soften(background: Float32Array, lines: SpokenLine[]): Float32Array {
  // Carried from sample to sample, so the volume glides instead of jumping, which would click.
  // After 6250 spoken samples it has gone about 63% of the way from 1 to 0.5, to roughly 0.68.
  let volume = 1;
  return background.map((sample, at) => {
    const second = at / rate;
    // Begins 0.15 s early, so that the background is already sinking when the voice sets in.
    const isSpoken = lines.some(
      ({ start, length }) => second > start - 0.15 && second < start + length,
    );
    volume += ((isSpoken ? 0.5 : 1) - volume) * 0.00016;
    return sample * volume;
  });
}
