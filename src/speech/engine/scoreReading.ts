/*
 * Scores a recording against the text that was to be read. The text's parts become a graph to
 * listen with, and what was heard is paired with those parts and measured. Stretches without a
 * word go in separately, as silences.
 */
import type { EvaluateResult } from '../EvaluateResult';
import { type Measures, measureSpeech, measureWords, presentShare, ramp } from './formulas';
import { readingGraph, strictGraph } from './graph';
import { listen } from './listen';
import { pairWords } from './pairWords';
import type { Heard, Recogniser } from './recogniser';
import { SpokenText } from './spokenText';
import { explainedShare } from './voiceActivity';

export type Scores = Partial<EvaluateResult>;

/** A word, a sentence or a paragraph that was read aloud. */
export function scoreReading(recogniser: Recogniser, samples: Float32Array, text: string): Scores {
  const reference = new SpokenText(text, recogniser);
  const { parts } = reference;
  const graph = parts.length === 1 ? strictGraph(parts) : readingGraph(parts);
  const heard = listen(recogniser, samples, graph);
  // One entry for each part, in order, undefined where nothing was heard for it. Silences have no
  // word, so they pair with none.
  const spoken = measureWords(pairWords(parts, heard));
  const silences = heard.filter(isSilence);
  // A product: if either share comes to 0, so does the integrity.
  const integrity = 100 * presentShare(spoken) * ramp(explainedShare(spoken, samples), 0.1, 0.4);
  return {
    refText: [text],
    ...asScores(measureSpeech(spoken, silences, integrity)),
    ...reference.describe(spoken, silences),
  };
}

export const isSilence = ({ word }: Heard) => word === undefined;

export const asScores = ({ total, pronunciation, fluency, integrity }: Measures): Scores => ({
  score: Math.round(total),
  pronunciation: Math.round(pronunciation),
  fluency: Math.round(fluency),
  integrity: Math.round(integrity),
});
