import type { EvaluateResult } from '../EvaluateResult';
import { type Measures, measureSpeech, measureWords } from './formulas';
import { readingGraph, strictGraph } from './graph';
import { pairWords } from './pairWords';
import type { Heard, Recogniser } from './recogniser';
import { SpokenText } from './spokenText';

export type Scores = Partial<EvaluateResult>;

/** A word, a sentence or a paragraph that was read aloud. */
export function scoreReading(recogniser: Recogniser, samples: Float32Array, text: string): Scores {
  const reference = new SpokenText(text, recogniser);
  const { parts } = reference;
  const graph = parts.length === 1 ? strictGraph(parts) : readingGraph(parts);
  const { words, silences } = sortHeard(recogniser.hear(samples, graph));
  const partners = pairWords(
    parts,
    words.map(({ word }) => word),
  );
  const spoken = measureWords(partners.map((at) => (at === undefined ? undefined : words[at])));
  return {
    refText: [text],
    ...asScores(measureSpeech(spoken, silences)),
    ...reference.describe(spoken, silences),
  };
}

export function sortHeard(heard: Heard[]) {
  return {
    words: heard.filter((each): each is Heard & { word: string } => each.word !== undefined),
    silences: heard.filter((each) => each.word === undefined),
  };
}

export const asScores = ({ total, pronunciation, fluency, integrity }: Measures): Scores => ({
  score: Math.round(total),
  pronunciation: Math.round(pronunciation),
  fluency: Math.round(fluency),
  integrity: Math.round(integrity),
});
