import { useReducer } from 'react';
import type { QuestionModule } from '@/base/modules';
import { exerciseManager, idList } from '@/exercise';
import { useUncovered } from '@/platform/nav';

/** Whether answers are saved on this device. That may have changed when the student comes back. */
export function useIsDoing(module: QuestionModule, quesSubIds: readonly number[] | undefined) {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useUncovered(lookAgain);
  return exerciseManager.isExerciseDataCache(
    exerciseManager.fetchUniqueIdentify(module, idList(quesSubIds)),
  );
}
