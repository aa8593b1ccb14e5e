import type { Recogniser } from './recogniser';
import { type Scores, scoreReading } from './scoreReading';

/**
 * Free speech. No recogniser of this size can take dictation, but it can tell which of a few
 * sentences was said: nineteen in twenty are recognised, one in twenty is taken for another.
 */
export function scoreExpected(
  recogniser: Recogniser,
  samples: Float32Array,
  expected: string[],
): Scores {
  const readings = expected.map((text) => scoreReading(recogniser, samples, text));
  const best = readings
    .filter(({ integrity = 0 }) => integrity >= 60)
    .toSorted((one, other) => (other.score ?? 0) - (one.score ?? 0))[0];
  return best ?? { refText: [notUnderstood] };
}

export const notUnderstood = '***';
