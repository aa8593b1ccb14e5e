/** A question of every type that the app knows, with short times: the samples of the types. */
import { existsSync, readdirSync } from 'node:fs';
import type { PaperFile } from '../index.ts';
import type { Task } from '../task.ts';

const types = new URL('../../../../src/topic/types/', import.meta.url);
const files = readdirSync(types)
  .map((name) => new URL(`${name}/sample.ts`, types))
  .filter((file) => existsSync(file));
const tasks = await Promise.all(
  files.map(async ({ href }) => {
    const { samples } = await import(/* @vite-ignore */ href);
    return samples as Task[];
  }),
);

/** The first digit of a code tells how its questions are answered. */
const groups = { 1: '一、听力', 2: '二、口语', 3: '三、阅读与写作' };

export default {
  id: 3303,
  name: '题型大全：每种题型一道',
  difficulty: '0.75',
  isForEveryGrade: true,
  groups: Object.entries(groups)
    .map(([digit, title]) => ({
      title,
      tasks: tasks.flat().filter(({ biz }) => biz.startsWith(digit)),
    }))
    .filter((group) => group.tasks.length),
} satisfies PaperFile;
