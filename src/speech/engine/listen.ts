import { sampleRate } from '@/platform/recorder/wav';
import type { Graph } from './graph';
import type { Heard, Recogniser } from './recogniser';
import { findSpeech, quietestMoment, type Speech, withoutMuteEnds } from './voiceActivity';

/** What is heard in a recording. */
export function listen(
  recogniser: Recogniser,
  samples: Float32Array,
  graph: Graph,
  margin?: number,
): Heard[] {
  const { sound, start } = spokenPart(samples, margin);
  return later(recogniser.hear(sound, graph), start);
}

/**
 * A recording without the long silences around the speech, and where that begins, in seconds. What
 * stays of them is the `margin`: the recogniser measures the microphone's noise there.
 */
export function spokenPart(samples: Float32Array, margin = 1) {
  const speech = findSpeech(samples);
  if (!speech) return { sound: new Float32Array(), start: 0 };
  const from = Math.max(0, speech.start - margin);
  const spoken = samples.subarray(from * sampleRate, (speech.end + margin) * sampleRate);
  const { sound, start } = withoutMuteEnds(spoken);
  return { sound, start: from + start };
}

/**
 * The speech with hardly any silence around it. The recogniser sets off each sound against the mean of
 * the recording: the more silence there is, the more alike two words sound to it.
 */
export const closeUp = (
  samples: Float32Array,
  { start, end }: Pick<Speech, 'start' | 'end'>,
  margin: number,
) => samples.subarray(Math.max(0, start - margin) * sampleRate, (end + margin) * sampleRate);

/** Women and children have higher voices than those that the recogniser knows best. */
export function slower(samples: Float32Array): Float32Array {
  return Float32Array.from({ length: samples.length / speed }, (_, at) => {
    const place = Math.floor(at * speed);
    const [one = 0, next = one] = samples.subarray(place, place + 2);
    return one + (at * speed - place) * (next - one);
  });
}

const speed = 0.93;

/** What was heard in the pieces of a recording, by where they begin. */
export type Pieces = Map<number, Heard[]>;

/**
 * Hears a long answer in pieces, cut where it is quietest. A piece depends on nothing that comes
 * after it, so all but the last are heard while the student still speaks.
 */
export function listenInPieces(
  recogniser: Recogniser,
  samples: Float32Array,
  graph: Graph,
  pieces: Pieces,
  isOver: boolean,
): Heard[] {
  const hear = (from: number, to?: number) =>
    later(listen(recogniser, samples.subarray(from, to), graph, 0.28), from / sampleRate);
  const heard: Heard[] = [];
  let start = 0;
  while (samples.length - start > longest) {
    const end =
      start + shortest + quietestMoment(samples.subarray(start + shortest, start + longest));
    const piece = pieces.get(start) ?? hear(start, end);
    pieces.set(start, piece);
    heard.push(...piece);
    start = end;
  }
  if (isOver) heard.push(...hear(start));
  return heard;
}

const shortest = 8 * sampleRate;
export const longest = 14 * sampleRate;

export const later = (heard: Heard[], seconds: number) =>
  heard.map((each) => ({ ...each, start: each.start + seconds }));
