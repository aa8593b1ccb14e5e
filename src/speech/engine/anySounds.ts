import { usualPhones } from './formulas';
import type { Graph } from './graph';
import type { Recogniser } from './recogniser';

const sounds = Object.keys(usualPhones);
/** The invented word for a sound in the recogniser's dictionary. */
const nameOf = (sound: string) => `~${sound}`;
export const isSound = (word: string) => word.startsWith('~');

/** The sounds of English, each as a word that the recogniser knows. */
export function soundWords(recogniser: Recogniser): string[] {
  const unknown = sounds.filter((sound) => !recogniser.pronunciation(nameOf(sound)));
  recogniser.addWords(unknown.map((sound) => [nameOf(sound), sound]));
  return sounds.map(nameOf);
}

/** The sounds in any order and number: what they explain best is what was said. */
export const anySounds = (recogniser: Recogniser): Graph => ({
  states: 2,
  words: soundWords(recogniser).map((word) => ({ from: 0, to: 0, word, probability: 0.3 })),
  skips: [{ from: 0, to: 1, probability: 1 }],
});
