import { measureSpeech, measureWords, wordLevel } from './formulas';
import { answerGraph } from './graph';
import { pairWords } from './pairWords';
import type { Recogniser } from './recogniser';
import { asScores, type Scores, sortHeard } from './scoreReading';
import { SpokenText } from './spokenText';

export interface Answers {
  text: string[];
  keywords?: string[];
  unKeywords?: string[];
}

/**
 * A free answer, which is as good as what it shares with the nearest of several right ones. Words
 * that are in none of them can't be heard.
 */
export function scoreAnswer(
  recogniser: Recogniser,
  samples: Float32Array,
  { text, keywords = [], unKeywords = [] }: Answers,
): Scores {
  const references = text.map((each) => new SpokenText(each, recogniser));
  const sentences = references.flatMap((reference) => reference.spokenSentences());
  const graph = answerGraph([...new Map(sentences.map((each) => [each.join(' '), each])).values()]);
  const { words, silences } = sortHeard(recogniser.hear(samples, graph));
  const found = words.filter((word) => wordLevel(word) > -2);
  const said = found.map(({ word }) => word);
}
