import type { ReactNode } from 'react';
import { BackButton } from '@/ui/BackButton';
import { placeFilm } from '../common/film';
import type { ClipPlayer } from './ClipPlayer';
import css from './DubbingFrame.module.css';

interface Props {
  clip: ClipPlayer;
  title?: string;
  onBack: () => void;
  /** Buttons on the right of the title. */
  buttons: ReactNode;
  children: ReactNode;
}

/** The frame around a clip: the clip itself with a bar over it, and below it what the page is for. */
export const DubbingFrame = ({ clip, title, onBack, buttons, children }: Props) => (
  <div className={css.frame}>
    <div className={css.screen} ref={(screen) => placeFilm(clip.video, screen)}>
      <header className={css.bar}>
        <BackButton onTap={onBack} />
        <h1>{title}</h1>
        {buttons}
      </header>
    </div>
    <div className={css.below}>{children}</div>
  </div>
);
