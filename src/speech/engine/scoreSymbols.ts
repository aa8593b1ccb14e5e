import { sampleRate } from '@/platform/recorder/wav';
import { MapSymbol } from '../MapSymbol';
import { soundScore } from './formulas';
import { type Graph, strictGraph } from './graph';
import { asScores, type Scores } from './Reading';
import type { Recogniser } from './recogniser';
import { codeSymbols, isVowel, readSymbols, type TextSymbol } from './symbols';
import { findSpeech } from './voiceActivity';

/**
 * Phonetic symbols, each spoken for itself. Nothing around them tells how they should sound, so the
 * recording is also heard as whatever fits best: the score falls with how much better that is.
 */
export function scoreSymbols(recogniser: Recogniser, samples: Float32Array, text: string): Scores {
  const symbols = readSymbols(text, (word) => recogniser.pronunciation(word));
  const names = symbols.map((symbol) => soundName(symbol, recogniser));
  const { start, end } = findSpeech(samples) ?? { start: 0, end: 0 };
  const from = Math.max(0, start - margin);
  const spoken = samples.subarray(from * sampleRate, (end + margin) * sampleRate);
  const hear = (graph: Graph) => (end ? recogniser.hear(spoken, graph) : []);
  const best = hear(anything(names.length, recogniser));
  const total = soundScore(hear(strictGraph(names)), best, end - start);
  return {
    refText: [text],
    ...asScores({ total, pronunciation: total, fluency: total, integrity: total && 100 }),
    symbols: symbols.flatMap((symbol) => codeSymbols(symbol, total)),
  };
}

/** Silence around the speech, in seconds; with more of it a single sound is lost. */
const margin = 0.15;

/** So many sounds of any kind. */
function anything(count: number, recogniser: Recogniser): Graph {
  const single = [...MapSymbol.symbolMap].filter(([, codes]) => !codes.includes(' '));
  const symbols = readSymbols(single.map(([symbol]) => symbol).join(' '), () => undefined);
  const names = new Set(symbols.map((symbol) => soundName(symbol, recogniser)));
  return {
    states: count + 1,
    words: Array.from({ length: count }, (_, from) =>
      [...names].map((word) => ({ from, to: from + 1, word })),
    ).flat(),
    skips: [],
  };
}

/** The invented word that stands for a symbol in the recogniser's dictionary. */
function soundName({ pronunciations }: TextSymbol, recogniser: Recogniser): string {
  const name = `/${pronunciations.join('/').replaceAll(' ', '-')}/`;
  if (recogniser.pronunciation(name)) return name;
  // A consonant is hardly spoken without a short vowel after it. The acoustic model takes anything at
  // all for a DH that stands alone.
  const ways = pronunciations.flatMap((phones) => {
    if (isVowel(phones.slice(phones.lastIndexOf(' ') + 1))) return phones;
    return phones === 'DH' ? 'DH AH' : [`${phones} AH`, phones];
  });
  recogniser.addWords(ways.map((phones, at) => [at ? `${name}(${at + 1})` : name, phones]));
  return name;
}
