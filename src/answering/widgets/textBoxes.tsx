/** The grey boxes beside an answer: what it should say, why, and what the question gave. */
import type { ReactNode } from 'react';
import css from './textBoxes.module.css';

/** The model answers, but for empty ones. Several of them stand in a list with points. */
export function AnalyzeReferenceAnswer({ answers }: { answers: readonly string[] }) {
  const shown = answers.filter(Boolean);
  return (
    <Box title="参考答案">
      <ul className={css.answers} data-single={shown.length === 1}>
        {shown.map((answer) => (
          <li key={answer}>{answer}</li>
        ))}
      </ul>
    </Box>
  );
}

export const AnalyzeAnswer = ({ analyze }: { analyze: string }) => (
  <Box title="答案解析">{analyze}</Box>
);

const Box = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.box}>
    <h3 className={css.title}>{title}</h3>
    {children}
  </section>
);

/** The points to speak about, or another text that the question gave. */
export const TopicWidgetMainPoint = ({ title, content }: { title?: string; content: string }) => (
  <section className={css.points}>
    {title && <h3 className={css.heading}>{title}</h3>}
    {content}
  </section>
);
