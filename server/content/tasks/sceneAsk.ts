import { sound } from '../media.ts';
import { expected, type Spoken } from './common/spoken.ts';
import { instruction, type Task } from './common/task.ts';

interface Situations {
  /** For the two questions about a situation. */
  marks: number;
  /** Each of the good ways holds two questions. */
  situations: (Spoken & { situation: string })[];
  /** Seconds for both questions. */
  times: { speak: number };
}

/** The student asks two questions about each situation, in one go. */
export const situations = ({ marks, situations, times }: Situations): Task => ({
  biz: '2043',
  name: '情景提问',
  file: {
    chap_info: [
      instruction(
        `请根据每个情景连续提出两个问题，其中至少有一个特殊疑问句。每个情景的提问时间为${times.speak}秒钟。`,
        'Ask two questions about each situation. At least one of them should be a special question.',
      ),
    ],
    answer_time: times.speak,
  },
  answers: situations.map(({ situation, ways, keywords }) => ({
    marks,
    file: {
      title_text: situation,
      title_audio: sound(situation),
      ...expected({ ways, keywords }),
      answer: ways.flatMap(separately),
    },
  })),
});

/** Both questions are shown together, but a stretch of the recording may hold only one of them. */
const separately = (questions: string) =>
  questions.split(/(?<=\?) /).map((question, at) => [at ? '' : questions, question]);

export const samples = [
  situations({
    marks: 2,
    times: { speak: 8 },
    situations: [
      {
        situation:
          'You want to rent a kayak on the river this afternoon. Ask the owner two questions about it.',
        ways: [
          'How much is a kayak for one afternoon? Do I have to bring my own life jacket?',
          'Can I rent a kayak for two hours? Where do I have to give it back?',
          'How long can I keep the kayak? Is the river safe for beginners?',
          'How much does it cost? When do you close?',
          'How much is it? What should I bring?',
        ],
        keywords: ['kayak'],
      },
      {
        situation:
          'Your friend has just moved into a house that is three hundred years old. Ask your friend two questions about it.',
        ways: [
          'Who lived in the house before you? Have you heard any strange noises at night?',
          'What do you like best about the house? Is it cold in winter?',
          'How many rooms does your house have? Did you find any old things in it?',
          'Where is your new house? Can I come and visit you?',
          'Why did you move there? How big is it?',
        ],
        keywords: ['house'],
      },
    ],
  }),
];
