import type { ReactNode } from 'react';
import { BackButton } from '@/ui/BackButton';
import css from './QuestionFrame.module.css';

export interface FrameProps {
  title: string;
  onBack: () => void;
  /** Buttons on the right of the title. */
  buttons?: ReactNode;
  /** What stays at the bottom. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame around every question: title bar, body, and the bar at the bottom. */
export const QuestionFrame = ({ title, onBack, buttons, footer, children }: FrameProps) => (
  <div className={css.frame}>
    <header className={css.bar}>
      <BackButton onTap={onBack} />
      <h1>{title}</h1>
      {buttons}
    </header>
    <main className={css.body}>{children}</main>
    {footer}
  </div>
);
