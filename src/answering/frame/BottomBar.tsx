import { observer } from 'mobx-react-lite';
import { ColumnBarLoading } from '@/ui/ColumnBarLoading';
import type { StepRunner } from '../StepRunner';
import type { Plays } from '../steps';
import css from './BottomBar.module.css';

interface Props {
  runner: StepRunner;
  examination: boolean;
}

/** Tells what the step is doing, a countdown or a sound, and lets the student go on early. */
export const BottomBar = observer(({ runner, examination }: Props) => {
  const { current: step, left } = runner;
  const tip = step && 'tip' in step ? step.tip : undefined;
  return (
    <footer className={css.bar}>
      {step?.do === 'play' && (
        <>
          <ColumnBarLoading playing={runner.playing} />
          {tip && <span className={css.tip}>{tip + playCount(step.plays)}</span>}
        </>
      )}
      {step?.do === 'countdown' && left > 0 && (
        <>
          <span className={css.seconds}>
            <b>{left}</b>s
          </span>
          {tip && <span className={css.tip}>{tip}</span>}
        </>
      )}
      {step && (!examination || step.do === 'wait') && (
        <button
          type="button"
          className={step.do === 'countdown' && step.next ? css.next : css.skip}
          onClick={() => runner.toJump()}
        >
          {step.do === 'countdown' && step.next ? '下一题' : '跳过'}
        </button>
      )}
    </footer>
  );
});

const playCount = (plays?: Plays) =>
  plays && plays.times > 1 ? ` ${plays.timed}/${plays.times}` : '';
