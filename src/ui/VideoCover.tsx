import type { ReactNode } from 'react';
import { ImageNormal } from './ImageNormal';
import { Picture } from './Picture';
import css from './VideoCover.module.css';

interface Props {
  /** The address of the picture, or a view that shows it. */
  image: ReactNode;
  /** As the student reads it. */
  duration: string;
  /** How far the student is with it. */
  state?: 'doing' | 'done';
  /** A tap plays it. */
  plays?: boolean;
}

const stateNames = { doing: '进行中', done: '已完成' };

/** The cover of a film, with its length. */
export const VideoCover = ({ image, duration, state, plays }: Props) => (
  <span className={css.cover}>
    <span className={css.picture}>
      {typeof image === 'string' ? <ImageNormal name={image} /> : image}
    </span>
    {plays && <Picture name="answer/video_to_play" className={css.play} />}
    {state && (
      <span className={css.state} data-state={state}>
        {stateNames[state]}
      </span>
    )}
    <span className={css.duration}>{duration || '00:00'}</span>
  </span>
);

interface TileProps extends Props {
  name: string;
  onTap: () => void;
}

/** A film to choose: its cover over its name. */
export const VideoTile = ({ name, onTap, ...cover }: TileProps) => (
  <button type="button" className={css.tile} onClick={onTap}>
    <VideoCover {...cover} />
    <span className={css.name}>{name}</span>
  </button>
);
