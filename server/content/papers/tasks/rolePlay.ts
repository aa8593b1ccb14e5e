import { sound, spokenLine } from './media.ts';
import { instruction, type Task } from './task.ts';

interface RolePlay {
  /** For each question and each answer. */
  marks: number;
  title: string;
  /** Who the student is and what happens, in Chinese. */
  scene: string;
  dialogue: string;
  /** What the student asks, and what the partner says to it. */
  asks: (Spoken & { prompt: string; reply: string })[];
  /** What the student is asked about the dialogue. */
  answers: (Spoken & { question: string })[];
  /** Seconds for each question and each answer. */
  prepare?: number;
  speak?: number;
}

interface Spoken {
  /** Good ways to say it. */
  ways: string[];
  keywords: string[];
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
    ...answers.map(({ question, ...spoken }) => ({
      marks,
      file: {
        type: 2,
        title_text: spokenLine(question).text,
        title_audio: sound(question),
        ...expected(spoken),
      },
    })),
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

const expected = ({ ways, keywords }: Spoken, ext: Record<string, unknown> = {}) => ({
  answer: ways,
  keywords,
  analyze: '',
  ext: { unkey: [], ...ext },
});
