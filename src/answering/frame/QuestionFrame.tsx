import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StepRunner } from '../StepRunner';
import { BottomBar } from './BottomBar';
import css from './QuestionFrame.module.css';

interface Props {
  title: string;
  runner: StepRunner;
  /** In an examination no step can be cut short. */
  examination: boolean;
  /** Buttons on the right of the title. */
  buttons?: ReactNode;
  children: ReactNode;
}

/** The frame around every question: title bar, body, and the bar that tells what the step does. */
export const QuestionFrame = observer(
  ({ title, runner, examination, buttons, children }: Props) => (
    <div className={css.frame}>
      <header className={css.bar}>
        <button
          type="button"
          className={css.back}
          aria-label="返回"
          onClick={() => void runner.toBack()}
        >
          <svg width="12" height="20" viewBox="0 0 12 20" fill="none" aria-hidden>
            <path d="M10.5 1.5 2 10l8.5 8.5" stroke="currentColor" strokeWidth="2" />
          </svg>
        </button>
        <h1>{title}</h1>
        {buttons}
      </header>
      <main className={css.body}>{children}</main>
      {runner.current?.do !== 'record' && <BottomBar runner={runner} examination={examination} />}
      {runner.countIn > 0 && (
        <output className={css.countIn}>
          <b>{runner.countIn}</b>
        </output>
      )}
    </div>
  ),
);
