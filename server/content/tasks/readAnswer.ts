/*
 * Turns a text and its questions into one task with two stages, reading aloud and then answering.
 * The first entry of answers belongs to the reading, and the questions follow in the order given.
 * The two stages also share the time fields of the file: each is a pair with the reading first and
 * a single answer second.
 */
import { sound, spokenLine } from '../media.ts';
import { asked, type Question } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

interface TextWithQuestions {
  /**
   * Counted once, while marks counts again for each question. With 5 here and three questions at
   * 2, the task is worth 5 + 3 * 2 = 11.
   */
  marksForReading: number;
  /** For each answer. */
  marks: number;
  /** Seconds to look at the text and to read it aloud, and to prepare and speak each answer. */
  times: { read: number; readAloud: number; prepare: number; speak: number };
  /** A single line. Who speaks it doesn't stand on the page. */
  text: string;
  /**
   * Their number is spoken of in the first Chinese instruction, so it follows the array by itself.
   * With an empty array the task would still be built, with the reading as its one answer.
   */
  questions: Question[];
}

/** The student reads a text aloud, and answers questions about it. */
export const textWithQuestions = (task: TextWithQuestions): Task => {
  // The text is used in two forms. The page and real_text get what spokenLine finds in it, while
  // sound gets the whole line, because it needs the speaker's name that the page leaves out.
  const { marksForReading, marks, times, text, questions } = task;
  // The times for answering are not multiplied by the number of questions, as they are in some
  // other tasks. The sample gives prepare_time [3, 2] and answer_time [10, 5], though it has three
  // questions.
  return {
    biz: '2002',
    name: '朗读并回答问题',
    file: {
      chap_info: [
        instruction(
          `请先朗读短文，再根据短文内容和自己的想法回答${questions.length}个问题。`,
          'In this section, you will read a text aloud and answer some questions about it.',
        ),
        instruction(
          `现在你有${times.read}秒钟的时间阅读短文和问题。`,
          `Now you have ${times.read} seconds to look at the text and the questions.`,
        ),
        instruction('请朗读下面的短文。', 'Please read the text aloud after the tone.'),
        instruction('短文朗读结束，下面请回答问题。', 'Now please answer the questions.'),
        instruction(
          `准备${times.prepare}秒钟后，听到提示音请回答。`,
          `You have ${times.prepare} seconds to prepare. Answer after the tone.`,
        ),
      ],
      dis_text: spokenLine(text).text,
      real_text: spokenLine(text).text,
      real_audio: sound(text),
      prepare_time: [times.read, times.prepare],
      answer_time: [times.readAloud, times.speak],
    },
    answers: [
      { marks: marksForReading },
      ...questions.map((question) => ({
        marks,
        file: { intro_text: '请听问题。', ...asked(question) },
      })),
    ],
  };
};

export const samples = [
  textWithQuestions({
    marksForReading: 5,
    marks: 2,
    times: { read: 3, readAloud: 10, prepare: 2, speak: 5 },
    text: 'Girl: My grandfather has a small barber shop near the market. There are only two chairs in it, and one of them is for the cat. Grandpa cuts hair from Tuesday to Saturday. On Sundays, he goes to the children\'s hospital and cuts hair there for free. He always takes some funny hats with him. "A good haircut," he says, "starts with a smile."',
    questions: [
      {
        question: 'How many chairs are there in the barber shop?',
        ways: [
          'Two.',
          'There are two chairs.',
          'There are two chairs in it, and one is for the cat.',
        ],
        keywords: ['two'],
      },
      {
        question: 'What does the grandfather do on Sundays?',
        ways: [
          "He goes to the children's hospital and cuts hair.",
          'On Sundays, he cuts hair in a hospital for free.',
          'He cuts the hair of sick children in the hospital.',
        ],
        keywords: ['hair', 'hospital'],
      },
      {
        question: "Do you like going to the barber's? Why or why not?",
        ways: [
          'Yes, I do, because I feel fresh after a haircut.',
          "No, I don't, because I have to sit still for half an hour.",
          'I like it because the barber always tells me jokes.',
        ],
        keywords: ['because'],
      },
    ],
  }),
];
