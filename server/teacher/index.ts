/**
 * The English teacher: a process of its own that corrects sentences and essays. It takes seconds to
 * begin and much memory, so whoever needs a correction asks this one.
 */
import { ownProcess } from '../ownProcess/index.ts';

export const { correct, correctEssay } = ownProcess<typeof import('./work.ts')>(
  new URL('./work.ts', import.meta.url),
);
