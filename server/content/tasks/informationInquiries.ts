/*
 * Builds an interview on top of `inquiriesTask`, which makes the situation, the prompts and the
 * answers. Added here are the type's code, its name and the time to prepare.
 */
import { type Inquiries, inquiriesTask } from './common/inquiries.ts';
import { instruction, type Task } from './common/task.ts';

/**
 * Narrows `times`, so that `read` is required as well.
 */
interface Interview extends Inquiries {
  /** `read`: seconds to read about the situation. */
  times: Inquiries['times'] & { read: number };
}

/** The student reads about a situation, and then asks somebody. */
export function interview(task: Interview): Task {
  // `inquiriesTask` uses only `speak`, so these two have to reach the file from here.
  const { read, prepare } = task.times;
  // Five at most, because `inquiriesTask` has words for the first to the fifth question only.
  const count = task.inquiries.length;
  const { file, answers } = inquiriesTask(
    task,
    instruction(
      `请阅读情景说明，然后根据中文提示提出${count}个问题。`,
      'Read the situation. Then ask your questions.',
    ),
  );
  // Needed twice: for the task and inside `name_conf`.
  const name = '信息询问';
  return {
    biz: '2030',
    name,
    file: { ...file, name_conf: { name, ext: { prepare_time: [read, prepare * count] } } },
    answers,
  };
}

/**
 * With three inquiries, `prepare_time` is [3, 6], and `answer_time` is 12.
 */
export const samples = [
  interview({
    marks: 2,
    times: { read: 3, prepare: 2, speak: 4 },
    situation: [
      '情景：魔术师 Mr Fox 下周要来你们学校表演。请你代表校刊采访他。',
      'Mr Fox, a magician, is coming to your school. You are going to interview him for the school magazine.',
    ],
    inquiries: [
      {
        prompt: '他是什么时候开始学魔术的？',
        ways: [
          'When did you start to learn magic?',
          'When did you begin to learn magic?',
          'How old were you when you started to do magic?',
        ],
        keywords: ['start', 'magic'],
      },
      {
        prompt: '哪个魔术最难？',
        ways: [
          'Which trick is the most difficult?',
          'Which trick is the hardest?',
          'Which of your tricks is the most difficult?',
        ],
        keywords: ['the most difficult', 'trick'],
      },
      {
        prompt: '他会不会教学生们一个小魔术？',
        ways: [
          'Will you teach the students a trick?',
          'Will you teach us a little trick?',
          'Are you going to teach us an easy trick?',
        ],
        keywords: ['teach', 'trick'],
      },
    ],
  }),
];
