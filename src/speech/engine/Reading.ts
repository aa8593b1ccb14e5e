import { sampleRate } from '@/platform/recorder/wav';
import { anySounds } from './anySounds';
import { compareSounds } from './compareSounds';
import {
  asScores,
  judged,
  measureSpeech,
  measureWords,
  presentShare,
  ramp,
  type Scores,
  type SpokenWord,
  wordTruth,
} from './formulas';
import { strictGraph } from './graph';
import { closeUp, listen } from './listen';
import { countSaid, pairWords } from './pairWords';
import { ReadAlong } from './ReadAlong';
import { type Heard, isSilence, type Recogniser } from './recogniser';
import { SpokenText } from './spokenText';
import { explainedShare, findSpeech } from './voiceActivity';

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
    const [word = '', ...more] = this.reference.parts;
    return !more.length && !/\d/.test(word);
  }

  score(samples: Float32Array): Scores {
    const whole = this.scoreTake(samples);
    if (!this.isWord) return whole;
    // Many a student says a word several times: then it is as good as the worst of them.
    const [worst = whole] = utterances(samples)
      .map((each) => this.scoreTake(each))
      .toSorted((one, other) => Number(one.score) - Number(other.score));
    return Number(worst.score) > Number(whole.score) ? worst : whole;
  }

  private scoreTake(samples: Float32Array): Scores {
    const { reference, lines } = this;
    const readings = this.isWord
      ? [[listen(this.recogniser, samples, strictGraph(reference.parts))]]
      : this.readAlong.hear(samples, true);
    const fullest = lines.map((line, at) => fullestOf(line, readings[at] ?? []));
    const heard = fullest.flat();
    const pairs = lines.flatMap((line, at) => pairWords(line, fullest[at] ?? []));
    // Whoever reads a line again says nothing wrong.
    const again = measureWords(
      readings.flat(2).filter((each) => !isSilence(each) && !pairs.includes(each)),
    );
    const { truth, mixedUp } = this.isWord ? this.compare(heard, samples) : { truth: 1 };
    const sentences = reference.spokenSentences.map((words) =>
      measureWords(pairs.splice(0, words.length)).map((word) =>
        mixedUp ? judged(lower(word, truth), mixedUp) : lower(word, truth),
      ),
    );
    const spoken = sentences.flat();
    const silences = heard.filter(isSilence);
    const present = presentShare(spoken);
    const explained = explainedShare([...spoken, ...again], samples);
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

  /**
   * Between other words a wrong one is noticed; alone, it has to stand against all others. Gives whether
   * it was said, from 0 to 1, and which of its sounds were others.
   */
  private compare(heard: Heard[], samples: Float32Array): { truth: number; mixedUp?: number[] } {
    const { recogniser } = this;
    const speech = findSpeech(samples);
    const said = heard.find(({ word }) => word);
    if (!speech || !said) return { truth: 0 };
    const best = listen(recogniser, samples, anySounds(recogniser));
    const truth = wordTruth(heard, best, speech.voiced);
    if (!truth) return { truth };
    return { truth, mixedUp: compareSounds(recogniser, closeUp(samples, speech, 0.28), said) };
  }
}

const lower = (word: SpokenWord, share: number): SpokenWord => ({
  ...word,
  score: word.score * share,
  phones: word.phones.map((phone) => ({ ...phone, score: phone.score * share })),
});

/** Whoever stumbles in a line may go on from there: then only all readings together have it whole. */
function fullestOf(line: string[], readings: Heard[][]): Heard[] {
  const all = readings.flat().toSorted((one, other) => one.start - other.start);
  const count = (heard: Heard[]) => countSaid(line, heard);
  return [...readings, all].reduce((one, other) => (count(other) > count(one) ? other : one));
}

/** What lies between long pauses; nothing where there are none. */
function utterances(samples: Float32Array): Float32Array[] {
  const { runs = [] } = findSpeech(samples) ?? {};
  const pauses = runs.slice(1).flatMap(({ start }, at) => {
    const { end = start } = runs[at] ?? {};
    return start - end > 0.4 ? ((start + end) / 2) * sampleRate : [];
  });
  return pauses.length ? [0, ...pauses].map((from, at) => samples.subarray(from, pauses[at])) : [];
}

/** A sentence without an end would be heard only when the student has finished. */
function asLines(sentence: string[]): string[][] {
  const count = Math.ceil(sentence.length / 20);
  const length = Math.ceil(sentence.length / count);
  return Array.from({ length: count }, (_, at) => sentence.slice(at * length, (at + 1) * length));
}
