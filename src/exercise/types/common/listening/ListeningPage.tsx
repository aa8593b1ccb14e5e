/*
 * Lays out a question about a recording: the player on top, and the hint and the questions in a
 * scrolling area of their own below. The scroll position goes to the controller, which folds the
 * player when the student moves down.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AudioProgressWidget } from '@/answering/widgets/AudioProgressWidget';
import { MediaSource } from '@/answering/widgets/mediaSource';
import type { ExerciseBaseItem } from '../../../model/records';
import { PracticeFrame } from '../page/PracticeFrame';
import type { ListeningController } from './ListeningController';
import css from './ListeningPage.module.css';

interface Props {
  controller: ListeningController<ExerciseBaseItem>;
  /** What the student is to do. */
  hint: string;
  /**
   * They are drawn inside `MediaSource`, which hands them the session's `mediaOf`; media widgets
   * placed outside it would go without.
   */
  children: ReactNode;
}

/** The player of the recording, and below it what is asked about it. */
export const ListeningPage = observer(({ controller, hint, children }: Props) => (
  <PracticeFrame controller={controller}>
    <div className={css.player}>
      <AudioProgressWidget audio={controller.audio} />
    </div>
    <div
      className={css.questions}
      onScroll={({ currentTarget }) => controller.scrolled(currentTarget.scrollTop)}
    >
      <MediaSource value={controller.session.mediaOf}>
        {hint && <p>{hint}</p>}
        {children}
      </MediaSource>
    </div>
  </PracticeFrame>
));
