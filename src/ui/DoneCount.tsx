import css from './DoneCount.module.css';
import { MascotSays } from './MascotSays';
import { ProgressBar } from './ProgressBar';

interface Props {
  /** What is counted. */
  label: string;
  finish: number;
  total: number;
}

/** How many of a list's entries are done: the mascot keeps count. */
export const DoneCount = ({ label, finish, total }: Props) => (
  <div className={css.count}>
    <MascotSays title={`${label}：${finish}/${total}`}>{wordsFor(finish, total)}</MascotSays>
    <ProgressBar done={finish} total={total} />
  </div>
);

function wordsFor(finish: number, total: number): string {
  if (!finish) return '准备好了就开始吧！';
  return finish < total ? `还有${total - finish}个，加油！` : '全部做完了，真棒！';
}
