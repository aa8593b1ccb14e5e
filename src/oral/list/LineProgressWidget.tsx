/*
 * Draws a track filled to a given share, with progress limited to 0 to 1: 0.25 fills 25%, 1.3
 * fills 100%.
 */
import { Picture } from '@/ui/Picture';
import css from './LineProgressWidget.module.css';

interface Props {
  /** How much is done; 1 is all of it. */
  progress: number;
}

export const LineProgressWidget = ({ progress }: Props) => (
  <div className={css.track}>
    <div className={css.done} style={{ width: `${Math.min(1, Math.max(0, progress)) * 100}%` }}>
      <Picture name="common/audio_drag_icon" className={css.thumb} />
    </div>
  </div>
);
