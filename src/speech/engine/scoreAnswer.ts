import { measureSpeech, measureWords, type SpokenWord } from './formulas';
import { answerGraph } from './graph';
import { pairWords } from './pairWords';
import type { Recogniser } from './recogniser';
import { asScores, type Scores, sortHeard } from './scoreReading';
import { SpokenText } from './spokenText';
import { findSpeech, type Speech } from './voiceActivity';

export interface Answers {
  text: string[];
  keywords?: string[];
  unKeywords?: string[];
}

/**
 * An answer in the pupil's own order, which is worth what it shares with the nearest of several
 * right ones. Only words of the right answers and the keywords can be heard.
 */
export function scoreAnswer(
  recogniser: Recogniser,
  samples: Float32Array,
  { text, keywords = [], unKeywords = [] }: Answers,
): Scores {
  const references = text.map((each) => new SpokenText(each, recogniser));
  const phrases = (words: string[]) => words.map((word) => new SpokenText(word, recogniser).parts);
  const [wanted, unwanted] = [phrases(keywords), phrases(unKeywords)];
  const sentences = [
    ...references.flatMap((reference) => reference.spokenSentences),
    ...wanted,
    ...unwanted,
  ];
  const graph = answerGraph(withoutRepeats(sentences));
  const { words, silences } = sortHeard(recogniser.hear(samples, graph));
  const spoken = measureWords(words).filter(({ heard }) => heard);
  const said = spoken.map(({ heard }) => heard?.word ?? '');

  const covered = (reference: SpokenText) =>
    mean(reference.spokenSentences.map((sentence) => told(coverage(sentence, said))));
  const nearest = references.toSorted((one, other) => covered(other) - covered(one))[0];
  if (!nearest) return {};

  const count = (phrases: string[][]) =>
    phrases.filter((phrase) => coverage(phrase, said) === 1).length;
  const keywordShare = wanted.length ? (count(wanted) - count(unwanted)) / wanted.length : 0;
  const integrity =
    100 * Math.max(covered(nearest), keywordShare) * understood(spoken, findSpeech(samples));
  return {
    refText: [nearest.text],
    ...asScores(measureSpeech(spoken, silences, integrity)),
    ...nearest.describe(assign(nearest.spokenSentences, said, spoken), silences),
  };
}

/** The share of a sentence that was said, from 0 to 1. */
function coverage(sentence: string[], said: string[]): number {
  if (!sentence.length) return 0;
  return pairWords(sentence, said).filter((at) => at !== undefined).length / sentence.length;
}

/** Little words like "the" cover a fifth of any sentence, and a few words are always misheard. */
const told = (covered: number) => ramp(covered, 0.2, 0.9);

/**
 * Whoever says something else still happens to say "he" and "is"; but then most of the speech isn't
 * explained by the words that were found.
 */
function understood(spoken: SpokenWord[], speech: Speech | undefined): number {
  const explained = spoken.reduce((sum, { heard }) => sum + (heard?.length ?? 0), 0);
  return speech ? ramp(explained / speech.voiced, 0.3, 0.7) : 0;
}

const ramp = (value: number, none: number, all: number) =>
  Math.min(1, Math.max(0, (value - none) / (all - none)));

/** Gives each word that was said to one sentence; those that were told best choose first. */
function assign(sentences: string[][], said: string[], spoken: SpokenWord[]): SpokenWord[] {
  const free = said.map((word, at) => ({ word, at }));
  const assigned = new Map<string[], SpokenWord[]>();
  const byCoverage = sentences.toSorted((a, b) => coverage(b, said) - coverage(a, said));
  for (const sentence of byCoverage) {
    const partners = pairWords(
      sentence,
      free.map(({ word }) => word),
    ).map((at) => (at === undefined ? undefined : free[at]));
    assigned.set(
      sentence,
      partners.map((partner) => (partner && spoken[partner.at]) ?? { score: 0, phones: [] }),
    );
    for (const partner of partners) if (partner) free.splice(free.indexOf(partner), 1);
  }
  return sentences.flatMap((sentence) => assigned.get(sentence) ?? []);
}

function withoutRepeats(sentences: string[][]): string[][] {
  return [...new Map(sentences.map((words) => [words.join(' '), words])).values()].filter(
    (words) => words.length,
  );
}

const mean = (values: number[]) =>
  values.reduce((sum, each) => sum + each, 0) / Math.max(1, values.length);
