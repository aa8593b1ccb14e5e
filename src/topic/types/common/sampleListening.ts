/** What the samples of the listening types have in common. */
import { type Picture, sound } from '#content/media.ts';
import type { Answer } from '#content/papers/task.ts';

export interface Listening {
  /** For each question. */
  marks: number;
  /** What is heard. */
  script: string;
  /**
   * Left out, it counts as 2: `recording` puts that default into `play_num`.
   */
  plays?: number;
}

export interface Choice {
  text: string;
  options: (string | Picture)[];
  right: 'A' | 'B' | 'C';
  why: string;
}

export const recording = ({ script, plays = 2 }: Omit<Listening, 'marks'>) => ({
  listen_ori: script,
  title_audio: sound(script),
  time_info: { play_num: plays },
});

/**
 * Options get their letters by position, so there may be three at most and their order matters:
 * with `right` 'B', the second entry of `options` must be the right one. A string fills `text`, a
 * picture fills `pic`, and the other of the two stays empty.
 */
export const choice = (marks: number, { text, options, right, why }: Choice): Answer => ({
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
