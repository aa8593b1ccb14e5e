/*
 * Builds a task in which the student reads a text silently and then answers spoken questions about
 * it. The text goes into `desc` and gets no audio; only the instruction and, through `asked`, the
 * questions are heard.
 */
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * `marks` and `speak` count for one answer, `read` for the text as a whole.
 */
interface Notice {
  /** For each answer. */
  marks: number;
  /** The answers stand in it. */
  text: string;
  /**
   * Their number stands in the Chinese instruction and multiplies the speaking time, and their
   * order is the order of the answers.
   */
  questions: Question[];
  /** Seconds to read the text, and for each answer. */
  times: { read: number; speak: number };
}

/** The student reads a notice, and answers questions about it. */
export const notice = ({ marks, text, questions, times }: Notice): Task => ({
  biz: '2029',
  name: '信息沟通',
  file: {
    chap_info: [
      instruction(
        `请阅读下面的材料，然后根据材料口头回答${questions.length}个问题。现在你有${times.read}秒钟的时间阅读。`,
        `Read the text and answer the questions about it. You have ${times.read} seconds to read.`,
      ),
    ],
    desc: text,
    prepare_time: times.read,
    answer_time: times.speak * questions.length,
  },
  answers: questions.map((question) => ({ marks, file: asked(question) })),
});

/**
 * Three questions at 4 seconds each give an `answer_time` of 12, and at 2 marks each the task is
 * worth 6.
 */
export const samples = [
  notice({
    marks: 2,
    times: { read: 3, speak: 4 },
    text: 'THE TOY HOSPITAL\nSaturday, 6 June, 10 a.m. to 3 p.m.\n14 Sunshine Street, next to the bakery\n\nOur doctors repair teddy bears, dolls and toy cars while you wait. Please bring the lost arms and legs, too!\nIt is free. New batteries cost 5 yuan.',
    questions: [
      {
        question: 'Where is the toy hospital?',
        ways: [
          'Next to the bakery.',
          'It is in Sunshine Street, next to the bakery.',
          'At 14 Sunshine Street.',
        ],
        keywords: ['next to the bakery'],
      },
      {
        question: "Can I come at four o'clock?",
        ways: [
          "No, you can't. It closes at three.",
          'No, it is only open until three.',
          "No, you can't.",
        ],
        keywords: ['no', 'three'],
      },
      {
        question: 'How much do I pay for new batteries?',
        ways: ['Five yuan.', 'They cost five yuan.', 'You pay five yuan for new batteries.'],
        keywords: ['five yuan'],
      },
    ],
  }),
];
