import type { ReactNode } from 'react';
import css from './StepBody.module.css';

interface Props {
  title?: string;
  /** What the questions are about: it stays in view above the rest. */
  material?: string;
  /** It is left out where it only says the title again. */
  text?: string;
  /** Paragraphs under the text; empty ones are left out. */
  lines?: readonly string[];
  children?: ReactNode;
}

/** The common look of a step: what to do, and what to read. */
export const StepBody = ({ title, material, text, lines = [], children }: Props) => (
  <>
    {title && <h2 className={css.title}>{title}</h2>}
    {material && <p className={css.material}>{material}</p>}
    <div className={css.content}>
      {text && text !== title && <p>{text}</p>}
      {lines.filter(Boolean).map((line) => (
        <p key={line}>{line}</p>
      ))}
      {children}
    </div>
  </>
);
