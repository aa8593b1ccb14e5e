import type { TopicItem } from '../api';

/** What a list says of a practice, and how it colours it. */
interface PracticeState {
  label?: string;
  look: 'open' | 'doing' | 'low' | 'middle' | 'high';
}

/** Answers that are saved on the device count more than an earlier submission. */
export function practiceState(
  { isSubmit, score = '0' }: Pick<TopicItem, 'isSubmit' | 'score'>,
  isDoing: boolean,
): PracticeState {
  if (isDoing) return { label: '进行中', look: 'doing' };
  if (isSubmit !== 1) return { look: 'open' };
  const points = Number.parseFloat(score);
  if (Number.isNaN(points)) return { label: score, look: 'open' };
  return {
    label: `${score}分`,
    look: points < 60 ? 'low' : points < 80 ? 'middle' : 'high',
  };
}
