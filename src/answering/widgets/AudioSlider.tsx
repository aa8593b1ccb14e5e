import { observer } from 'mobx-react-lite';
import { Picture } from '@/ui/Picture';
import type { AudioProgress } from './AudioProgress';
import css from './AudioSlider.module.css';

interface Props {
  audio: AudioProgress;
  /** For a row of a list, where the slider isn't the main thing. */
  isThin?: boolean;
}

/** Where a recording stands, and the way to another place in it. */
export const AudioSlider = observer(({ audio, isThin = false }: Props) => {
  const { position, duration } = audio;
  const share = duration > 0 ? Math.min(1, position / duration) * 100 : 0;
  return (
    <span className={css.slider} data-thin={isThin}>
      <span className={css.track}>
        <span
          className={css.played}
          style={{ clipPath: `inset(0 ${100 - share}% 0 0 round 5px)` }}
        />
        <span className={css.thumb} style={{ left: `${share}%` }}>
          <Picture name="common/audio_drag_icon" />
        </span>
      </span>
      <input
        type="range"
        aria-label="播放进度"
        max={duration}
        value={position}
        onChange={({ target }) => audio.drag(target.valueAsNumber)}
        ref={(input) => {
          // React's own event comes with every move; this one, when the student lets go.
          const drop = () => input && audio.seek(input.valueAsNumber);
          input?.addEventListener('change', drop);
          return () => input?.removeEventListener('change', drop);
        }}
      />
    </span>
  );
});
