import { observer } from 'mobx-react-lite';
import type { Recording } from '../Recording';
import css from './RecordArea.module.css';
import { Ring } from './RingButton';

interface Props {
  recording: Recording;
  /** In an examination the time alone ends a recording. */
  canFinish: boolean;
}

/** What the bottom bar shows while the student speaks: the time, a wave, and the way to end. */
export const RecordArea = observer(({ recording, canFinish }: Props) => {
  const { phase, left } = recording;
  const isOn = phase === 'recording';
  const canEnd = isOn && canFinish;
  const microphone = (
    <Ring
      icon={`exercise/recorder_${canEnd ? 'square' : 'mike'}`}
      size="large"
      isBusy={phase === 'evaluating'}
      progress={() => recording.progress}
      loudness={() => recording.loudness}
    />
  );
  return (
    <>
      {isOn && <Wave recording={recording} />}
      <p className={css.status} aria-live="polite">
        {(phase ?? 'tone') === 'tone' && '准备中...'}
        {isOn && left > 0 && `录音中：${left}s`}
        {phase === 'evaluating' && '评分中...'}
      </p>
      <div className={css.microphone}>
        {canEnd ? (
          <button type="button" onClick={() => recording.finish()}>
            {microphone}
            结束录音
          </button>
        ) : (
          microphone
        )}
      </div>
    </>
  );
});

/** A band and a line that run on without end, as high as the voice is loud. */
const Wave = observer(({ recording }: Pick<Props, 'recording'>) => (
  <svg
    className={css.wave}
    style={{ transform: `scaleY(${0.4 + recording.loudness})` }}
    viewBox="0 0 375 35"
    preserveAspectRatio="none"
    aria-hidden
  >
    {/* It repeats after 375. */}
    <g>
      <path
        opacity="0.2"
        fill="currentColor"
        d="M0 17.5c125 31.5 250-31.5 375 0s250-31.5 375 0c-125-52.5-250 52.5-375 0S125 70 0 17.5Z"
      />
      <path fill="none" stroke="currentColor" d="M0 17.5c125 31.5 250-31.5 375 0s250-31.5 375 0" />
    </g>
  </svg>
));
