import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { promptPlayer } from '@/platform/player';
import { ColumnBarLoading } from '@/ui/ColumnBarLoading';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { playSound } from '../playSound';
import css from './AudioPlayBlueRow.module.css';
import { useMedia } from './mediaSource';

interface Props {
  title?: string;
  /** An address, or a name of the question file. */
  audio: string;
}

/** A label and a small button that plays one sound, or stops it. Only one row plays at a time. */
export const AudioPlayBlueRow = observer(({ title, audio }: Props) => {
  const key = useId();
  const source = useMedia(audio);
  const isPlaying = promptPlayer.playing === key;

  const toggle = () => {
    promptPlayer.stop();
    if (isPlaying) return;
    if (source) void playSound(source, { key });
    else toast('音频为空');
  };

  return (
    <span className={css.row}>
      {title}
      <button
        type="button"
        className={css.button}
        aria-label={isPlaying ? '停止' : '播放'}
        onClick={toggle}
      >
        {isPlaying ? (
          <span className={css.bars}>
            <ColumnBarLoading playing />
          </span>
        ) : (
          <Picture name="answer/audio_play" className={css.arrow} />
        )}
      </button>
    </span>
  );
});
