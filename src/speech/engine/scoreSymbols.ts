import { asScores, type Scores } from './formulas';
import { closeUp } from './listen';
import type { Recogniser } from './recogniser';
import { difference, joined, readShape, type SoundShape, soundShape } from './soundShape';
import soundShapes from './soundShapes.json';
import { codeSymbols, readSymbols, type TextSymbol } from './symbols';
import { findSpeech } from './voiceActivity';

/**
 * Phonetic symbols, each spoken for itself. The recogniser knows sounds only as parts of words. So the
 * recording is compared with how all sounds of English look alone: the score falls with how much nearer
 * it comes to another one.
 */
export function scoreSymbols(recogniser: Recogniser, samples: Float32Array, text: string): Scores {
  const symbols = readSymbols(text, (word) => recogniser.pronunciation(word));
  const sound = findSound(samples);
  const total = sound ? likeness(closeUp(samples, sound, 0.3), symbols) : 0;
  return {
    refText: [text],
    ...asScores({ total, pronunciation: total, fluency: total, integrity: total && 100 }),
    symbols: symbols.flatMap((symbol) => codeSymbols(symbol, total)),
  };
}

/** A "k" that is spoken alone is over in a moment. */
export const findSound = (samples: Float32Array) => findSpeech(samples, 0.04);

function likeness(samples: Float32Array, symbols: TextSymbol[]): number {
  const said = soundShape(samples);
  const nearest = (shapes: SoundShape[]) =>
    Math.min(...shapes.map((shape) => difference(said, shape)));
  const sounds = symbols.flatMap(soundsOf);
  if (!sounds.length) return 0;
  const wanted = voices.map((voice) => joined(sounds.map((sound) => voice.get(sound) ?? [])));
  const others = voices.flatMap((voice) => [...voice.values()]);
  return 100 * Math.exp(-Math.max(0, nearest(wanted) - nearest(others)) / 0.4);
}

/** A symbol for several sounds may have no shape of its own. */
const soundsOf = ({ codes, pronunciations }: TextSymbol) =>
  codes.length === 1 && codes.every((code) => code in soundShapes)
    ? codes
    : (pronunciations[0]?.toLowerCase().split(' ') ?? []);

/** The shapes of all sounds, as three voices speak them. */
const voices = [0, 1, 2].map(
  (voice) =>
    new Map(
      Object.entries(soundShapes).map(([sound, shapes]) => [sound, readShape(shapes[voice] ?? '')]),
    ),
);
