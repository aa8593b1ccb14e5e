import type { Recogniser } from './recogniser';
import { scoreAnswer } from './scoreAnswer';
import { type Scores, scoreReading } from './scoreReading';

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
      ? (scoreAnswer(recogniser, samples, { text: expected }).refText ?? [])
      : expected;
  const scores = scoreReading(recogniser, samples, nearest);
  // Of recordings of another sentence, one in twenty gets this far.
  return (scores.integrity ?? 0) >= 60 ? scores : { refText: [notUnderstood] };
}

export const notUnderstood = '***';
