import { observer } from 'mobx-react-lite';
import { ColumnBarLoading } from '@/ui/ColumnBarLoading';
import type { StepRunner } from '../StepRunner';
import type { Plays, Step } from '../steps';
import css from './BottomBar.module.css';

interface Props {
  runner: StepRunner;
  canSkip: boolean;
}

/** Tells what the step is doing, a countdown or a sound, and lets the student go on early. */
export const BottomBar = observer(({ runner, canSkip }: Props) => {
  const { current: step, left } = runner;
  const tip = step && 'tip' in step ? step.tip : undefined;
  return (
    <footer className={css.bar}>
      {(step?.do === 'video' || (step?.do === 'wait' && step.source)) && (
        <Bars playing={runner.playing} />
      )}
      {step?.do === 'play' && (
        <>
          <Bars playing={runner.playing} />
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
      {step && (canSkip || step.do === 'wait') && (
        <button type="button" className={css[buttonOf(step).look]} onClick={() => runner.toJump()}>
          {buttonOf(step).text}
        </button>
      )}
    </footer>
  );
});

const Bars = ({ playing }: { playing: boolean }) => (
  <span className={css.bars}>
    <ColumnBarLoading playing={playing} width={3.5} height={26} />
  </span>
);

function buttonOf(step: Step) {
  if (step.do === 'wait' && step.button) return { text: step.button, look: 'action' };
  if (step.do === 'countdown' && step.next) return { text: '下一题', look: 'next' };
  return { text: '跳过', look: 'skip' };
}

const playCount = (plays?: Plays) =>
  plays && plays.times > 1 ? ` ${plays.timed}/${plays.times}` : '';
