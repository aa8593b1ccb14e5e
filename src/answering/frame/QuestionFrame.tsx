import type { ReactNode } from 'react';
import css from './QuestionFrame.module.css';

interface Props {
  title: string;
  onBack: () => void;
  /** Buttons on the right of the title. */
  buttons?: ReactNode;
  /** What stays at the bottom. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame around every question: title bar, body, and the bar at the bottom. */
export const QuestionFrame = ({ title, onBack, buttons, footer, children }: Props) => (
  <div className={css.frame}>
    <header className={css.bar}>
      <button type="button" className={css.back} aria-label="返回" onClick={onBack}>
        <svg width="12" height="20" viewBox="0 0 12 20" fill="none" aria-hidden>
          <path d="M10.5 1.5 2 10l8.5 8.5" stroke="currentColor" strokeWidth="2" />
        </svg>
      </button>
      <h1>{title}</h1>
      {buttons}
    </header>
    <main className={css.body}>{children}</main>
    {footer}
  </div>
);
