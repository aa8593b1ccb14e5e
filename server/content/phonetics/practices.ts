/** The practice of each sound: its film first, then words and sentences to read aloud. */
import { type Exercise, spoken, timeToSpeak } from '../books/exercises.ts';
import { type PlacedPractice, toQuestion } from '../books/index.ts';
import { Film } from '../media.ts';
import {
  consonants,
  type PhoneticSound,
  ruleOf,
  type SoundGroup,
  sounds,
  spelled,
  vowels,
  withoutBrackets,
} from './index.ts';
import lengths from './lengths.json' with { type: 'json' };

/**
 * A practice made from one sound, with a single question whose id and name it shares.
 */
export interface PhoneticPractice extends PlacedPractice {
  /** As the student reads it. */
  symbol: string;
}

/** Sounds follow no textbook, but the app asks for one. */
const book = { id: 90, series: { id: 9, name: '' } };

/**
 * Takes the first id on its own, so that `map` can supply each group and its index. With 901, the
 * third group gets 903.
 */
const toPractices =
  (firstId: number) =>
  ({ name, sounds }: SoundGroup, at: number): PhoneticPractice[] => {
    // The same id and name serve as unit and as section, since a group of sounds has no further
    // level.
    const group = { id: firstId + at, name };
    const section = { ...group, kind: 'practice_phonetics' } as const;
    return sounds.map((sound) => {
      // The whole film, word and sentence training is one question; its id comes from the sound,
      // not from the group.
      const question = toQuestion(training(sound), idOf(sound));
      const { id, name } = question;
      const symbol = `/${spelled(sound.symbol)}/`;
      return { id, name, questions: [question], book, unit: group, section, symbol };
    });
  };

/**
 * Counts through the full list of sounds, vowels first, not within a group: the first sound has
 * 9001, the eleventh 9011. A sound put in between shifts the ids of all after it. The search is by
 * identity, so a copy of a sound would not be found and would yield 9000.
 */
const idOf = (sound: PhoneticSound) => 9001 + sounds.indexOf(sound);

/**
 * Vowel groups count from 901 and consonant groups from 951, which leaves room for 50 vowel groups
 * before ids clash.
 */
export const vowelPractices = vowels.map(toPractices(901));
export const consonantPractices = consonants.map(toPractices(951));
/**
 * The two lists above keep one array for each group; here the groups are dissolved.
 */
export const phoneticPractices = [...vowelPractices, ...consonantPractices].flat();

/** The practice of a sound, by the way the speech engine writes it. */
export const practiceOfSound = (symbol: string) =>
  phoneticPractices.find((practice) => practice.symbol === spelled(symbol));

/**
 * Words and sentences form one row of answers, words first. The file below relies on that order
 * for its ids.
 */
function training(sound: PhoneticSound): Exercise {
  const { symbol, code, words, sentences } = sound;
  const shown = `/${spelled(symbol)}/`;
  const name = `音标 ${shown}`;
  return {
    biz: '2022',
    name,
    answers: spoken([...words, ...sentences]),
    // This `idOf` is the parameter, which hides the function above: it takes the place of an
    // answer. With four words at 0 to 3, the first sentence asks for 4.
    file: (idOf) => ({
      name,
      text: {
        id: code,
        title: name,
        text: shown,
        realtext: shown,
        phonetic: shown,
        content: ruleOf(sound),
        audio: new Film(`${code}.mp3`),
        video: new Film(`${code}.mp4`),
        words: words.map(([letters, phonetic, wordClass, chinese], at) => {
          // The bare word is also the name of its sound file and part of its key in `lengths`:
          // 's[ee]' becomes 'see', looked up as 'words/see'. Brackets left in would miss both.
          const word = withoutBrackets(letters);
          return {
            id: idOf(at),
            phonetic: `/${spelled(phonetic)}/`,
            word_type: `${wordClass} `,
            translation: chinese,
            ...readAloud(word, 'words', word),
          };
        }),
        sentence: sentences.map(([english, chinese], at) => ({
          id: idOf(words.length + at),
          translation: chinese,
          ...readAloud(english, 'sentences', `${code}-${at + 1}`),
        })),
      },
    }),
  };
}

/** A text with its sound and times. */
function readAloud(text: string, folder: 'words' | 'sentences', file: string) {
  // Without a known length this is 0, and the time to speak is then reckoned from 0.
  const duration = (lengths as Record<string, number>)[`${folder}/${file}`] ?? 0;
  return {
    text,
    realtext: text,
    audio: new Film(`${file}.mp3`),
    duration,
    record_duration: timeToSpeak(duration),
  };
}
