import { Children, type ReactNode } from 'react';
import { MainText } from './MainText';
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
export function StepBody({ title = '', material, text = '', lines = [], children }: Props) {
  // Question files often say the same in several places.
  const paragraphs = [...new Set([text, ...lines])].filter((each) => each && each !== title);
  const isAlone = paragraphs.length === 1 && !Children.toArray(children).length;
  return (
    <>
      {title && <h2 className={css.title}>{title}</h2>}
      {material && <p className={css.material}>{material}</p>}
      <div className={css.content}>
        {paragraphs.map((text) =>
          isAlone ? <MainText key={text} text={text} /> : <p key={text}>{text}</p>,
        )}
        {children}
      </div>
    </>
  );
}
