import { isEdition } from '@/base/edition';
import css from './NumberedRow.module.css';
import { Picture } from './Picture';

/** What the server knows of the student's last submission. */
interface Attempt {
  /** 1 once there is one. */
  isSubmit: number;
  /** A number or a text. */
  score: unknown;
  /** 2 when it is scored. */
  finishStatus: number;
}

interface Props {
  /** The row's place in its list, from 0. */
  at: number;
  title: string;
  /** What kind of thing it is. */
  kind?: string;
  attempt: Attempt;
  /** Answers are saved on this device: they count more than an earlier submission. */
  isDoing: boolean;
  onTap: () => void;
}

/** Something to answer in a list, with its number and what has become of it. */
export function NumberedRow({ at, title, kind, attempt, isDoing, onTap }: Props) {
  const isSubmitted = attempt.isSubmit === 1;
  return (
    <button type="button" className={css.row} onClick={onTap}>
      <span className={css.badge} data-done={isSubmitted} data-dark={isEdition('pellin')}>
        <Picture name={`paper/paper_scored_${(at % 6) + 1}`} />
        <b>{String(at + 1).padStart(2, '0')}</b>
      </span>
      <span className={css.text}>
        {kind && <span className={css.kind}>{kind}</span>}
        <span className={css.name}>{title}</span>
        {isSubmitted && !isDoing && <span className={css.score}>{resultOf(attempt)}</span>}
      </span>
      <Picture name="special/special_item_arrow" className={css.arrow} />
      {isDoing && <span className={css.inProgress}>进行中</span>}
    </button>
  );
}

function resultOf({ score, finishStatus }: Attempt): string {
  if (finishStatus !== 2) return '已做：评分中';
  const points = String(score ?? '');
  return points ? `已做：${points}分` : '已做';
}
