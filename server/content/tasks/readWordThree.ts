import { sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface Row {
  /** For all words together. */
  marks: number;
  texts: string[];
  /** Seconds for all words together. */
  times: { prepare: number; speak: number };
}

/** The student reads a row of words in one go. */
export const row = ({ marks, texts, times }: Row): Task => ({
  biz: '2032',
  name: '单词连读',
  file: {
    ...instruction(
      `请看下面的一组单词，${times.prepare}秒钟后一次读完，每个单词之间稍作停顿。`,
      'Look at the words. After the tone, read them all in one go.',
    ),
    prepare_time: [times.prepare],
    answer_time: times.speak,
  },
  answers: texts.map((text) => ({
    marks: marks / texts.length,
    file: { dis_text: text, real_text: text, real_audio: sound(text) },
  })),
});

export const samples = [
  row({
    marks: 3,
    times: { prepare: 3, speak: 8 },
    texts: ['ship', 'sheep', 'full', 'fool', 'bad', 'bed'],
  }),
];
