/*
 * Builds the tasks in which a printed text is read aloud in one stretch. Both exported functions
 * hand their fields to readAloud and add nothing but a biz code and a name. The text is marked as
 * a whole, so the result has a single entry in answers.
 */
import { sound } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

interface Passage {
  marks: number;
  /**
   * Goes unchanged to the page, to real_text and to the sound, so a speaker's name in front of it
   * would be shown as well.
   */
  text: string;
  prepare: number;
  speak: number;
}

export const passage = (task: Passage): Task => readAloud('2003', '短文朗读', task);
export const paragraph = (task: Passage): Task => readAloud('2048', '段落朗读', task);

const readAloud = (biz: string, name: string, { marks, text, prepare, speak }: Passage): Task => ({
  biz,
  name,
  file: {
    chap_info: [
      instruction(
        `现在你有${prepare}秒钟的时间阅读短文，做好朗读准备。听到提示音后，请在${speak}秒钟内朗读短文。`,
        `You have ${prepare} seconds to look at the text. Then read it aloud after the tone.`,
      ),
    ],
    prepare_time: prepare,
    answer_time: speak,
    dis_text: text,
    real_text: text,
    analysis_audio: sound(text),
  },
  answers: [{ marks }],
});

/**
 * These calls run while the module loads, so they must stay below readAloud, whose const can't be
 * used before its own line has run.
 */
export const samples = [
  passage({
    marks: 7,
    prepare: 3,
    speak: 10,
    text: 'The first pancake is never good. It is too thick or too thin, or it sticks to the pan. Every Sunday, my father eats it without a word, and we get the golden ones. Last week, I got up early and made breakfast all by myself. When my father came in, I was already eating the first pancake. It was black on one side. He looked at me, took a fork and sat down. "Half of it is mine," he said.',
  }),
  paragraph({
    marks: 1,
    prepare: 3,
    speak: 10,
    text: 'When the old dance school was repaired, the workers found something strange under the floor: eleven pairs of ballet shoes, each with a name in it. An old lady solved the mystery. "We hid them before the final show," she said, "because none of us wanted to stop dancing."',
  }),
];
