/**
 * The drills: single questions, each practised for itself. Every question of the exam papers is one,
 * and so is every task of the books beside this file.
 */
import {
  type ExamSetFile,
  examSets,
  type Paper,
  type PaperFile,
  toPaper,
} from '../papers/index.ts';
import type { Task } from '../tasks/common/task.ts';
import { dailyWords } from './dailyWords.ts';
import grade7 from './grade7.ts';
import grade8 from './grade8.ts';
import grade9 from './grade9.ts';

/** Tasks that are found as drills only. */
export interface DrillBook
  extends Pick<ExamSetFile, 'id' | 'name' | 'type'>,
    Pick<PaperFile, 'difficulty'> {
  /** Without one, the drills are for every grade. */
  grade?: number;
  tasks: Task[];
}

/** A paper with a single question. */
export interface Drill extends Paper, Pick<DrillBook, 'grade' | 'type'> {
  /** What the student listens to, says or writes: 1, 2 or 3. */
  skill: number;
  /** Where the question comes from. */
  origin: string;
  originId: number;
}

const fromPapers = examSets.flatMap(({ grade, type, papers }) =>
  papers.map(
    ({ questions, isForEveryGrade, ...paper }): DrillBook => ({
      ...paper,
      type,
      grade: isForEveryGrade ? undefined : grade,
      tasks: questions,
    }),
  ),
);

export const drills = [...dailyWords, grade7, grade8, grade9, ...fromPapers].flatMap(toDrills);

function toDrills({ id, name, difficulty, grade, type, tasks }: DrillBook): Drill[] {
  return tasks.map((task, at) => {
    const skill = Number(task.biz[0]);
    const paper = toPaper({
      id: id * 100 + at + 1,
      name: task.name,
      difficulty,
      // What is written is looked over before it is handed in.
      answerSheet: skill === 3,
      groups: [{ title: name, tasks: [task] }],
    });
    return { ...paper, grade, type, skill, origin: name, originId: id };
  });
}

/** The kinds of question, in the order of their codes. A kind is known by its place, from 1. */
export const kinds = [
  ...new Set(
    drills
      .map(({ name, questions: [question] }) => [question?.biz ?? '', name] as const)
      .sort(([one], [other]) => one.localeCompare(other))
      .map(([, name]) => name),
  ),
];
