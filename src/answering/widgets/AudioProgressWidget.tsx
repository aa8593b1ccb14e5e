/*
 * Draws the controls for one AudioProgress and hands every tap to it. The place, speed, loop and
 * folding all live in that object, and the observer draws the widget again when they change, so
 * the widget keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { clockTime } from '@/base/text';
import { Picture } from '@/ui/Picture';
import type { AudioProgress } from './AudioProgress';
import css from './AudioProgressWidget.module.css';
import { AudioSlider } from './AudioSlider';

interface Props {
  audio: AudioProgress;
  /** Plays it, where something else has to end first. */
  onPlay?: () => void;
}

/** The player of listening material. A tab under the panel folds it away and brings it back. */
export const AudioProgressWidget = observer(({ audio, onPlay }: Props) => {
  // Times are in milliseconds. The buttons that jump 5 seconds add to this position without
  // checking the ends, since `seek` clamps it: going back from 3000 asks for -2000 and lands on 0.
  const { position, duration, isPlaying, isCircleMode, isFolding, playRate } = audio;
  // Whole speeds get a decimal to look like the others: 1 shows as 1.0x, 1.25 as 1.25x.
  return (
    <section aria-label="听力播放器">
      {!isFolding && (
        <div className={css.panel}>
          <div className={css.progress}>
            {clockTime(position)}
            <AudioSlider audio={audio} />
            {clockTime(duration)}
          </div>
          <div className={css.controls}>
            <button
              type="button"
              aria-label="循环播放"
              aria-pressed={isCircleMode}
              onClick={() => audio.toggleCircleMode()}
            >
              <Picture name={`answer/audio_circle_${isCircleMode ? 'normal' : 'disable'}`} />
            </button>
            <button type="button" aria-label="后退5秒" onClick={() => audio.seek(position - 5000)}>
              <Picture name="answer/audio_backward" />
              <small>5</small>
            </button>
            <button
              type="button"
              className={css.play}
              aria-label={isPlaying ? '暂停' : '播放'}
              onClick={() => {
                // Pausing goes straight to the recording. Only starting can be taken over by
                // `onPlay`, which then has to start the sound itself, as `audio.play` isn't called
                // here.
                if (isPlaying) audio.pause();
                else if (onPlay) onPlay();
                else void audio.play();
              }}
            >
              <Picture name={`answer/audio_${isPlaying ? 'pause' : 'play'}`} />
            </button>
            <button type="button" aria-label="前进5秒" onClick={() => audio.seek(position + 5000)}>
              <Picture name="answer/audio_forward" />
              <small>5</small>
            </button>
            <button type="button" aria-label="播放速度" onClick={() => audio.nextPlayRate()}>
              <b>{Number.isInteger(playRate) ? playRate.toFixed(1) : playRate}x</b>
            </button>
          </div>
        </div>
      )}
      <button
        type="button"
        className={`low ${css.tab}`}
        aria-label={isFolding ? '展开播放器' : '收起播放器'}
        onClick={() => {
          // Folding removes the panel but doesn't touch the player, so a sound that is playing
          // goes on. As the flag belongs to the recording, the panel stays folded when the widget
          // is mounted again with the same one.
          audio.isFolding = !isFolding;
        }}
      >
        <Picture name={`answer/arrow_${isFolding ? 'down' : 'top'}`} />
      </button>
    </section>
  );
});
