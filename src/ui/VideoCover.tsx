import { ImageNormal } from './ImageNormal';
import css from './VideoCover.module.css';

interface Props {
  image: string;
  /** As the student reads it. */
  duration: string;
  /** How far the student is with it. */
  state?: 'doing' | 'done';
  className?: string;
}

const stateNames = { doing: '进行中', done: '已完成' };

/** The cover of a film, with its length. */
export const VideoCover = ({ image, duration, state, className = '' }: Props) => (
  <span className={`${css.cover} ${className}`}>
    <ImageNormal name={image} fit="cover" className={css.picture} />
    {state && (
      <span className={css.state} data-state={state}>
        {stateNames[state]}
      </span>
    )}
    <span className={css.duration}>{duration || '00:00'}</span>
  </span>
);

interface TileProps extends Omit<Props, 'className'> {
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
