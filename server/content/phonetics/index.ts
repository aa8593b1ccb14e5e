/**
 * The 48 sounds of English as the course books count them: how each is made, with words and
 * sentences to practise it. `npm run phonetics` makes their videos and speaks their examples.
 */
import { consonants } from './consonants.ts';
import { vowels } from './vowels.ts';

export interface SoundGroup {
  name: string;
  sounds: PhoneticSound[];
}

export interface PhoneticSound {
  symbol: string;
  /** The speech engine's code for the sound, which also names its files. */
  code: string;
  isVoiced: boolean;
  /** What to do, in a few words: the video shows it. */
  cue: string;
  lips: string;
  tongue: string;
  breath: string;
  /** What Chinese speakers easily get wrong, and how to avoid it. */
  mistake: string;
  /** The first is in the video. Brackets are around the letters that make the sound. */
  words: [letters: string, phonetic: string, wordClass: string, chinese: string][];
  sentences: [english: string, chinese: string][];
  /** This sound alone tells these two words apart. The first has it. */
  pair: [PairWord, PairWord];
}

type PairWord = [word: string, phonetic: string, chinese: string];

export { consonants, vowels };

export const sounds = [...vowels, ...consonants].flatMap((group) => group.sounds);

export const isVowel = (symbol: string) =>
  vowels.some((group) => group.sounds.some((sound) => sound.symbol === symbol));

/** The whole explanation, a line for each part of it. */
export const ruleOf = ({ lips, tongue, breath, mistake }: PhoneticSound) =>
  spelled([`嘴唇：${lips}`, `舌头：${tongue}`, `气流：${breath}`, `小心：${mistake}`].join('\n'));

/** Books print the sign for a long vowel as two small triangles. */
export const spelled = (text: string) => text.replaceAll(':', 'ː');

export const withoutBrackets = (letters: string) => letters.replace(/[[\]]/g, '');

const symbols = sounds.map((sound) => sound.symbol).sort((one, other) => other.length - one.length);

/** The sounds of a word. Books write i and u for a weak ɪ and ʊ. */
export const symbolsOf = (phonetic: string): string[] =>
  phonetic
    .replace(/i(?!:)/g, 'ɪ')
    .replace(/u(?!:)/g, 'ʊ')
    .match(new RegExp(symbols.join('|'), 'g')) ?? [];
