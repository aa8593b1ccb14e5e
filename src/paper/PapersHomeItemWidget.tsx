import { Statistics } from '@/base/Statistics';
import { nav } from '@/platform/nav';
import { ImageNormal } from '@/ui/ImageNormal';
import type { Papers } from './api';
import css from './PapersHomeItemWidget.module.css';

interface Props {
  papers: Papers;
  /** What the server is told of the list that a set was opened from, and what the statistics are. */
  from: string;
  statisticsFrom: string;
}

/** The arguments of "/paper/papers_details". */
export interface PapersDetailsArguments {
  collectionId: number;
  title: string;
  from: string;
}

/** The card of an exam set. It opens the papers of the set. */
export function PapersHomeItemWidget({ papers, from, statisticsFrom }: Props) {
  const { name, pic, examType, book, grade, total, lastDo } = papers;
  const open = () => {
    Statistics.onEvent('stu_main_paper', { from: statisticsFrom });
    const details: PapersDetailsArguments = { collectionId: papers.id, title: name, from };
    nav.push('/paper/papers_details', details);
  };
  return (
    <button type="button" className={css.card} onClick={open}>
      <ImageNormal name={pic || 'mentor/mentor_home_exam'} fit="fill" className={css.cover} />
      <span className={css.text}>
        {examType && <span className={css.category}>{examType}</span>}
        <span className={css.name}>{name}</span>
        <span className={css.labels}>
          {[book, grade, `共${total}套`].filter(Boolean).map((label) => (
            <span key={label}>{label}</span>
          ))}
        </span>
      </span>
      {lastDo === 1 && <span className={css.lastDid}>上次做过</span>}
    </button>
  );
}
