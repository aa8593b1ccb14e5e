import { useReducer } from 'react';
import { useUncovered } from '@/platform/nav';

/** Whether answers are saved on this device. That may have changed when the student comes back. */
export function useIsDoing(isSaved: () => boolean): boolean {
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useUncovered(lookAgain);
  return isSaved();
}
