/** Tasks in which the student listens and chooses. */
import { type Picture, sound } from './media.ts';
import type { Answer, Task } from './task.ts';

/**
 * What the tasks here have in common. Each task function takes `marks` off for its answers and
 * hands the rest to `recording`.
 */
interface Listening {
  /** For each question. */
  marks: number;
  /** What is heard. */
  script: string;
  /**
   * Twice when left out.
   */
  plays?: number;
}

/**
 * One question as a paper writes it; `choice` turns it into an answer.
 */
interface Choice {
  text: string;
  /**
   * Named A, B and C by their places, so there is no name for a fourth. Text and pictures may be
   * mixed.
   */
  options: (string | Picture)[];
  /**
   * A letter stands for a place in `options`: whoever reorders them has to change it, too.
   */
  right: 'A' | 'B' | 'C';
  why: string;
}

/** Statements about what was heard are right or wrong. */
export const judgement = ({
  marks,
  statements,
  ...heard
}: Listening & { statements: [text: string, right: 'T' | 'F', why: string][] }): Task => ({
  biz: '1006',
  name: '听后判断',
  file: {
    intro_text:
      '请先阅读下面的句子，再听录音，判断句子与录音内容是否相符。相符的选T，不相符的选F。',
    ...recording(heard),
  },
  answers: statements.map(([text, right, why]) => ({
    marks,
    right,
    file: {
      title_text: text,
      analyze: why,
      answer: [[right]],
      ext: {
        choose_list: [
          { name: 'T', text: '正确', pic: '' },
          { name: 'F', text: '错误', pic: '' },
        ],
      },
    },
  })),
});

/** The names under which papers ask for information that was heard. */
const kinds = {
  听后选择: ['1000', '听下面一段录音，从每题所给的选项中选出最佳答案。'],
  听选图片: ['1001', '听下面一段录音，选出与录音内容相符的图片。'],
  听短文选择: ['1002', '听下面一篇短文，从每题所给的选项中选出最佳答案。'],
} as const;

/**
 * `kind` settles the code, the name and the instruction together, so they can't disagree.
 */
export const choices = ({
  kind = '听后选择',
  marks,
  questions,
  ...heard
}: Listening & { kind?: keyof typeof kinds; questions: Choice[] }): Task => ({
  biz: kinds[kind][0],
  name: kind,
  file: {
    intro_title: kinds[kind][1],
    intro_text: `录音播放${heard.plays ?? 2}遍。现在请阅读题目。`,
    ...recording(heard),
  },
  answers: questions.map((question) => choice(marks, question)),
});

/** A longer recording with its own instructions; each question is read out before it is answered. */
export const longChoices = ({
  marks,
  questions,
  pictures = [],
  read,
  answer,
  ...heard
}: Listening & {
  questions: Choice[];
  /**
   * They belong to the recording as a whole, not to one question.
   */
  pictures?: Picture[];
  /** Seconds to read the questions, and to answer each of them. */
  read: number;
  answer: number;
}): Task => {
  // The instruction states this number, while `recording` fills in its own default. Both have to
  // be 2, or the student would read one number and hear another.
  const plays = heard.plays ?? 2;
  // `time_info` is taken out so that the two times can be added to it below without losing
  // `play_num`.
  const { time_info, ...rest } = recording(heard);
  return {
    biz: '1047',
    name: '听长对话选择',
    file: {
      ...rest,
      title_map: {
        desc: `你将听到较长的对话或独白，每段播放${plays}遍。听完后请根据问题选出最佳答案。`,
        desc1_audio: sound(
          'In this section, you will hear longer recordings. Listen and choose the best answers.',
        ),
        title2: `听下面一段录音，回答${questions.length}个小题。现在你有${read}秒钟的时间阅读题目。`,
        title2_audio: sound(`Now you have ${read} seconds to read the questions.`),
      },
      time_info: { ...time_info, prepare_time: read, sub_do_time: answer },
      material_pic: pictures,
    },
    answers: questions.map((question) => {
      // `file` is opened up because the sound of the question belongs inside it, beside the title
      // and the options.
      const { file, ...rest } = choice(marks, question);
      return { ...rest, file: { ...file, title_audio: sound(question.text) } };
    }),
  };
};

/**
 * The script serves twice: as text and as the source of the sound.
 */
const recording = ({ script, plays = 2 }: Omit<Listening, 'marks'>) => ({
  listen_ori: script,
  title_audio: sound(script),
  time_info: { play_num: plays },
});

/**
 * For the options 'Tea' and a picture, with 'B' right, the list has A with the text 'Tea' and an
 * empty `pic`, then B with an empty text and the picture; `answer` is [['B']].
 */
const choice = (marks: number, { text, options, right, why }: Choice): Answer => ({
  marks,
  right,
  file: {
    title_text: text,
    analyze: why,
    answer: [[right]],
    ext: {
      choose_list: options.map((option, at) => ({
        name: 'ABC'[at],
        ...(typeof option === 'string' ? { text: option, pic: '' } : { text: '', pic: option }),
      })),
    },
  },
});
