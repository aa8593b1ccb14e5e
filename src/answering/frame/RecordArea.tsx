import { observer } from 'mobx-react-lite';
import type { Recording } from '../Recording';
import css from './RecordArea.module.css';

interface Props {
  recording: Recording;
  /** In an examination the time alone ends a recording. */
  canFinish: boolean;
}

/** What stands under a question while the student speaks: the time, a wave, and the way to end. */
export const RecordArea = observer(({ recording, canFinish }: Props) => {
  const { phase, left } = recording;
  return (
    <section className={css.area} aria-live="polite">
      <p className={css.status}>
        {phase === 'tone' && '准备中...'}
        {phase === 'recording' && left > 0 && `录音中：${left}s`}
        {phase === 'evaluating' && '评分中...'}
      </p>
      {phase === 'recording' && <Wave />}
      <div className={css.end}>
        {phase === 'recording' && canFinish && (
          <button type="button" onClick={() => recording.finish()}>
            结束录音
          </button>
        )}
      </div>
    </section>
  );
});

/** A band and a line that run on without end: the drawing repeats after a third. */
const Wave = () => (
  <svg className={css.wave} viewBox="0 0 1125 35" preserveAspectRatio="none" aria-hidden>
    <path
      opacity="0.2"
      fill="currentColor"
      d="M0 17.5c125 31.5 250-31.5 375 0s250-31.5 375 0 250-31.5 375 0c-125-52.5-250 52.5-375 0s-250 52.5-375 0S125 70 0 17.5Z"
    />
    <path
      fill="none"
      stroke="currentColor"
      d="M0 17.5c125 31.5 250-31.5 375 0s250-31.5 375 0 250-31.5 375 0"
    />
  </svg>
);
