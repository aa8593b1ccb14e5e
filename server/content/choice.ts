/** Questions with options, as papers and textbooks have them. */
import type { Picture } from './media.ts';

export const letters = ['A', 'B', 'C', 'D', 'E', 'F'] as const;

export interface Choice {
  text: string;
  options: (string | Picture)[];
  right: (typeof letters)[number];
  why: string;
}

/** The options under their letters, each with a text or a picture. */
export const optionsOf = ({ options }: Choice) =>
  options.map((option, at) => ({
    name: letters[at],
    ...(typeof option === 'string' ? { text: option, pic: '' } : { text: '', pic: option }),
  }));
