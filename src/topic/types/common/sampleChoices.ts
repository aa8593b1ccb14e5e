/** Questions with options, as the samples of several types have them. */
import type { Picture } from '#content/media.ts';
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
