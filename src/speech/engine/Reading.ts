import type { EvaluateResult } from '../EvaluateResult';
import { anySounds } from './anySounds';
import { compareSounds } from './compareSounds';
import {
  judged,
  type Measures,
  measureSpeech,
  measureWords,
  presentShare,
  ramp,
  type SpokenWord,
  wordTruth,
} from './formulas';
import { strictGraph } from './graph';
import { listen } from './listen';
import { pairWords } from './pairWords';
import { ReadAlong } from './ReadAlong';
import type { Heard, Recogniser } from './recogniser';
import { SpokenText } from './spokenText';
import { explainedShare, findSpeech } from './voiceActivity';

export type Scores = Partial<EvaluateResult>;

/** A word, a sentence or a paragraph that is read aloud. */
export class Reading {
  private readonly reference: SpokenText;
  private readonly lines: string[][];
  private readonly readAlong: ReadAlong;

  constructor(
    private readonly recogniser: Recogniser,
    private readonly text: string,
  ) {
    this.reference = new SpokenText(text, recogniser);
    this.lines = this.reference.spokenSentences.flatMap(asLines);
    this.readAlong = new ReadAlong(recogniser, this.lines);
  }

  /** Takes what there is so far of a running recording. */
  hear(soFar: Float32Array): void {
    if (!this.isWord) this.readAlong.hear(soFar, false);
  }

  private get isWord(): boolean {
    return this.reference.parts.length === 1;
  }

  score(samples: Float32Array): Scores {
    const { reference, recogniser } = this;
    const heard = this.isWord
      ? [listen(recogniser, samples, strictGraph(reference.parts))]
      : this.readAlong.hear(samples, true);
    const pairs = this.lines.flatMap((words, at) => pairWords(words, heard[at] ?? []));
    const truth = this.isWord ? this.truthOf(heard.flat(), samples) : 1;
    const said = truth > 0 && heard.flat().find(({ word }) => word);
    const mixedUp = this.isWord && said ? compareSounds(recogniser, samples, said) : undefined;
    const sentences = reference.spokenSentences.map((words) =>
      measureWords(pairs.splice(0, words.length)).map((word) =>
        mixedUp ? judged(lower(word, truth), mixedUp) : lower(word, truth),
      ),
    );
    const spoken = sentences.flat();
    const silences = heard.flat().filter(isSilence);
    const present = presentShare(spoken);
    const explained = explainedShare(spoken, samples);
    // Whoever says something else happens to say many words of a short line, too. But they take up less
    // of the speech than of the text.
    const likeness = ramp(explained, 0.1, 0.4) * ramp(explained / (present || 1), 0.5, 0.62);
    const integrity = 100 * present * likeness * truth;
    return {
      refText: [this.text],
      ...asScores(measureSpeech(sentences, silences, integrity)),
      ...reference.describe(spoken, silences),
    };
  }

  /** Between other words a wrong one is noticed; alone, it has to stand against all others. */
  private truthOf(heard: Heard[], samples: Float32Array): number {
    const speech = findSpeech(samples);
    if (!speech || !heard.length) return 0;
    const best = listen(this.recogniser, samples, anySounds(this.recogniser));
    return wordTruth(heard, best, speech.voiced);
  }
}

const lower = (word: SpokenWord, share: number): SpokenWord => ({
  ...word,
  score: word.score * share,
  phones: word.phones.map((phone) => ({ ...phone, score: phone.score * share })),
});

/** A sentence without an end would be heard only when the student has finished. */
function asLines(sentence: string[]): string[][] {
  const count = Math.ceil(sentence.length / 20);
  const length = Math.ceil(sentence.length / count);
  return Array.from({ length: count }, (_, at) => sentence.slice(at * length, (at + 1) * length));
}

export const isSilence = ({ word }: Heard) => word === undefined;

export const asScores = ({ total, pronunciation, fluency, integrity }: Measures): Scores => ({
  score: Math.round(total),
  pronunciation: Math.round(pronunciation),
  fluency: Math.round(fluency),
  integrity: Math.round(integrity),
});
