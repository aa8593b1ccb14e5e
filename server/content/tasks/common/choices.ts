/** Questions with options, as several types have them. */
import { type Choice, optionsOf } from '../../choice.ts';
import { sound } from '../../media.ts';
import type { Answer } from './task.ts';

export const choice = (marks: number, question: Choice): Answer => ({
  marks,
  right: question.right,
  file: {
    title_text: question.text,
    analyze: question.why,
    answer: [[question.right]],
    ext: { choose_list: optionsOf(question) },
  },
});

/** The same, read out before it is answered. */
export function heardChoice(marks: number, question: Choice): Answer {
  const { file, ...rest } = choice(marks, question);
  return { ...rest, file: { ...file, title_audio: sound(question.text) } };
}
