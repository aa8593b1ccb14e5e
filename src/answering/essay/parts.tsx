/** What the views of a corrected essay are made of. */
import type { ReactNode } from 'react';
import { Picture } from '@/ui/Picture';
import css from './parts.module.css';

export const AnalyzeItem = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.item}>
    <h3>{title}</h3>
    {children}
  </section>
);

/** Sentences of the essay, each with what became of it. */
export const Sentences = ({ none, children }: { none: string; children: ReactNode[] }) => (
  <ul className={css.sentences}>
    {children.length ? (
      children.map((sentence, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move, and a sentence may be there twice
        <li key={at}>{sentence}</li>
      ))
    ) : (
      <li className={css.note}>{none}</li>
    )}
  </ul>
);

interface CellProps {
  label: string;
  text: string;
  look?: 'fault' | 'mended';
}

export const SentenceCell = ({ label, text, look }: CellProps) => (
  <p className={css.cell} data-look={look}>
    <b>{label}</b>
    {text}
  </p>
);

/** Stands for what the server is still working out. */
export const AnalyzeLoading = () => (
  <div className={css.notice}>
    <Picture name="answer/writing_analyze_loading" />
    <p>正在全力生成批改结果</p>
    <p>你可以稍后再来看～</p>
  </div>
);

export const NoStudentAnswer = () => (
  <div className={css.notice}>
    <Picture name="topic/topic_analyze_no_support" />
    <p>考生未作答</p>
  </div>
);

export const AITip = () => <p className={css.tip}>AI生成的内容仅供参考</p>;
