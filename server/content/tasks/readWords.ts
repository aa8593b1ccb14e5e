/*
 * Builds the tasks in which short items are spoken one after another: words, sentences, or the
 * solutions to riddles. Each item becomes one entry of answers with the full marks for an item.
 * Times come in per item but leave as totals, so the file's times depend on the length of the
 * list. Most of this arithmetic is in timesOf, but words does its own, as it has no separate time
 * for reading.
 */
import { sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface Words {
  /** For each word. */
  marks: number;
  /**
   * Five words at 2 seconds each give an answer_time of 10. The time to prepare is for the whole
   * list and is not multiplied.
   */
  texts: string[];
  /** Seconds to prepare them all, and for each. */
  times: { prepare: number; speak: number };
}

/** The student prepares some words, and reads them one by one. */
export const words = ({ marks, texts, times }: Words): Task => ({
  biz: '2031',
  name: '单词朗读',
  file: {
    ...instruction(
      `请逐个朗读下面的${texts.length}个单词。现在你有${times.prepare}秒钟的时间准备。`,
      'Please read the words one by one. Begin after each tone.',
    ),
    prepare_time: [times.prepare],
    answer_time: times.speak * texts.length,
  },
  answers: texts.map((text) => ({
    marks,
    file: { dis_text: text, real_text: text, real_audio: sound(text) },
  })),
});

/**
 * What timesOf needs to work out the times, whatever the items are. Tasks with other items extend
 * it and split their list off before they pass the rest on.
 */
interface Timed {
  /** For each line. */
  marks: number;
  /** Seconds to read them all, before and for each. */
  times: { read: number; prepare: number; speak: number };
}

interface Texts extends Timed {
  texts: string[];
}

/** The student looks at the words of a unit, and reads them one by one. */
export const keyWords = (task: Texts): Task =>
  readThrough('2033', '重点单词朗读', task, {
    ask: `现在你有${task.times.read}秒钟的时间浏览单词，然后听到提示音逐个朗读。`,
    spoken: `You have ${task.times.read} seconds to look at the words. Then read them after the tones.`,
  });

/**
 * Differs from keyWords in its code, name and wording. Marks, times and answers come out of
 * readThrough in the same way for both.
 */
export const keySentences = (task: Texts): Task =>
  readThrough('2035', '重点句子朗读', task, {
    ask: `现在你有${task.times.read}秒钟的时间浏览句子，然后听到提示音逐句朗读。`,
    spoken: `You have ${task.times.read} seconds to look at the sentences. Then read them after the tones.`,
  });

const readThrough = (
  biz: string,
  name: string,
  { texts, ...timed }: Texts,
  { ask, spoken }: { ask: string; spoken: string },
): Task => ({
  biz,
  name,
  file: { ...instruction(ask, spoken), ...timesOf(timed, texts.length) },
  answers: texts.map((text) => ({
    marks: timed.marks,
    file: { dis_text: text, real_text: text, real_audio: sound(text) },
  })),
});

interface Riddles extends Timed {
  /**
   * The accepted solutions are joined with ||| into one real_text, as in "lunch|||It's lunch.", so
   * none of them may contain that mark itself. The page shows the meaning alone.
   */
  riddles: { meaning: string; accepted: string[] }[];
}

/** The student reads what some words mean, and says them. */
export const riddles = ({ riddles, ...timed }: Riddles): Task => ({
  biz: '2034',
  name: '看释义说单词',
  file: {
    ...instruction(
      `请根据英文释义说出对应的单词。现在你有${timed.times.read}秒钟的时间浏览释义。`,
      'What is it? Read the meanings and say the right words.',
    ),
    ...timesOf(timed, riddles.length),
  },
  answers: riddles.map(({ meaning, accepted }) => ({
    marks: timed.marks,
    file: { dis_text: meaning, real_text: accepted.join('|||'), real_audio: '' },
  })),
});

/**
 * Reading happens once, but preparing and speaking happen for each item, so just these two are
 * multiplied. Four riddles with times of 3, 1 and 3 seconds give prepare_time [3, 4] and
 * answer_time 12.
 */
const timesOf = ({ times: { read, prepare, speak } }: Timed, count: number) => ({
  prepare_time: [read, prepare * count],
  answer_time: speak * count,
});

export const samples = [
  words({
    marks: 0.5,
    times: { prepare: 2, speak: 2 },
    texts: ['breakfast', 'Thursday', 'orange', 'kitchen', 'quiet'],
  }),
  riddles({
    marks: 1,
    times: { read: 3, prepare: 1, speak: 3 },
    riddles: [
      {
        meaning: 'an animal with a very long neck',
        accepted: ['giraffe', 'a giraffe', "It's a giraffe."],
      },
      { meaning: 'the meal in the middle of the day', accepted: ['lunch', "It's lunch."] },
      { meaning: 'the month after June', accepted: ['July', "It's July."] },
      { meaning: "your mother's sister", accepted: ['aunt', 'my aunt', "She's my aunt."] },
    ],
  }),
];
