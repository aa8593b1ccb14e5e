/** Where and how loud somebody speaks, and what a recording needs to sound like a voice of the film. */
import { sampleRate } from '../recorder/wav';
import type { Voice } from './mix';

/** How loud voices are in a film, and below which a recording holds only noise, in dB. */
const usual = -17;
const noise = -55;
const largestGain = 26;
/** Frames a second. */
const pace = 50;
/** How long the first word may sound before it is loud, in seconds: "five", "see". */
const softSound = 0.1;

/** How powerful a sound is from frame to frame. */
export function powersOf(samples: Float32Array): number[] {
  const frame = sampleRate / pace;
  return Array.from({ length: Math.floor(samples.length / frame) }, (_, at) =>
    mean(samples.subarray(at * frame, (at + 1) * frame).map((sample) => sample ** 2)),
  );
}

/** A line of the clip; its times are seconds. */
interface Line {
  start: number;
  length: number;
}

/**
 * Gives a recording its place in a line of the clip. Its first word comes in the moment in which the
 * clip's own speaker begins, however long the student has waited, or as much earlier as the rest
 * needs. `voices` is how powerful those of the whole clip are. Every device records differently, so
 * all recordings are brought to one loudness.
 */
export function placeIn(
  { start, length }: Line,
  recording: readonly number[],
  voices: readonly number[],
): Voice {
  const end = start + length;
  const speech = speechIn(recording);
  if (!speech) return { start, end, from: 0, gain: 0 };
  const original = speechIn(voices.slice(Math.round(start * pace), Math.round(end * pace)));
  const latest = end - (speech.end - speech.start);
  const firstWord = Math.max(start, Math.min(latest, start + (original?.start ?? 0)));
  const before = Math.min(softSound, speech.start, firstWord);
  return {
    start: firstWord - before,
    end,
    from: speech.start - before,
    gain: Math.min(largestGain, usual - speech.level),
  };
}

/** Where somebody speaks, in seconds, and how loud, in dB; none when nobody does. */
function speechIn(powers: readonly number[]) {
  // A crack is louder than a voice, and shorter.
  const steady = powers.toSorted((one, other) => other - one).slice(powers.length / 20);
  const isLoud = (power: number) => power > (steady[0] ?? 0) / 30;
  const isVoice = (power: number, at: number) =>
    isLoud(power) && powers.slice(Math.max(0, at - 5), at + 6).filter(isLoud).length >= 5;
  const first = powers.findIndex(isVoice);
  const level = 10 * Math.log10(mean(steady.filter(isLoud)));
  if (first < 0 || level < noise) return undefined;
  return { start: first / pace, end: (powers.findLastIndex(isVoice) + 1) / pace, level };
}

const mean = (values: ArrayLike<number>) => {
  let sum = 0;
  for (let at = 0; at < values.length; at++) sum += values[at] as number;
  return sum / values.length;
};
