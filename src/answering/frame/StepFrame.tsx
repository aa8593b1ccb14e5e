import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StepRunner } from '../StepRunner';
import { BottomBar } from './BottomBar';
import { QuestionFrame } from './QuestionFrame';
import css from './StepFrame.module.css';

interface Props {
  title: string;
  runner: StepRunner;
  /** In an examination no step can be cut short. */
  examination: boolean;
  buttons?: ReactNode;
  children: ReactNode;
}

/** The frame of a question that runs in steps: the bar at the bottom tells what the step does. */
export const StepFrame = observer(({ title, runner, examination, buttons, children }: Props) => (
  <>
    <QuestionFrame
      title={title}
      onBack={() => void runner.toBack()}
      buttons={buttons}
      footer={
        runner.current &&
        runner.current.do !== 'record' && <BottomBar runner={runner} examination={examination} />
      }
    >
      {children}
    </QuestionFrame>
    {runner.countIn > 0 && (
      <output className={css.countIn}>
        <b>{runner.countIn}</b>
      </output>
    )}
  </>
));
