import type { EvaluateResult } from '../EvaluateResult';
import type { Heard, Phone } from './recogniser';

/**
 * How well a text was spoken, each measure from 0 to 100. The constants of this file were fitted on
 * 834 sentences read by pupils, so that the scores follow those of five experts.
 */
export interface Measures {
  total: number;
  pronunciation: number;
  fluency: number;
  /** The share of the text that was said. */
  integrity: number;
}

export type Scores = Partial<EvaluateResult>;

export const asScores = ({ total, pronunciation, fluency, integrity }: Measures): Scores => ({
  score: Math.round(total),
  pronunciation: Math.round(pronunciation),
  fluency: Math.round(fluency),
  integrity: Math.round(integrity),
});

/** How a word of the text was spoken. */
export interface SpokenWord {
  score: number;
  phones: { name: string; score: number }[];
  /** Where it was heard; none when it wasn't said. */
  heard?: Heard;
}

/** `heard` has an entry for every word of the text; none where the speaker skipped it. */
export function measureWords(heard: readonly (Heard | undefined)[]): SpokenWord[] {
  const level = textLevel(heard);
  return heard.map((each) => {
    if (!each) return { score: 0, phones: [] };
    const word = wordLevel(each);
    const evidence = word + 0.75 * level;
    const present = evidence > -2;
    return {
      heard: present ? each : undefined,
      score: present ? evidenceScore(evidence) : 0,
      phones: each.phones.map((phone) => ({
        name: phone.name,
        score: clamp((100 * (0.4 * phoneLevel(phone) + 0.2 * word + 0.8 * level + 3)) / 3),
      })),
    };
  });
}

/**
 * `silences` are the pauses of the recording; `integrity` is the share of the text that was said. A
 * breath between two sentences is no hesitation.
 */
export function measureSpeech(
  sentences: readonly (readonly SpokenWord[])[],
  silences: readonly Heard[],
  integrity = 100 * presentShare(sentences.flat()),
): Measures {
  const stretches = sentences.map((words) => words.flatMap(({ heard }) => heard ?? []));
  const said = stretches.flat();
  if (!said.length || !integrity) return nothingSaid;

  const seconds = sum(
    stretches.map((words) => {
      const end = words.at(-1);
      return end ? end.start + end.length - Number(words[0]?.start) : 0;
    }),
  );
  const phones = said.flatMap((word) => word.phones);
  const level = mean(phones.map(phoneLevel));
  const rate = Math.min(14, phones.length / seconds);
  const pauses = silences
    .filter(({ start }) =>
      stretches.some(
        (words) => start > Number(words[0]?.start) && start < Number(words.at(-1)?.start),
      ),
    )
    .map(({ length }) => length);
  const pausing = sum(pauses.filter((length) => length > 0.2)) / seconds;
  const breaks = pauses.filter((length) => length > 0.3).length / said.length;

  const words = sentences.flat();
  const isWord = words.length === 1 && !said[0]?.words;
  const limit = isWord ? limitOf(words.flatMap(({ phones }) => phones)) : 100;
  const pronunciation = Math.min(
    limit,
    clamp(77.7 + 14.5 * level + 0.9 * rate - 29 * pausing - 4.2 * breaks),
  );
  const flow = clamp(70.5 + 11.3 * level + 1.7 * rate - 34 * pausing - 8.6 * breaks);
  return {
    total: (Math.min(limit, 0.6 * pronunciation + 0.4 * flow) * integrity) / 100,
    pronunciation,
    fluency: flow * Math.min(1, integrity / 60),
    integrity,
  };
}

/** From 0 to 1. */
export const presentShare = (words: readonly SpokenWord[]) =>
  words.filter(({ heard }) => heard).length / Math.max(1, words.length);

const nothingSaid: Measures = { total: 0, pronunciation: 0, fluency: 0, integrity: 0 };

/** A word that is spoken alone isn't right while one of its sounds is wrong: it gets 70 points at most. */
const limitOf = (phones: SpokenWord['phones']) =>
  70 + 30 * ramp(Math.min(...phones.map(({ score }) => score)), 60, 70);

/**
 * A word that is spoken alone, after it was compared with others: whatever the evidence for each sound,
 * those are wrong that were `mixedUp`, and no others.
 */
export function judged(word: SpokenWord, mixedUp: number[]): SpokenWord {
  const phones = word.phones.map(({ name, score }, at) => ({
    name,
    score: mixedUp.includes(at) ? score / 2 : Math.max(70, score),
  }));
  return { ...word, phones, score: Math.min(word.score, limitOf(phones)) };
}

/**
 * From 0 to 1: whether a word that is spoken alone was said at all. Another word is found, too, if need
 * be in a part of the speech, but far behind the sounds that explain it `best`. A "th" or "k" at its
 * ends is too quiet to count among the seconds of speech.
 */
export const wordTruth = (heard: readonly Heard[], best: readonly Heard[], seconds: number) =>
  ramp(lagOf(heard, best, seconds + 0.25), 40, 20);

const lagOf = (heard: readonly Heard[], best: readonly Heard[], seconds: number) =>
  (evidenceOf(best) - evidenceOf(heard)) / framesIn(seconds);

const evidenceOf = (heard: readonly Heard[]) =>
  sum(heard.flatMap(({ phones }) => phones).map(({ probability }) => evidence(probability)));

const evidenceScore = (evidence: number) => clamp((100 * (evidence + 4.5)) / 4.5);

/** How a sound compares with the same sound of other speakers, in standard deviations. */
function phoneLevel({ name, probability, length }: Phone): number {
  const [usual, spread] = usualPhones[name] ?? [-50, 20];
  const level = evidence(probability) / framesIn(length);
  return Math.min(1, Math.max(worst, (level - usual) / spread));
}

/** In the units that the recogniser counts in: 0 when nothing fits better. */
const evidence = (probability: number) =>
  Math.log(Math.max(probability, 0.0005)) / Math.log(1.0001);
const framesIn = (seconds: number) => Math.max(1, Math.round(100 * seconds));

const worst = -4;

/** A number is wrong as soon as one of its words is. */
const wordLevel = (word: Heard): number =>
  word.words ? Math.min(...word.words.map(wordLevel)) : mean(word.phones.map(phoneLevel));

/** The mean over the whole text, by phones; a skipped word counts as three bad ones. */
function textLevel(heard: readonly (Heard | undefined)[]): number {
  return mean(heard.flatMap((word) => word?.phones.map(phoneLevel) ?? [worst, worst, worst]));
}

/** Rises from 0 at `none` to 1 at `all`. */
export const ramp = (value: number, none: number, all: number) =>
  Math.min(1, Math.max(0, (value - none) / (all - none)));

const sum = (values: number[]) => values.reduce((total, each) => total + each, 0);
const mean = (values: number[]) => (values.length ? sum(values) / values.length : worst);
const clamp = (value: number) => Math.min(100, Math.max(0, value));

/** Mean and spread of the evidence for each sound of English. */
export const usualPhones: Record<string, [mean: number, spread: number]> = {
  AA: [-48, 25],
  AE: [-42, 18],
  AH: [-65, 23],
  AO: [-52, 25],
  AW: [-53, 22],
  AY: [-52, 21],
  B: [-47, 24],
  CH: [-42, 9],
  D: [-59, 19],
  DH: [-58, 22],
  EH: [-50, 22],
  ER: [-63, 25],
  EY: [-39, 14],
  F: [-38, 18],
  G: [-56, 19],
  HH: [-41, 25],
  IH: [-66, 25],
  IY: [-44, 22],
  JH: [-49, 16],
  K: [-49, 18],
  L: [-71, 33],
  M: [-48, 21],
  N: [-49, 21],
  NG: [-48, 21],
  OW: [-46, 16],
  OY: [-64, 23],
  P: [-49, 17],
  R: [-67, 33],
  S: [-41, 20],
  SH: [-28, 16],
  T: [-55, 18],
  TH: [-47, 13],
  UH: [-64, 27],
  UW: [-53, 19],
  V: [-57, 23],
  W: [-52, 23],
  Y: [-44, 26],
  Z: [-51, 19],
  ZH: [-50, 20],
};
