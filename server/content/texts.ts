/** The texts of all papers and practices: what a student could copy instead of writing. */
import { papers } from './papers/index.ts';
import { allPractices } from './practices.ts';

const textsIn = (value: unknown): string[] => {
  if (typeof value === 'string') return value.split(' ').length > 6 ? [value] : [];
  return typeof value === 'object' && value ? Object.values(value).flatMap(textsIn) : [];
};

const questions = [...papers, ...allPractices].flatMap((each) => each.questions);

export const texts = [...new Set(textsIn(questions.map(({ file, answers }) => [file, answers])))];
