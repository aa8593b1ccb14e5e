import type { ReactNode } from 'react';
import css from './AnalyzedAnswer.module.css';
import { useSought } from './soughtAnswer';
import { AnalyzeAnswer } from './textBoxes';

interface Props {
  id: string;
  /** What the student has answered; nothing when they haven't. */
  own: string | undefined;
  isRight: boolean;
  correct: string;
  /** Why it is right. */
  analyze: string;
  /** The question. */
  children: ReactNode;
}

/** A question that is either right or wrong, with the student's answer beside the right one. */
export const AnalyzedAnswer = ({ id, own, isRight, correct, analyze, children }: Props) => (
  <section ref={useSought(id)} className={css.item}>
    {children}
    <p className={css.own}>
      我的答案：<b data-right={isRight}>{own || '未做'}</b>
    </p>
    <p>正确答案：{correct}</p>
    {analyze && <AnalyzeAnswer analyze={analyze} />}
  </section>
);
