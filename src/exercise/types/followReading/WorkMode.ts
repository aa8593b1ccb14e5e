/** How a practice leads through its units. The student's choice holds for all practices. */
import { getPreference, savePreference } from '@/platform/files';

/** `follow` plays the original first, `speed` records at once, `correct` waits for a tap. */
export type WorkMode = 'follow' | 'speed' | 'correct';

export const workModeNames: Record<WorkMode, string> = {
  follow: '领读',
  speed: '速读',
  correct: '纠错',
};

const key = 'exercise_work_mode';

/** The mode that the student has chosen, or the one that is usual for a type. */
export function getWorkMode(usual: WorkMode): WorkMode {
  const chosen = getPreference(key, '');
  if (!chosen) return usual;
  return chosen === 'follow' || chosen === 'correct' ? chosen : 'speed';
}

export const saveWorkMode = (mode: WorkMode) => savePreference(key, mode);
