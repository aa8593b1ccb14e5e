/*
 * Builds a task with two parts: asking about a situation, then hearing a recording and answering
 * questions about it. The part function writes the settings of each under names that begin with
 * first or second, and the fields for the recording are added beside them. The answers keep the
 * same order, with type 1 for the inquiries and type 2 for the questions.
 */
import { sound } from '../media.ts';
import { type Inquiry, prompted } from './common/inquiries.ts';
import { expected, type Question } from './common/spoken.ts';
import type { Task } from './common/task.ts';

interface Scene {
  /** For each question and each answer. */
  marks: number;
  /** Where the student is, in Chinese, and what is said about it. */
  situation: [shown: string, spoken: string];
  /**
   * The student sees prompts in Chinese and asks in English. The length of this list is the number
   * named in the first instruction.
   */
  inquiries: Inquiry[];
  /** What the student hears afterwards. */
  script: string;
  /**
   * Stands in the text of the second part and in second_play_num, so both change together.
   */
  plays: number;
  /**
   * The question goes into title_text and is taken off before the rest is passed to expected. No
   * sound is made from it here.
   */
  questions: Question[];
  /** Seconds before the first question of each part, before each other one, and to speak. */
  times: { read: number; prepare: number; speak: number };
}

/** The student asks about a scene, and then answers questions about a recording. */
export const sceneWithRecording = (task: Scene): Task => {
  const { marks, situation, inquiries, script, plays, questions, times } = task;
  // The pair has a fixed order. The first text is shown after the # in the instruction, and the
  // second is spoken after a line break.
  const [shown, spoken] = situation;
  return {
    biz: '2036',
    name: '情景提问和回答',
    file: {
      ...part('first', {
        text: `请根据情景和中文提示提出${inquiries.length}个问题。#${shown}`,
        spoken: `Read the situation and ask your questions.\n${spoken}`,
        times,
      }),
      ...part('second', {
        text: `下面请听一段录音，然后根据所听内容回答${questions.length}个问题。#录音播放${plays}遍。`,
        spoken: 'Now listen to the recording. Then answer the questions.',
        times,
      }),
      listen_ori: script,
      title_audio: sound(script),
      second_play_num: plays,
    },
    answers: [
      ...inquiries.map((inquiry) => ({ marks, file: { type: 1, ...prompted(inquiry) } })),
      ...questions.map(({ question, ...spoken }) => ({
        marks,
        file: { type: 2, title_text: question, ...expected(spoken) },
      })),
    ],
  };
};

/**
 * The name becomes the start of each key, so 'first' gives first_intro_text and first_answer_time.
 * Both parts get the same times, and these are not multiplied: with 3, 2 and 4 seconds, each part
 * has 3 before its first question, 2 before another one and 4 to speak. The keys are put together
 * from strings, so the compiler won't notice a misspelt one.
 */
const part = (
  name: 'first' | 'second',
  { text, spoken, times }: Pick<Scene, 'times'> & { text: string; spoken: string },
) => ({
  [`${name}_intro_text`]: text,
  [`${name}_intro_audio`]: sound(spoken),
  [`${name}_total_prepare_time`]: times.read,
  [`${name}_xiaoti_prepare_time`]: times.prepare,
  [`${name}_answer_time`]: times.speak,
});

/**
 * Two inquiries and two questions at 2 marks each make 8.
 */
export const samples = [
  sceneWithRecording({
    marks: 2,
    plays: 1,
    times: { read: 3, prepare: 2, speak: 4 },
    situation: [
      '情景：Amy 和爸爸正在花园里搭树屋，你也想帮忙。',
      'Amy and her father are building a tree house. You would like to help them.',
    ],
    inquiries: [
      {
        prompt: '树屋离地面有多高？',
        ways: [
          'How high is the tree house?',
          'How high is your tree house?',
          'How high is it above the ground?',
        ],
        keywords: ['how high', 'tree house'],
      },
      {
        prompt: '你可以带什么工具来？',
        ways: [
          'What tools can I bring?',
          'Which tools should I bring?',
          'What tools would you like me to bring?',
        ],
        keywords: ['tools', 'bring'],
      },
    ],
    script:
      'Girl: Our tree house is finished! It has a round window, a bell and a basket on a rope. My little brother isn\'t allowed to climb up yet, so he sends us messages in the basket. Yesterday he sent a cookie with a bite out of it and a piece of paper. "The rest is for people who let me in," it said. So on Saturday Dad is going to build some stairs.',
    questions: [
      {
        question: 'How does the little brother send his messages?',
        ways: [
          'In a basket.',
          'He puts them in the basket.',
          'He sends them up in a basket on a rope.',
        ],
        keywords: ['basket'],
      },
      {
        question: "What is Amy's father going to do on Saturday?",
        ways: [
          'He is going to build some stairs.',
          'Build stairs.',
          "He'll build stairs for the little brother.",
        ],
        keywords: ['build', 'stairs'],
      },
    ],
  }),
];
