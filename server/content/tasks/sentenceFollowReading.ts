import { sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface Lines {
  /** For each line. */
  marks: number;
  texts: string[];
  /** How often a model reading is heard before the student's turn. */
  plays?: number;
  /** Seconds before and for each line. */
  prepare: number;
  speak: number;
}

export const words = (task: Lines): Task =>
  lines('2012', '单词朗读', task, {
    ...instruction(
      `请朗读下面的${task.texts.length}个单词。每个单词你有${task.prepare}秒钟的时间准备，听到提示音后开始朗读。`,
      'Please read the words aloud. Begin each word after the tone.',
    ),
    ...times(task),
  });

export const sentences = (task: Lines): Task =>
  lines('2004', '句子跟读', task, {
    ...instruction(
      `请跟读下面的${task.texts.length}个句子。先听录音，听到提示音后开始跟读。`,
      'Listen to each sentence. Then read it aloud after the tone.',
    ),
    ...times(task),
  });

/** Sentences that open a part of a paper. Each has a time of its own to prepare. */
export const partSentences = (task: Lines & { part: [text: string, spoken: string] }): Task =>
  lines('2047', '句子朗读', task, {
    ...instruction(
      `请朗读下面的${task.texts.length}个句子。每个句子你有${task.prepare}秒钟的时间准备，${task.speak}秒钟的时间朗读。`,
      `Please read the sentences aloud. You have ${task.prepare} seconds to prepare each of them.`,
    ),
    title_map: { index_in_part: 1, second_title: task.part[0], second_audio: sound(task.part[1]) },
    prepare_time: task.texts.map(() => task.prepare),
    answer_time: task.speak,
  });

/** These types divide one time among all lines. */
const times = ({ texts, prepare, speak }: Lines) => ({
  prepare_time: [prepare * texts.length],
  answer_time: speak * texts.length,
});

const lines = (
  biz: string,
  name: string,
  { marks, texts, plays = 0 }: Lines,
  file: Task['file'],
): Task => ({
  biz,
  name,
  file: { ...file, art_play_num: Math.max(1, plays) },
  answers: texts.map((text) => ({
    marks,
    file: {
      dis_text: text,
      real_text: text,
      real_audio: plays ? sound(text) : '',
      analysis_audio: sound(text),
    },
  })),
});

export const samples = [
  sentences({
    marks: 1,
    plays: 1,
    prepare: 1,
    speak: 5,
    texts: [
      "What's your favourite colour?",
      'I have two brothers and a noisy parrot.',
      'Can I sit next to you?',
    ],
  }),
];
