/** What a list says of a practice, and how it colours it. */
export interface PracticeState {
  label?: string;
  look: 'open' | 'doing' | 'low' | 'middle' | 'high';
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
  if (isSubmit !== 1) return { look: 'open' };
  if (finishStatus !== 2) return { label: '评分中', look: 'open' };
  const points = Number.parseFloat(score);
  if (Number.isNaN(points)) return { label: score, look: 'open' };
  const share = points / totalPoints;
  return {
    label: `${score}分`,
    look: share < 0.6 ? 'low' : share < 0.8 ? 'middle' : 'high',
  };
}
