import { ImageNormal } from '@/ui/ImageNormal';
import type { Papers } from './api';
import css from './PapersHomeItemWidget.module.css';

interface Props {
  papers: Papers;
  onTap: () => void;
}

/** The card of an exam set. */
export function PapersHomeItemWidget({ papers, onTap }: Props) {
  const { name, pic, examType, book, grade, total, lastDo } = papers;
  return (
    <button type="button" className={css.card} onClick={onTap}>
      <ImageNormal name={pic} fit="fill" className={css.cover} />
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
