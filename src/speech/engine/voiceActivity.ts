import { sampleRate } from '@/platform/recorder/wav';
import type { SpokenWord } from './formulas';

const frame = sampleRate / 50;

export interface Speech {
  /** The first and the last sound, in seconds. */
  start: number;
  end: number;
  /** How long it lasts without its pauses. */
  voiced: number;
  /** What lies between its pauses. */
  runs: { start: number; end: number }[];
}

/** Where somebody speaks in a recording; none when nobody does. What is shorter is a click. */
export function findSpeech(samples: Float32Array, shortest = 0.1): Speech | undefined {
  const levels = frameLevels(samples);
  const sorted = levels.filter(isSound).toSorted((a, b) => a - b);
  const floor = sorted[Math.floor(sorted.length * 0.1)] ?? silence;
  // Whoever has a minute may need a second of it.
  const peak = sorted.at(-1 - Math.min(10, Math.floor(sorted.length * 0.05))) ?? silence;
  // A fan or rain: speech rises and falls by more than twenty decibels. A single vowel doesn't, but ends.
  if (peak - floor < 8 && isSound(levels.at(-1) ?? silence)) return undefined;
  const threshold = Math.max(-52, Math.min(floor + 10, (floor + peak) / 2));

  const runs: { start: number; end: number }[] = [];
  levels.forEach((level, at) => {
    if (level <= threshold) return;
    const run = runs.at(-1);
    if (run && at - run.end <= longestGap) run.end = at + 1;
    else runs.push({ start: at, end: at + 1 });
  });
  const spoken = runs
    .filter(({ start, end }) => end - start >= 50 * shortest)
    .map(({ start, end }) => ({ start: start / 50, end: end / 50 }));
  const [first, last] = [spoken[0], spoken.at(-1)];
  const voiced = spoken.reduce((sum, { start, end }) => sum + end - start, 0);
  return first && last && { start: first.start, end: last.end, voiced, runs: spoken };
}

/**
 * How much of the speech the words take up that were found in it. Whoever says something else still
 * happens to say "he" and "is", but most of the speech stays unexplained.
 */
export function explainedShare(words: readonly SpokenWord[], samples: Float32Array): number {
  const found = words.reduce((sum, { heard }) => sum + (heard?.length ?? 0), 0);
  return found && found / (findSpeech(samples)?.voiced ?? found);
}

/** The middle of the quietest fifth of a second, as a place among the samples. */
export function quietestMoment(samples: Float32Array): number {
  const levels = frameLevels(samples);
  const around = (at: number) => levels.slice(at, at + 10).reduce((sum, level) => sum + level, 0);
  let quietest = 0;
  for (let at = 1; at + 10 <= levels.length; at++) {
    if (around(at) < around(quietest)) quietest = at;
  }
  return (quietest + 5) * frame;
}

const silence = -100;
/** In frames: 0.2 seconds. */
const longestGap = 10;

/** Microphones are mute for a moment at first, which is no measure of the room's own silence. */
const isSound = (level: number) => level > -80;

/** The recording without what is mute before and after its sound, and where that begins. */
export function withoutMuteEnds(samples: Float32Array) {
  const levels = frameLevels(samples);
  const start = Math.max(0, levels.findIndex(isSound));
  const sound = samples.subarray(start * frame, (levels.findLastIndex(isSound) + 1) * frame);
  return { sound, start: start / 50 };
}

/** Decibels below full scale, 50 a second. */
function frameLevels(samples: Float32Array): number[] {
  return Array.from({ length: Math.floor(samples.length / frame) }, (_, at) => {
    let power = 0;
    for (let i = at * frame; i < (at + 1) * frame; i++) power += (samples[i] as number) ** 2;
    return power ? 10 * Math.log10(power / frame) : silence;
  });
}
