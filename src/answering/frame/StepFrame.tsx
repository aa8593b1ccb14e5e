import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StepRunner } from '../StepRunner';
import { BottomBar } from './BottomBar';
import { QuestionFrame } from './QuestionFrame';
import css from './StepFrame.module.css';
import { useRunner } from './useRunner';

interface Props {
  title: string;
  runner: StepRunner;
  /** In an examination no step can be cut short. */
  canSkip: boolean;
  canFinishRecording?: boolean;
  buttons?: ReactNode;
  children: ReactNode;
}

/** The frame of a question that runs in steps: what the step does stands at the bottom. */
export const StepFrame = observer(
  ({ title, runner, canSkip, canFinishRecording = canSkip, buttons, children }: Props) => (
    <>
      <QuestionFrame
        title={title}
        onBack={useRunner(runner)}
        buttons={buttons}
        footer={
          <BottomBar runner={runner} canSkip={canSkip} canFinishRecording={canFinishRecording} />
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
  ),
);
