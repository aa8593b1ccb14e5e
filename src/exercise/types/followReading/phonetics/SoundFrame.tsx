import type { FrameProps } from '@/answering/frame/QuestionFrame';
import { BackButton } from '@/ui/BackButton';
import { placeFilm } from '../../common/film';
import css from './SoundFrame.module.css';
import type { TeachingVideo } from './TeachingVideo';

interface Props extends FrameProps {
  /** Runs once the title has been held for three seconds. */
  onHold?: () => void;
}

/** The frame of a page that teaches a sound: a card on the edition's colour. */
export const SoundFrame = ({ title, onBack, onHold, buttons, footer, children }: Props) => (
  <div className={css.frame}>
    <header className={css.bar}>
      <BackButton onTap={onBack} />
      <h1 onPointerDown={onHold && whileHeld(onHold)}>{title}</h1>
      {buttons}
    </header>
    <main className={css.card}>{children}</main>
    {footer}
  </div>
);

const whileHeld = (work: () => void) => () => {
  const timer = setTimeout(work, 3000);
  const end = () => clearTimeout(timer);
  window.addEventListener('pointerup', end, { once: true });
  window.addEventListener('pointercancel', end, { once: true });
};

interface LessonProps {
  film: TeachingVideo;
  /** Something else is to be heard. */
  isCovered?: boolean;
  symbol: string;
  rule: string;
}

/** How a sound is made: the film, the symbol, and what to do. */
export const SoundLesson = ({ film, isCovered, symbol, rule }: LessonProps) => (
  <>
    <div className={css.film} data-covered={isCovered} ref={(box) => placeFilm(film.video, box)} />
    <header className={css.sound}>
      {symbol && <p>{symbol}</p>}
      {rule && <h2>发音规则</h2>}
    </header>
    {rule && <p className={css.rule}>{rule}</p>}
  </>
);
