import { everydayWords } from './everydayWords';
import type { Graph } from './graph';
import { closeUp } from './listen';
import type { Recogniser } from './recogniser';
import { findSpeech } from './voiceActivity';

/**
 * From 0 to 1: whether the words that were heard in a short answer were said, and no others. Where only
 * right words can be heard, any sound becomes one of them. So it is heard again, beside words that
 * pupils often say. A whole sentence needs no such proof.
 */
export function clearness(
  recogniser: Recogniser,
  samples: Float32Array,
  { states, words, skips }: Graph,
  said: (string | undefined)[],
): number {
  const speech = findSpeech(samples);
  if (!speech || speech.voiced > 1.4) return 1;
  const sound = slower(closeUp(samples, speech, 0.14));
  // After a skip the recogniser expects a sound to follow another word, not silence.
  const first = skips
    .filter(({ from }) => from === 0)
    .flatMap(({ to, probability }) =>
      words.filter(({ from }) => from === to).map((each) => ({ ...each, from: 0, probability })),
    );
  // Several right words in their order are no accident.
  const accident = 0.1 ** (said.length - 1);
  const winsAgainst = (likelihood: number) => {
    const probability = likelihood * accident;
    const rivals = everydayWords.map((word) => ({ from: 0, to: states - 1, word, probability }));
    return recogniser
      .find(sound, { states, words: [...words, ...first, ...rivals], skips })
      .some(({ word }) => word && said.includes(word));
  };
  return winsAgainst(0.002) ? 1 : winsAgainst(3e-7) ? 0.5 : 0;
}

/** Women and children have higher voices than those that the recogniser knows best. */
function slower(samples: Float32Array): Float32Array {
  return Float32Array.from({ length: samples.length / speed }, (_, at) => {
    const place = Math.floor(at * speed);
    const [one = 0, next = one] = samples.subarray(place, place + 2);
    return one + (at * speed - place) * (next - one);
  });
}

const speed = 0.93;
