import { Picture } from './Picture';
import css from './ProgressBar.module.css';

interface Props {
  done: number;
  total: number;
  height?: number;
  /** Marks the place that the student has reached. */
  hasThumb?: boolean;
}

/** How much of something is done. */
export const ProgressBar = ({ done, total, height = 8, hasThumb = false }: Props) => (
  <span className={css.track} style={{ height }} data-thumb={hasThumb}>
    <span className={css.done} style={{ width: `${partOf(done, total) * 100}%` }}>
      {hasThumb && <Picture name="common/audio_drag_icon" className={css.thumb} />}
    </span>
  </span>
);

const partOf = (done: number, total: number) =>
  total > 0 ? Math.min(1, Math.max(0, done / total)) : 0;
