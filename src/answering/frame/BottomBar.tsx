/*
 * Turns the runner's current step into the bar at the bottom: a recording area, moving bars, a
 * countdown or a tip, and mostly a button to go on. As an observer it is drawn again when the
 * observable runner state it reads changes. The helpers below choose the words from the step
 * alone.
 */
import { observer } from 'mobx-react-lite';
import { ColumnBarLoading } from '@/ui/ColumnBarLoading';
import type { StepRunner } from '../StepRunner';
import type { Plays, Step } from '../steps';
import css from './BottomBar.module.css';
import { RecordArea } from './RecordArea';

interface Props {
  runner: StepRunner;
  canSkip: boolean;
  canFinishRecording: boolean;
}

/** Tells what the step is doing, and lets the student go on early. */
export const BottomBar = observer(({ runner, canSkip, canFinishRecording }: Props) => {
  const { current: step, left, recording } = runner;
  if (!step) return null;
  // An empty tip also hides the play count, since both stand in the same span.
  const tip = tipOf(step);
  return (
    <footer className={css.bar}>
      {step.do === 'record' && <RecordArea recording={recording} canFinish={canFinishRecording} />}
      {(step.do === 'video' || (step.do === 'wait' && step.source)) && (
        <Bars playing={runner.playing} />
      )}
      {step.do === 'play' && (
        <>
          <Bars playing={runner.playing} />
          {tip && <span>{tip + playCount(step.plays)}</span>}
        </>
      )}
      {step.do === 'countdown' && step.show !== 'rest' && left > 0 && (
        <>
          <span className={css.seconds}>
            <b>{left}</b>s
          </span>
          {tip && <span>{tip}</span>}
        </>
      )}
      {step.do !== 'record' && (canSkip || step.do === 'wait') && (
        <button type="button" className={css[buttonOf(step).look]} onClick={() => runner.skip()}>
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

/** An instruction needs no words. Unlike it, what the question is about may be heard several times. */
function tipOf(step: Step): string {
  // `??` lets a step pass an empty tip to show the seconds alone.
  if (step.do === 'countdown') return step.tip ?? '请准备';
  return step.do === 'play' ? (step.tip ?? (step.plays ? '请听录音' : '')) : '';
}

/**
 * A `wait` step gets its button even without `canSkip`; a `record` step never does, as
 * `RecordArea` has its own way to end.
 */
function buttonOf(step: Step) {
  if (step.do === 'wait' && step.button) return { text: step.button, look: 'action' };
  return { text: step.do === 'countdown' && step.next ? '下一题' : '跳过', look: 'skip' };
}

/**
 * The second of three plays gives ' 2/3'; a single play gives nothing.
 */
const playCount = (plays?: Plays) =>
  plays && plays.times > 1 ? ` ${plays.current}/${plays.times}` : '';
