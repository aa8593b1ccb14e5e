import { sampleRate } from '@/platform/recorder/wav';
import type { Graph } from './graph';
import type { Heard, Recogniser } from './recogniser';
import { findSpeech, quietestMoment } from './voiceActivity';

/** What was heard in the pieces of one recording, by where they begin. */
export type Pieces = Map<number, Heard[]>;

/**
 * Hears a long answer in pieces, cut where it is quietest. A piece depends on nothing that comes
 * after it, so all but the last can be heard while the student still speaks.
 */
export function hearPieces(
  recogniser: Recogniser,
  samples: Float32Array,
  graph: Graph,
  pieces: Pieces,
): Heard[] {
  const heard: Heard[] = [];
  for (let start = 0; start < samples.length; ) {
    const isLast = samples.length - start <= longest;
    const end = isLast
      ? samples.length
      : start + shortest + quietestMoment(samples.subarray(start + shortest, start + longest));
    const known = pieces.get(start) ?? hearPiece(recogniser, samples.subarray(start, end), graph);
    if (!isLast) pieces.set(start, known);
    const seconds = start / sampleRate;
    heard.push(...known.map((each) => ({ ...each, start: each.start + seconds })));
    start = end;
  }
  return heard;
}

const shortest = 8 * sampleRate;
const longest = 14 * sampleRate;

const hearPiece = (recogniser: Recogniser, piece: Float32Array, graph: Graph) =>
  findSpeech(piece) ? recogniser.hear(piece, graph) : [];
