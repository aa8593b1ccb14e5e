import { sampleRate } from '@/platform/recorder/wav';
import { everydayWords } from './everydayWords';
import type { Graph } from './graph';
import { closeUp, slower } from './listen';
import type { Recogniser } from './recogniser';
import { findSpeech } from './voiceActivity';

/**
 * From 0 to 1: whether right words were said in a short answer, and no others. Where only right words can
 * be heard, any sound becomes one of them. So it is heard again, beside words that pupils often say. A
 * whole sentence needs no such proof.
 */
export function clearness(
  recogniser: Recogniser,
  samples: Float32Array,
  { states, words, skips }: Graph,
): number {
  const speech = findSpeech(samples);
  if (!speech || speech.voiced > 1.4) return 1;
  // A noisy room around the speech would pass for the "th" and the "d" of "thousand".
  const sound = slower(closeUp(samples, speech, 0.04));
  // After a skip the recogniser expects a sound to follow another word, not silence.
  const first = skips
    .filter(({ from }) => from === 0)
    .flatMap(({ to, probability }) =>
      words.filter(({ from }) => from === to).map((each) => ({ ...each, from: 0, probability })),
    );
  // Of so many words, one always fits a little better, above all in noise. So they have to win by far, and
  // by more the longer the sound is.
  const winsAgainst = (likelihood: number) => {
    const probability = likelihood ** (0.5 + sound.length / sampleRate);
    const rivals = everydayWords.map((word) => ({ from: 0, to: states - 1, word, probability }));
    return recogniser
      .find(sound, { states, words: [...words, ...first, ...rivals], skips })
      .some((found) => words.some(({ word }) => word === found.word));
  };
  return winsAgainst(2e-7) ? 1 : winsAgainst(1e-9) ? 0.5 : 0;
}
