import { Answer } from './Answer';
import { Reading, type Scores } from './Reading';
import type { Recogniser } from './recogniser';
import { findSpeech } from './voiceActivity';

/**
 * Free speech. No recogniser of this size can take dictation, but it can tell which of a few
 * sentences was said, or that it was none of them.
 */
export function scoreExpected(
  recogniser: Recogniser,
  samples: Float32Array,
  expected: string[],
): Scores {
  const [nearest = ''] =
    expected.length > 1
      ? (new Answer(recogniser, { text: expected }).score(samples).refText ?? [])
      : expected;
  const reading = new Reading(recogniser, nearest).score(samples);
  // Of recordings of another sentence, one in twenty gets this far.
  const isUnderstood = (reading.integrity ?? 0) >= 60;
  const scores = isUnderstood ? reading : { refText: [notUnderstood] };
  return { ...scores, origin: JSON.stringify(heardOf(samples, isUnderstood ? nearest : '')) };
}

/** What a server may want to know of free speech: its text, if it was understood, and its pauses. */
const heardOf = (samples: Float32Array, text: string) => ({
  text,
  speech:
    findSpeech(samples)?.runs.map(({ start, end }) => ({
      begin: Math.round(1000 * start),
      end: Math.round(1000 * end),
    })) ?? [],
});

export const notUnderstood = '***';
