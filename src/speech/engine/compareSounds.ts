import { otherWords } from './otherWords';
import type { Heard, Recogniser } from './recogniser';

/**
 * Which sounds of a single word the student mixed up with others, by their places in it. The evidence
 * for each sound hardly tells "think" from "sink": both fit the recording well enough. So it is heard
 * again, as this word or as one that pupils say instead.
 */
export function compareSounds(recogniser: Recogniser, sound: Float32Array, said: Heard): number[] {
  const word = String(said.word);
  const phones = said.phones.map(({ name }) => name);
  const words = [
    { word },
    ...(otherWords.get(word) ?? []).map((other) => ({ word: other, probability: 0.07 })),
    ...invent(recogniser, phones).map((other) => ({ word: other, probability: 0.00005 })),
  ].map((each) => ({ from: 0, to: 1, ...each }));
  const best = recogniser
    .find(sound, { states: 2, words, skips: [] })
    .find(({ word }) => word)?.word;
  if (!best || best === word) return [];
  return differences(phones, recogniser.pronunciation(best)?.split(' ') ?? []);
}

/** The word with one other sound; mostly that is none. */
function invent(recogniser: Recogniser, phones: string[]): string[] {
  const others = phones.flatMap((phone, at) =>
    (easilyMixedUp[phone]?.split(' ') ?? []).map((other) => phones.with(at, other)),
  );
  return others.map((sounds) => {
    const word = `/${sounds.join('/')}/`;
    if (!recogniser.pronunciation(word)) recogniser.addWords([[word, sounds.join(' ')]]);
    return word;
  });
}

/** The places at which one list differs from another, between what is the same in both. */
function differences(one: string[], other: string[]): number[] {
  const longer = other.length - one.length;
  const start = one.findIndex((each, at) => each !== other[at]);
  const end = one.findLastIndex((each, at) => each !== other[at + longer]);
  return one.flatMap((_, at) => (at === start || (at > start && at <= end) ? at : []));
}

/** What pupils who grew up with Chinese say for each sound. */
const easilyMixedUp: Record<string, string> = {
  AA: 'AH AO ER',
  AE: 'EH AY',
  AH: 'AA AE AO',
  AO: 'AA OW ER',
  AW: 'AO AA OW',
  AY: 'AE EY',
  B: 'P',
  CH: 'SH JH',
  D: 'T',
  DH: 'D Z L',
  EH: 'AE EY IH IY',
  ER: 'AO AA AH',
  EY: 'EH AY IY',
  F: 'V HH',
  G: 'K',
  HH: 'F',
  IH: 'IY EH',
  IY: 'IH EH',
  JH: 'CH Y',
  L: 'N R W',
  M: 'N',
  N: 'L NG',
  NG: 'N',
  OW: 'AO AA',
  OY: 'AY AO',
  R: 'L W',
  S: 'Z TH SH',
  SH: 'S',
  TH: 'S F',
  UH: 'UW AO',
  UW: 'UH AO',
  V: 'W F',
  W: 'V',
  Y: 'JH',
  Z: 'S',
  ZH: 'Z JH',
};
