import type { ReactNode } from 'react';
import css from './StepBody.module.css';

interface Props {
  title?: string;
  /** What the questions are about: it stays in view above the rest. */
  material?: string;
  text?: string;
  /** Paragraphs under the text. */
  lines?: readonly string[];
  children?: ReactNode;
}

/** The common look of a step: what to do, and what to read. */
export const StepBody = ({ title = '', material, text = '', lines = [], children }: Props) => (
  <>
    {title && <h2 className={css.title}>{title}</h2>}
    {material && <p className={css.material}>{material}</p>}
    <div className={css.content}>
      {/* Question files often say the same in several places. */}
      {[...new Set([text, ...lines])]
        .filter((paragraph) => paragraph && paragraph !== title)
        .map((paragraph) => (
          <p key={paragraph}>{paragraph}</p>
        ))}
      {children}
    </div>
  </>
);
