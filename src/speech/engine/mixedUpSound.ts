import { soundShare } from './formulas';
import { listen } from './listen';
import type { Heard, Recogniser } from './recogniser';

/**
 * The sound of a single word in whose place the student said another one, and the share of its score
 * that is left. The score alone hardly tells "think" from "sink": both sounds fit the recording well
 * enough. So it is heard again, as this word or any that has one other sound.
 */
export function mixedUpSound(recogniser: Recogniser, samples: Float32Array, said: Heard) {
  const phones = said.phones.map(({ name }) => name);
  const others = phones.flatMap((phone, at) =>
    (easilyMixedUp[phone]?.split(' ') ?? []).map((other) => {
      const sounds = phones.with(at, other);
      return { at, word: `/${sounds.join('/')}/`, sounds: sounds.join(' ') };
    }),
  );
  const unknown = others.filter(({ word }) => !recogniser.pronunciation(word));
  recogniser.addWords(unknown.map(({ word, sounds }) => [word, sounds]));
  const words = [String(said.word), ...others.map(({ word }) => word)];
  const best = listen(recogniser, samples, {
    states: 2,
    words: words.map((word) => ({ from: 0, to: 1, word })),
    skips: [],
  }).find(({ word }) => word);
  const other = others.find(({ word }) => word === best?.word);
  return best && other && { at: other.at, share: soundShare(said, best) };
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
