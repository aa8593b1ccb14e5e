import { ProgressBar } from '@/ui/ProgressBar';
import css from './UnitProgress.module.css';

/** Which of its units a question has come to, from 1. */
export const UnitProgress = ({ current, total }: { current: number; total: number }) => (
  <p className={css.progress}>
    <b>{current}</b>/{total}
    <ProgressBar done={current} total={total} height={4} />
  </p>
);
