/**
 * The exam papers. Each folder beside this file is an exam set: `set.ts` tells about it, every other
 * `.ts` file is a paper, in the order of their names. How a question of each type is written stands
 * in `../tasks`; `npm run sounds` makes the sounds that the papers name.
 */
import { foldersBeside } from '../folders.ts';
import { type Sound, sound } from '../media.ts';
import type { Answer, Task } from '../tasks/common/task.ts';

export interface ExamSetFile {
  id: number;
  name: string;
  grade: number;
  type: (typeof paperTypes)[number];
  book: string;
  /** Also offered for the summer holidays. */
  forSummer?: boolean;
}

export interface PaperFile {
  id: number;
  name: string;
  /** From 0 to 1; the higher, the easier. */
  difficulty: string;
  /** The student checks all answers on a sheet before submitting. */
  answerSheet?: boolean;
  /** Its questions are drills for every grade, not just for that of its set. */
  isForEveryGrade?: boolean;
  groups: { title: string; tasks: Task[] }[];
}

export const paperTypes = ['单元练习', '期末考试', '中考模拟', '高考模拟'] as const;

export interface ExamSet extends ExamSetFile {
  /** An SVG drawing. */
  cover: string;
  papers: Paper[];
}

export interface Paper extends Omit<PaperFile, 'groups'> {
  /** Under this id the student's attempts are asked for. */
  masterId: number;
  marks: number;
  groups: { title: string; questions: Question[] }[];
  /** The questions of all groups: the pages of the paper. */
  questions: Question[];
}

/** A task in its place in a paper. */
export interface Question extends Task {
  id: number;
  marks: number;
  answers: NumberedAnswer[];
}

export interface NumberedAnswer extends Answer {
  id: string;
  /** The number that the paper prints before it. */
  number: number;
  /** The same number read aloud. */
  numberAudio?: Sound;
}

/** More than papers need, so that a new task doesn't leave the questions after it without their sounds. */
export const numberSounds = Array.from({ length: 80 }, (_, at) => sound(`Question ${at + 1}.`));

const folders = await foldersBeside<ExamSetFile, PaperFile>(import.meta.url, 'set.ts');

export const examSets: ExamSet[] = folders.map(({ about, cover, parts }) => ({
  ...about,
  cover,
  papers: parts.map(toPaper),
}));

export const papers = examSets.flatMap((set) => set.papers);

export function toPaper({ groups, ...paper }: PaperFile): Paper {
  let id = paper.id * 100;
  let number = 0;
  const numbered = groups.map(({ title, tasks }) => ({
    title,
    questions: tasks.map((task): Question => {
      id += 1;
      const answers = task.answers.map((answer, at) => {
        number += 1;
        return {
          number,
          ...answer,
          id: `${id}${String(at + 1).padStart(2, '0')}`,
          numberAudio: task.saysNumbers ? numberSounds[number - 1] : undefined,
        };
      });
      return { ...task, id, answers, marks: marksOf(answers) };
    }),
  }));
  const questions = numbered.flatMap((group) => group.questions);
  return {
    ...paper,
    masterId: paper.id + 50_000,
    groups: numbered,
    questions,
    marks: marksOf(questions),
  };
}

/** The full marks of answers or questions together. */
export function marksOf(parts: { marks: number }[]): number {
  return parts.reduce((sum, { marks }) => sum + marks, 0);
}
