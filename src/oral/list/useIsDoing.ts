import { useReducer } from 'react';
import type { QuestionModule } from '@/base/modules';
import { exerciseManager, idList } from '@/exercise';
import { useUncovered } from '@/platform/nav';

/** Whether answers are saved on this device. That may have changed when the student comes back. */
export function useIsDoing(isSaved: () => boolean): boolean {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useUncovered(lookAgain);
  return isSaved();
}

export const isPracticeSaved = (
  module: QuestionModule,
  quesSubIds: readonly number[] | undefined,
): boolean =>
  exerciseManager.isExerciseDataCache(
    exerciseManager.fetchUniqueIdentify(module, idList(quesSubIds)),
  );
