/*
 * Builds the task in which a student hears a recording and answers questions about it aloud. One
 * set of values feeds both the instructions the student reads and the numbers that run the task,
 * so the two cannot drift apart. Each question becomes one answer with the same marks.
 */
import { sound } from '../media.ts';
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

interface Heard {
  /** For each answer. */
  marks: number;
  /**
   * How often the recording is played; the heading tells the student the same number.
   */
  plays: number;
  /**
   * Serves as the text and as the source of the sound. Each turn stands on its own row behind `W:`
   * or `M:`.
   */
  script: string;
  /**
   * Their count sets the total time to answer, so a question more makes the task longer by
   * `times.speak`.
   */
  questions: Question[];
  /** Seconds to read the questions, and for each answer. */
  times: { read: number; speak: number };
}

/** The student hears a recording and answers questions about it, one after the other. */
export const heardQuestions = ({ marks, plays, script, questions, times }: Heard): Task => ({
  biz: '2040',
  name: '回答问题',
  file: {
    title_map: {
      title1: '回答问题',
      title1_audio: sound('Answering questions.'),
      title2: `请听录音，然后口头回答${questions.length}个问题。录音播放${plays}遍，每个问题的回答时间为${times.speak}秒钟。`,
      title2_audio: sound('Listen to the recording and answer the questions.'),
    },
    chap_info: [
      instruction(
        `现在你有${times.read}秒钟的时间阅读问题。`,
        `Now you have ${times.read} seconds to read the questions.`,
      ),
    ],
    title_text: script,
    title_audio: sound(script),
    art_play_num: plays,
    prepare_time: times.read,
    answer_time: times.speak * questions.length,
    display_question: 1,
  },
  answers: questions.map((question) => ({ marks, file: asked(question) })),
  saysNumbers: true,
});

/**
 * Here four questions of 4 seconds give an `answer_time` of 16, after 3 seconds to read, and 2
 * marks each make 8. Every keyword occurs in all the `ways` of its question, capitals aside:
 * "hill" is in each of the three answers about the roof. A new way should keep to that, so that
 * the model answers and the keywords agree. The questions follow the order of the dialogue, from
 * the hill to the bread.
 */
export const samples = [
  heardQuestions({
    marks: 2,
    plays: 1,
    times: { read: 3, speak: 4 },
    script:
      "W: Fire station. How can I help you?\nM: Good morning. There's a goat on my roof.\nW: A goat? How did it get up there?\nM: My house stands right next to a hill. I think it just stepped over.\nW: Is it in danger?\nM: No, but my flowers are! It's eating them one by one.\nW: All right, we'll be there in twenty minutes. Please don't shout at it. Have you got any bread?\nM: Yes, half a loaf.\nW: Good. Put it on the grass behind the house. Goats love bread.",
    questions: [
      {
        question: 'How did the goat get onto the roof?',
        ways: [
          'From the hill next to the house.',
          'It stepped over from the hill.',
          'The house is next to a hill, so it just walked over.',
        ],
        keywords: ['hill'],
      },
      {
        question: 'What is the goat doing?',
        ways: [
          'It is eating the flowers.',
          "Eating the man's flowers.",
          "It's eating his flowers one by one.",
        ],
        keywords: ['eating', 'flowers'],
      },
      {
        question: 'When will the firefighters come?',
        ways: [
          'In twenty minutes.',
          'They will come in twenty minutes.',
          "They'll be there in twenty minutes.",
        ],
        keywords: ['twenty minutes'],
      },
      {
        question: 'What should the man put on the grass?',
        ways: ['Some bread.', 'He should put bread on the grass.', 'Half a loaf of bread.'],
        keywords: ['bread'],
      },
    ],
  }),
];
