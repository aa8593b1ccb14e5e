/*
 * Builds a task with three stages: hearing a dialogue, asking a partner, and answering questions.
 * The entries of answers follow this order, first what the student asks with type 1, then what the
 * student answers with type 2. The group function writes the settings for these two parts under
 * names that begin with ques and ans, using the lengths of the same two arrays, so counts and
 * entries agree. The list chap_info has three instructions and then one more short entry for each
 * question to be answered.
 */
import { sound, spokenLine } from '../media.ts';
import { asked, expected, type Question, type Spoken } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * Each item of asks is taken apart on its way into the file. The prompt is shown, the reply is
 * split off, and the rest goes to expected. The reply is used twice: with its speaker for the
 * sound, and through spokenLine as bare text beside the expected question.
 */
interface RolePlay {
  /** For each question and each answer. */
  marks: number;
  title: string;
  /** Who the student is and what happens, in Chinese. */
  scene: string;
  /**
   * One turn on each line, with the speaker's name and a colon in front. The whole string goes to
   * listen_ori, real_text and the sound, so the names stay in the text as well, unlike in the
   * partner's replies.
   */
  dialogue: string;
  /** What the student asks, and what the partner says to it. */
  asks: (Spoken & { prompt: string; reply: string })[];
  /** What the student is asked about the dialogue. */
  answers: Question[];
  /** Seconds for each question and each answer. */
  prepare?: number;
  /**
   * The instructions tell the student the seconds for one item, but the file wants a sum for each
   * part. With 3 questions, prepare 2 and speak 4, group gives ques_prepare_time 6 and
   * ques_answer_time 12. An empty list would give 0 for both. The file's own prepare_time of 10
   * and answer_time of 0 are fixed and don't follow these two settings.
   */
  speak?: number;
}

/** The student hears a dialogue, asks a partner about more, and answers questions. */
export const rolePlay = ({
  marks,
  title,
  scene,
  dialogue,
  asks,
  answers,
  prepare = 10,
  speak = 10,
}: RolePlay): Task => ({
  biz: '2019',
  name: '角色扮演',
  file: {
    chap_info: [
      instruction(
        '你将先听一段对话，然后根据提示提问，并回答问题。现在请阅读情景说明。',
        'You will hear a dialogue. Then ask and answer questions about it. First, look at the scene.',
      ),
      instruction(
        `请根据中文提示向对方提出${asks.length}个问题。每个问题你有${prepare}秒钟的时间准备，${speak}秒钟的时间提问。`,
        'Now it is your turn to ask. Speak after the tone.',
      ),
      instruction(
        `请根据对话内容回答${answers.length}个问题。每个问题你有${prepare}秒钟的时间准备，${speak}秒钟的时间回答。`,
        'Now please answer the questions. Speak after the tone.',
      ),
      ...answers.map(() => ({ intro_text: '请听问题，然后回答。', intro_audio: '' })),
    ],
    prepare_time: 10,
    center_title: title,
    dis_text: scene,
    listen_ori: dialogue,
    real_text: dialogue,
    real_audio: sound(dialogue),
    answer_time: 0,
    // The student reads what to ask, but only hears what to answer.
    ...group('ques', asks.length, { prepare, speak, display: 1 }),
    ...group('ans', answers.length, { prepare, speak, display: 2 }),
  },
  answers: [
    ...asks.map(({ prompt, reply, ...spoken }) => ({
      marks,
      file: {
        type: 1,
        title_text: prompt,
        title_audio: sound(reply),
        ...expected(spoken, { reply: spokenLine(reply).text }),
      },
    })),
    ...answers.map((answer) => ({ marks, file: { type: 2, ...asked(answer) } })),
  ],
});

/** The file has one time for all questions together, and one for all answers. */
const group = (
  name: 'ques' | 'ans',
  count: number,
  { prepare, speak, display }: { prepare: number; speak: number; display: 1 | 2 },
) => ({
  [`${name}_prepare_time`]: prepare * count,
  [`${name}_answer_time`]: speak * count,
  [`${name}_play_num`]: 1,
  [`${name}_display_question`]: display,
});

/**
 * Three things to ask and three to answer at 1.5 marks each make 9. The speakers differ on purpose
 * of the roles: Mr Hale gives the replies, and Felix asks about the dialogue. If a name changes,
 * the scene has to change with it, since it tells the student who will speak.
 */
export const samples = [
  rolePlay({
    marks: 1.5,
    prepare: 2,
    speak: 4,
    title: 'Repair Saturday',
    scene:
      '情景：学校每月举办一次“修理星期六”活动。先听 Nora 和 Mr Hale 的对话，再向 Mr Hale 提问，然后回答 Felix 的问题。',
    dialogue:
      "Nora: Mr Hale, what is Repair Saturday?\nMr Hale: Once a month, we open the workshop. You bring something that is broken, and somebody helps you to repair it.\nNora: Somebody? Not you?\nMr Hale: I only make the coffee. I once tried to repair a clock, and it has been quiet ever since. The experts are your grandparents.\nNora: How much does it cost?\nMr Hale: It's free, but you have to stay and watch. That's how you learn it.\nNora: I've got a toaster that throws the bread at the wall.\nMr Hale: Wonderful! Please bring some bread, too.",
    asks: [
      {
        prompt: '你想知道活动几点开始，你问：',
        ways: [
          'What time does it start?',
          'When does Repair Saturday start?',
          'What time will it start?',
        ],
        keywords: ['start'],
        reply: 'Mr Hale: At ten. But the queue for the sewing machine starts at nine.',
      },
      {
        prompt: '你想知道是否需要带工具，你问：',
        ways: [
          'Do I need to bring any tools?',
          'Should I bring my own tools?',
          'Do I have to bring tools?',
        ],
        keywords: ['bring', 'tools'],
        reply: "Mr Hale: No, you don't. There are more hammers here than students.",
      },
      {
        prompt: '你想知道上次修好了多少件东西，你问：',
        ways: [
          'How many things did you repair last time?',
          'How many things were repaired last time?',
          'How many things did they repair last time?',
        ],
        keywords: ['how many things', 'repair', 'last time'],
        reply: 'Mr Hale: Thirty-one. And we made one teapot worse.',
      },
    ],
    answers: [
      {
        question: 'Felix: Who are the experts on Repair Saturday?',
        ways: [
          'The grandparents.',
          'Our grandparents are the experts.',
          "The students' grandparents.",
        ],
        keywords: ['grandparents'],
      },
      {
        question: 'Felix: What do I have to do while they repair my things?',
        ways: [
          'You have to stay and watch.',
          'Stay and watch.',
          'You must stay there and watch them.',
        ],
        keywords: ['stay', 'watch'],
      },
      {
        question: "Felix: What's wrong with Nora's toaster?",
        ways: [
          'It throws the bread at the wall.',
          'Her toaster throws bread at the wall.',
          'It throws the bread out, and the bread hits the wall.',
        ],
        keywords: ['throws', 'bread', 'wall'],
      },
    ],
  }),
];
