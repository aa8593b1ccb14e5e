/*
 * Draws a recording as a button with its length below. `progressOf` gives a progress just for the
 * recording played last, so the position and the slider appear there, while a tap goes to
 * `handlePlayAudio`, which decides between playing, pausing and going on.
 */
import { observer } from 'mobx-react-lite';
import { AudioSlider } from '@/answering/widgets/AudioSlider';
import { clockTime } from '@/base/text';
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import css from './AudioCell.module.css';
import type { Item } from './api';
import type { OralEduClassHourListController } from './OralEduClassHourListController';

interface Props {
  item: Item;
  /**
   * The cell needs nothing else of the controller.
   */
  unit: Pick<OralEduClassHourListController, 'audio'>;
}

/** A recording that plays in its row. The one that was played last shows where it stands. */
export const AudioCell = observer(({ item, unit: { audio } }: Props) => {
  // This is read while the observer renders, so a row redraws when another recording takes over.
  const progress = audio.progressOf(item);
  // A row without progress counts as not playing, so its label offers to play.
  const isPlaying = progress?.isPlaying ?? false;
  return (
    <div className={css.cell}>
      <button
        type="button"
        aria-label={`${isPlaying ? '暂停' : '播放'}，${item.name}`}
        onClick={() => void audio.handlePlayAudio(item)}
      >
        <ImageNormal name={item.pic} fit="cover" className={css.picture} />
        <b>{item.name}</b>
        <Picture name={isPlaying ? 'oral/oral_playing' : 'oral/oral_play_normal'} />
      </button>
      <div className={css.progress}>
        {progress && (
          <>
            {clockTime(progress.position)}
            <AudioSlider audio={progress} isThin />
          </>
        )}
        <span className={css.length}>{clockTime(item.duration)}</span>
      </div>
    </div>
  );
});
