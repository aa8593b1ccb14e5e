/** What a practice is made of, and the texts and words that are read aloud after a model. */
import { readFileSync } from 'node:fs';
import { picture, type Sound, sound } from '../media.ts';
import type { Answer } from '../tasks/common/task.ts';

/** One question of a practice. */
export interface Exercise {
  /** The code of its type. */
  biz: string;
  name: string;
  /** What is right of each answer, in the order in which the student gives them. */
  answers: Key[];
  /** The question as the app takes it; `idOf` gives the answers their ids. */
  file: (idOf: (at: number) => string) => Record<string, unknown>;
}

/** Neither for what is spoken: its own score decides. */
export type Key = Pick<Answer, 'right' | 'blanks'>;

export const spoken = (list: unknown[]): Key[] => list.map(() => ({}));

type Sentence = [english: string, chinese: string];

/** A text, read sentence by sentence. */
export const text = (title: string, ...sentences: Sentence[]): Exercise => {
  const audio = sound(sentences.map(([english]) => english).join('\n'));
  return {
    biz: '2015',
    name: title,
    answers: spoken(sentences),
    file: (idOf) => ({
      name_conf: { name: title },
      audio,
      item: [
        {
          juzi: sentences.map(([english, chinese], at) => {
            const { start, length } = lineIn(audio, at);
            return {
              sentence_id: idOf(at),
              start: String(start),
              duration: String(length),
              record_duration: timeToSpeak(length),
              en_text: english,
              real_text: english,
              zh_text: chinese,
            };
          }),
        },
      ],
    }),
  };
};

type Turn = [speaker: string, english: string, chinese: string];

/** A dialogue, read turn by turn. */
export const dialogue = (title: string, ...turns: Turn[]): Exercise => {
  const audio = sound(turns.map(([speaker, english]) => `${speaker}: ${english}`).join('\n'));
  return {
    biz: '2018',
    name: title,
    answers: spoken(turns),
    file: (idOf) => ({
      name_conf: { name: title },
      audio,
      item: turns.map(([role, english, chinese], at) => {
        const { start, length } = lineIn(audio, at);
        return {
          paragraph_id: idOf(at),
          role,
          duan_start: String(start),
          duan_duration: String(length),
          p_record_duration: timeToSpeak(length),
          juzi: [{ en_text: english, real_text: english, zh_text: chinese }],
        };
      }),
    }),
  };
};

type Word = [
  word: string,
  phonetic: string,
  wordClass: string,
  chinese: string,
  example: string,
  exampleInChinese: string,
];

/** A list of words. Each has a drawing of its name in the folder `pictures`. */
export const words = (title: string, ...list: Word[]): Exercise => ({
  biz: '2016',
  name: title,
  answers: spoken(list),
  file: (idOf) => ({
    name: title,
    word: list.map(([word, phonetic, wordClass, chinese, example, exampleInChinese], at) => ({
      id: idOf(at),
      type: 'word',
      en_text: word,
      real_text: word,
      yinbiao: phonetic,
      // The app spells these keys so, and puts both parts of the translation together.
      transaltion: [{ cixing: `${wordClass} `, zh_text: chinese }],
      setence: example,
      setence_transaltion: exampleInChinese,
      pic_file: picture(word),
      ...readAloud(word),
    })),
  }),
});

/** The sound of a word with its times. */
export function readAloud(word: string) {
  const audio = sound(word);
  const { start, length } = lineIn(audio, 0);
  return { audio, duration: start + length, record_duration: timeToSpeak(length) };
}

/** An editor has left this text empty: the app drops the question and keeps the others. */
export const unfinished: Exercise = {
  biz: '2015',
  name: '待补充',
  answers: [],
  file: () => ({ name_conf: { name: '待补充' } }),
};

/** When each line of a sound begins and how long it takes, in ms; `npm run sounds` measures them. */
const times: Record<string, [start: number, length: number][]> = JSON.parse(
  readFileSync(new URL('times.json', import.meta.url), 'utf8'),
);

export function lineIn({ file }: Sound, at: number): { start: number; length: number } {
  const [start, length] = times[file]?.[at] ?? [0, 0];
  return { start, length };
}

/** A student speaks more slowly than the model, and needs a moment to begin. */
export const timeToSpeak = (length: number) => Math.round(length * 1.5 + 1500);
