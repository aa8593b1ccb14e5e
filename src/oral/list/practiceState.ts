import { type Level, levelOf } from '@/ui/levelOf';

/** What a list says of a practice, and how it colours it. */
export interface PracticeState {
  label?: string;
  look?: 'doing' | Level;
}

/** What the server knows of the last submission. */
interface Attempt {
  /** 1 once there is one. */
  isSubmit: number;
  score?: string;
  totalPoints?: number;
  /** 2 when it is scored. */
  finishStatus?: number;
}

/** Answers that are saved on the device count more than an earlier submission. */
export function practiceState(
  { isSubmit, score = '0', totalPoints = 100, finishStatus = 2 }: Attempt,
  isDoing: boolean,
): PracticeState {
  if (isDoing) return { label: '进行中', look: 'doing' };
  if (isSubmit !== 1) return {};
  if (finishStatus !== 2) return { label: '评分中' };
  const points = Number.parseFloat(score);
  if (Number.isNaN(points)) return { label: score };
  return { label: `${score}分`, look: levelOf((100 * points) / totalPoints) };
}
