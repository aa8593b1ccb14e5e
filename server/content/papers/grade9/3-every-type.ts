/** A question of every type that the app knows, with short times: the samples in `../../tasks`. */
import { readdirSync } from 'node:fs';
import type { Task } from '../../tasks/common/task.ts';
import type { PaperFile } from '../index.ts';

const folder = new URL('../../tasks/', import.meta.url);
const files = readdirSync(folder).filter((name) => name.endsWith('.ts'));
const tasks = await Promise.all(
  files.map(async (name) => {
    const { samples } = await import(/* @vite-ignore */ new URL(name, folder).href);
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
  groups: Object.entries(groups).map(([digit, title]) => ({
    title,
    tasks: tasks.flat().filter(({ biz }) => biz.startsWith(digit)),
  })),
} satisfies PaperFile;
