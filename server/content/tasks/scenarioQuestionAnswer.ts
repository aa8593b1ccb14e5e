/*
 * Builds a task in which a described situation is read once and questions about it are answered in
 * turn. The description goes to the page as it is, and asked turns each question into the file of
 * its own entry. Marks are given for each entry, but the time for speaking is one sum for all of
 * them.
 */
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

interface Scene {
  /** For each answer. */
  marks: number;
  /** In Chinese. It says what to answer. */
  situation: string;
  /**
   * Their number sets both the count in the instruction and the answer_time: three questions at 5
   * seconds give 15. The time to read is not multiplied.
   */
  questions: Question[];
  /** Seconds to read the scene, and for each answer. */
  times: { read: number; speak: number };
}

/** The student is part of a scene, and answers what somebody asks. */
export const scene = ({ marks, situation, questions, times }: Scene): Task => ({
  biz: '2005',
  name: '情景问答',
  file: {
    chap_info: [
      instruction(
        `请阅读情景说明，然后根据其中的信息口头回答${questions.length}个问题。现在你有${times.read}秒钟的时间阅读。`,
        `Look at the situation and answer the questions. You have ${times.read} seconds to read.`,
      ),
    ],
    desc: situation,
    prepare_time: times.read,
    answer_time: times.speak * questions.length,
  },
  answers: questions.map((question) => ({ marks, file: asked(question) })),
});

/**
 * The situation has to contain the facts for all the answers, because the student hears no
 * recording before the questions.
 */
export const samples = [
  scene({
    marks: 2,
    times: { read: 3, speak: 5 },
    situation:
      '你正在替邻居 Mrs Bell 照看她的鹦鹉 Coco。Coco 今天吃了两根香蕉，学会了一个新词 homework，现在正在厨房里睡觉。Mrs Bell 打来电话，请根据以上信息回答她的问题。',
    questions: [
      {
        question: "W: Hello, it's Mrs Bell. What has Coco eaten today?",
        ways: ['Two bananas.', 'She has eaten two bananas.', 'Coco ate two bananas today.'],
        keywords: ['two bananas'],
      },
      {
        question: 'W: Oh, good. And has she learned any new words?',
        ways: [
          'Yes, she has learned the word "homework".',
          'Yes. She can say "homework" now.',
          'Yes, one. It\'s "homework".',
        ],
        keywords: ['homework'],
      },
      {
        question: 'W: How funny! Where is she now?',
        ways: [
          'She is in the kitchen.',
          'In the kitchen. She is sleeping.',
          "She is sleeping in the kitchen, so I'm speaking quietly.",
        ],
        keywords: ['in the kitchen'],
      },
    ],
  }),
];
