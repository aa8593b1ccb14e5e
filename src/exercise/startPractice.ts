import type { Route } from '@/platform/nav';
import { exerciseManager } from './ExerciseManager';
import { exerciseFlow } from './flow';
import { loadPractice } from './loading/loadPractice';
import type { Practice } from './model/ExerciseDelver';

interface Opening {
  /** The page that the practice takes the place of. */
  place?: Route;
  /** Ends when the student leaves the page that the practice is opened from. */
  signal?: AbortSignal;
}

let isStarting = false;

/** Does what the function of the same name in `index.ts` promises. One practice starts at a time. */
export async function startPractice(
  practice: Omit<Practice, 'uniqueIdentify' | 'moduleId'>,
  opening: Opening,
): Promise<void> {
  if (isStarting) return;
  isStarting = true;
  try {
    const { moduleType, quesSubIds } = practice;
    const uniqueIdentify = exerciseManager.fetchUniqueIdentify(moduleType, quesSubIds);
    const delver = await loadPractice({ ...practice, uniqueIdentify, moduleId: -1 });
    if (delver) await exerciseFlow.open(delver, opening);
  } finally {
    isStarting = false;
  }
}
