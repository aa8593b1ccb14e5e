/** Questions with options, as the samples of several types have them. */
import { type Picture, sound } from '#content/media.ts';
import type { Answer } from '#content/papers/task.ts';

export const letters = ['A', 'B', 'C', 'D', 'E', 'F'] as const;

export interface Choice {
  text: string;
  options: (string | Picture)[];
  right: (typeof letters)[number];
  why: string;
}

export const choice = (marks: number, { text, options, right, why }: Choice): Answer => ({
  marks,
  right,
  file: {
    title_text: text,
    analyze: why,
    answer: [[right]],
    ext: {
      choose_list: options.map((option, at) => ({
        name: letters[at],
        ...(typeof option === 'string' ? { text: option, pic: '' } : { text: '', pic: option }),
      })),
    },
  },
});

/** The same, read out before it is answered. */
export function heardChoice(marks: number, question: Choice): Answer {
  const { file, ...rest } = choice(marks, question);
  return { ...rest, file: { ...file, title_audio: sound(question.text) } };
}
