/** What the types have in common in which the student asks for one thing after the other. */
import { expected, type Spoken } from './spoken.ts';
import { instruction, type Task } from './task.ts';

export interface Inquiry extends Spoken {
  /** What to ask for, in Chinese. */
  prompt: string;
}

export interface Inquiries {
  /** For each question. */
  marks: number;
  /** Where the student is, in Chinese, and what is said about it. */
  situation: [shown: string, spoken: string];
  inquiries: Inquiry[];
  /** Seconds before and for each question. */
  times: { prepare: number; speak: number };
}

/** `rules` stand before all of them. */
export const inquiriesTask = (
  { marks, situation, inquiries, times }: Inquiries,
  rules: ReturnType<typeof instruction>,
): Pick<Task, 'file' | 'answers'> => ({
  file: {
    ...instruction(...situation),
    chap_info: [
      rules,
      ...inquiries.map((_, at) =>
        instruction(
          `请提出第${'一二三四五'[at]}个问题。`,
          `Your ${['first', 'second', 'third', 'fourth', 'fifth'][at]} question, please.`,
        ),
      ),
    ],
    answer_time: times.speak * inquiries.length,
    display_question: 1,
  },
  answers: inquiries.map((inquiry) => ({ marks, file: prompted(inquiry) })),
});

/** The entry of a question that the student asks. */
export const prompted = ({ prompt, ...spoken }: Inquiry) => ({
  title_text: prompt,
  title_audio: '',
  ...expected(spoken),
});
