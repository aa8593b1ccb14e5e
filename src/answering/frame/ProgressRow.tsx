import { ProgressBar } from '@/ui/ProgressBar';
import css from './ProgressRow.module.css';

interface Props {
  /** Which one the student has come to, from 1. */
  current: number;
  total: number;
  /** How much of the current one counts as done. */
  share?: number;
}

/** How far the student has come in several things that follow each other. */
export const ProgressRow = ({ current, total, share = 1 }: Props) => (
  <p className={css.progress}>
    <b>{current}</b>/{total}
    <ProgressBar done={current - 1 + share} total={total} height={4} />
  </p>
);
