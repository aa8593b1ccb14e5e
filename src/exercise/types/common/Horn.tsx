import { Picture } from '@/ui/Picture';
import css from './Horn.module.css';

const frames = [1, 2, 3].map((frame) => `oral/dubbing_horn_anim0${frame}`);

/** Stands beside what can be heard, and moves while it sounds. */
export const Horn = ({ playing }: { playing: boolean }) => (
  <span className={css.horn} data-playing={playing}>
    {frames.map((name) => (
      <Picture key={name} name={name} />
    ))}
  </span>
);
