import css from './DoneCount.module.css';
import { ProgressBar } from './ProgressBar';

interface Props {
  /** What is counted. */
  label: string;
  finish: number;
  total: number;
}

/** How many of a list's entries are done, in numbers and as a bar. */
export const DoneCount = ({ label, finish, total }: Props) => (
  <div className={css.count}>
    <p>
      {label}：<b>{finish}</b>/{total}
    </p>
    <ProgressBar done={finish} total={total} />
  </div>
);
