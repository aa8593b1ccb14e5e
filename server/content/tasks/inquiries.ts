/*
 * Builds the spoken task in which the student reads a situation and asks for information in
 * English, one question per prompt. The shared builder supplies the answers and the base of the
 * file; inquiries adds the headings and a preparation time for the whole set.
 */
import { sound } from '../media.ts';
import { type Inquiries, inquiriesTask } from './common/inquiries.ts';
import { instruction, type Task } from './common/task.ts';

/** The student asks somebody for information. */
export function inquiries(task: Inquiries): Task {
  const { prepare, speak } = task.times;
  const { file, answers } = inquiriesTask(
    task,
    instruction(
      `每个问题你有${prepare}秒钟的时间准备，${speak}秒钟的时间提问。`,
      `You have ${prepare} seconds to prepare each question.`,
    ),
  );
  // The spread comes first, so the title_map and prepare_time set here win over any of the same
  // name in the shared file. The instruction gives seconds per question, while prepare_time covers
  // all of them: 2 seconds and two inquiries give 4.
  return {
    biz: '2027',
    name: '询问信息',
    file: {
      ...file,
      title_map: {
        title1: '第二节 询问信息',
        title1_audio: sound('Section Two. Asking for information.'),
        title2: `请根据情景和中文提示，用英语提出${task.inquiries.length}个问题。`,
        title2_audio: sound('Read the situation and ask for the information you need.'),
      },
      prepare_time: prepare * task.inquiries.length,
    },
    answers,
  };
}

export const samples = [
  inquiries({
    marks: 2,
    times: { prepare: 2, speak: 4 },
    situation: [
      '情景：你的同学 Lily 在十二楼的阳台上种草莓，你也想试一试，于是向她请教。',
      'Lily grows strawberries on a balcony on the twelfth floor. You would like to try it, too.',
    ],
    inquiries: [
      {
        prompt: '你多久给草莓浇一次水？',
        ways: [
          'How often do you water the strawberries?',
          'How often do you water them?',
          'Could you tell me how often you water the strawberries?',
        ],
        keywords: ['how often', 'water', 'strawberries'],
      },
      {
        prompt: '为什么小鸟不来吃它们？',
        ways: [
          "Why don't the birds eat them?",
          "Why don't birds come and eat your strawberries?",
          "Can you tell me why the birds don't eat them?",
        ],
        keywords: ['why', 'birds', 'eat'],
      },
    ],
  }),
];
