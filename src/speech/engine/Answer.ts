import { isSound, soundWords } from './anySounds';
import { clearness } from './clearness';
import {
  asScores,
  measureSpeech,
  measureWords,
  ramp,
  type Scores,
  type SpokenWord,
} from './formulas';
import { answerGraph, doubtGraph, type Graph, openGraph } from './graph';
import { closeUp, listen, listenInPieces, longest, type Pieces, slower } from './listen';
import { countSaid, pairWords } from './pairWords';
import { type Heard, isSilence, type Recogniser } from './recogniser';
import { rivalsOf } from './rivals';
import { SpokenText } from './spokenText';
import type { EvaluateTask } from './task';
import { explainedShare } from './voiceActivity';

/**
 * An answer in the pupil's own order, which is worth what it shares with the nearest of several
 * right ones. Only words of the right answers and the keywords can be heard.
 */
export class Answer {
  private readonly references: SpokenText[];
  private readonly wanted: string[][];
  private readonly unwanted: string[][];
  private readonly graph: Graph;
  private readonly pieces: Pieces = new Map();

  constructor(
    private readonly recogniser: Recogniser,
    { text, keywords = [], unKeywords = [] }: Omit<EvaluateTask, 'recordType'>,
  ) {
    const phrases = (words: string[]) =>
      words.map((word) => new SpokenText(word, recogniser).parts);
    this.references = text.map((each) => new SpokenText(each, recogniser));
    this.wanted = phrases(keywords);
    this.unwanted = phrases(unKeywords);
    const sentences = this.references.flatMap((reference) => reference.spokenSentences);
    this.graph = answerGraph(withoutRepeats([...sentences, ...this.wanted, ...this.unwanted]));
  }

  /** Takes what there is so far of a running recording. */
  hear(soFar: Float32Array): void {
    this.hearPieces(soFar, false);
  }

  score(samples: Float32Array): Scores {
    const heard = this.hearPieces(samples, true);
    const silences = heard.filter(isSilence);
    const found = heard.filter((each) => !isSilence(each));
    const spoken = measureWords(found).filter(
      ({ heard }) => heard && !this.isMistaken(heard, samples),
    );
    const words = spoken.flatMap(({ heard }) => heard?.words ?? heard ?? []);
    const shareOf = (sentence: string[]) => coverage(this.inWords(sentence, words), words);
    const covered = (reference: SpokenText) =>
      mean(reference.spokenSentences.map((sentence) => told(shareOf(sentence))));
    const nearest = this.references.toSorted((one, other) => covered(other) - covered(one))[0];
    if (!nearest) return {};

    const count = (phrases: string[][]) => phrases.filter((phrase) => shareOf(phrase) === 1).length;
    const textShare = covered(nearest) * ramp(explainedShare(spoken, samples), 0.4, 0.75);
    const keywordShare = this.wanted.length
      ? (count(this.wanted) - count(this.unwanted)) / this.wanted.length
      : textShare;
    // A right answer that is said in full needs no keyword: it may have none.
    const isWhole =
      !count(this.unwanted) && nearest.spokenSentences.every((each) => shareOf(each) === 1);
    // "It costs nine yuan" is mostly right for "five", and still a wrong answer.
    const share = Math.max(keywordShare, isWhole ? textShare : (keywordShare + textShare) / 2);
    const known = share * this.truthOf(found, samples);
    const integrity = known > 0 ? 100 * known * clearness(this.recogniser, samples, this.graph) : 0;
    return {
      refText: [nearest.text],
      ...asScores(measureSpeech([spoken], silences, integrity)),
      ...nearest.describe(assign(nearest.spokenSentences, spoken), silences),
    };
  }

  /**
   * Where only right words can be heard, "nine" becomes "five". So a keyword is heard again where it was
   * found, beside everyday words.
   */
  private isMistaken({ word = '', start, length }: Heard, samples: Float32Array): boolean {
    const isKeyword = this.wanted.flat().includes(word);
    const rivals = isKeyword ? rivalsOf(word, this.recogniser) : [];
    if (!rivals.length) return false;
    const graph = doubtGraph(word, rivals, soundWords(this.recogniser));
    const sound = slower(closeUp(samples, { start, end: start + length }, 0.05));
    return this.recogniser.hear(sound, graph).some((again) => rivals.includes(again.word ?? ''));
  }

  /**
   * From 0 to 1: where only right words can be heard, whatever is said sounds like some of them. So they
   * have to be heard again where it may be anything, also those that hardly fit: a wrong answer is full of
   * them. Nobody speaks long without saying more of the right ones.
   */
  private truthOf(heard: Heard[], samples: Float32Array): number {
    if (!heard.length || samples.length > longest) return 1;
    const graph = openGraph(this.graph, soundWords(this.recogniser));
    const again = listen(this.recogniser, samples, graph, 0.28).filter(
      ({ word }) => word && !isSound(word),
    );
    return ramp(lengthOf(again) / lengthOf(heard), 0.2, 0.4);
  }

  /** "8:15" in the way it was said, if it was: a part of another number is no number. */
  private inWords(sentence: string[], said: Heard[]): string[] {
    return sentence.flatMap((word) => {
      const ways = this.recogniser.waysToSay(word);
      return ways.find((way) => coverage(way, said) === 1) ?? word;
    });
  }

  private hearPieces(samples: Float32Array, isOver: boolean): Heard[] {
    return listenInPieces(this.recogniser, samples, this.graph, this.pieces, isOver);
  }
}

/** The share of a sentence that was said, from 0 to 1. */
const coverage = (sentence: string[], said: { word?: string }[]) =>
  countSaid(sentence, said) / Math.max(1, sentence.length);

/** Little words like "the" cover a fifth of any sentence, and a few words are always misheard. */
const told = (covered: number) => ramp(covered, 0.2, 0.9);

/** Gives each word that was said to one sentence; those that were told best choose first. */
function assign(sentences: string[][], spoken: SpokenWord[]): SpokenWord[] {
  const said = spoken.map((each) => ({ word: each.heard?.word, spoken: each }));
  const assigned = new Map<string[], SpokenWord[]>();
  let free = said;
  for (const sentence of sentences.toSorted((a, b) => coverage(b, said) - coverage(a, said))) {
    const partners = pairWords(sentence, free);
    free = free.filter((each) => !partners.includes(each));
    assigned.set(
      sentence,
      partners.map((partner) => partner?.spoken ?? { score: 0, phones: [] }),
    );
  }
  return sentences.flatMap((sentence) => assigned.get(sentence) ?? []);
}

function withoutRepeats(sentences: string[][]): string[][] {
  return [...new Map(sentences.map((words) => [words.join(' '), words])).values()].filter(
    (words) => words.length,
  );
}

const lengthOf = (words: Heard[]) => words.reduce((sum, { length }) => sum + length, 0);

const mean = (values: number[]) =>
  values.reduce((sum, each) => sum + each, 0) / Math.max(1, values.length);
