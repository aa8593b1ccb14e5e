export type Level = 'low' | 'middle' | 'high';

/** How good a score out of 100 is; less than 0 is none. As `data-level`, it colours the text. */
export function levelOf(score: number): Level | undefined {
  if (score < 0) return undefined;
  if (score < 60) return 'low';
  return score < 80 ? 'middle' : 'high';
}
