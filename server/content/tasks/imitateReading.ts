/*
 * Builds a task in which the student repeats a text after a speaker. The page gets the text as
 * `spokenLine` returns it, while `sound` gets the full line, because the mark in front tells who
 * speaks.
 */
import { sound, spokenLine } from '../media.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * Both times are printed in the instructions and also set as `prepare_time` and `answer_time`.
 */
interface Imitation {
  /**
   * For the whole reading. The single answer carries nothing else, since the file itself holds the
   * text.
   */
  marks: number;
  /** Seconds to practise, and to read. */
  times: { prepare: number; speak: number };
  /** A single line. Who speaks it doesn't stand on the page. */
  text: string;
}

/** The student hears a text and reads it like the speaker. */
export const imitation = ({ marks, times, text }: Imitation): Task => ({
  biz: '2008',
  name: '模仿朗读',
  file: {
    title_map: { title1: '模仿朗读', title1_audio: sound('Reading after a speaker.') },
    chap_info: [
      instruction(
        '请先听一遍录音，注意语音、语调和停顿。',
        'Listen carefully to the speaker first.',
      ),
      instruction(
        `现在你有${times.prepare}秒钟的时间练习朗读。`,
        `Now you have ${times.prepare} seconds to practise.`,
      ),
      instruction(
        `现在请在${times.speak}秒钟内模仿录音朗读短文。`,
        'Now read the text like the speaker. Begin after the tone.',
      ),
    ],
    prepare_time: times.prepare,
    answer_time: times.speak,
    dis_text: spokenLine(text).text,
    real_text: spokenLine(text).text,
    real_audio: sound(text),
  },
  answers: [{ marks }],
});

/**
 * The "M:" belongs to the audio and is not part of what the student reads.
 */
export const samples = [
  imitation({
    marks: 10,
    times: { prepare: 3, speak: 10 },
    text: 'M: A young penguin does not bring flowers. He walks along the beach for hours, looking for the perfect stone. When he has found it, he carries it to the one he loves and puts it down at her feet. If she keeps the stone, they build a nest together. If she does not, he goes back to the beach, and the search begins again.',
  }),
];
