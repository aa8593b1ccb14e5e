import { type ReactNode, type TouchEvent, useRef, useState } from 'react';
import { SectionHead } from '@/ui/SectionTitle';
import css from './TalkRow.module.css';

interface Props {
  title: string;
  /** Where the cards come from: a book, or a tag. */
  from: string;
  onLookAll: () => void;
  children: ReactNode;
}

/** Some of the things to talk about, side by side, and the way to all of them. */
export const TalkRow = ({ title, from, onLookAll, children }: Props) => (
  <section className={css.section}>
    <div className={css.head}>
      <SectionHead title={title} onShowAll={onLookAll} />
      <p>{from}</p>
    </div>
    <StretchedRow onLookAll={onLookAll}>{children}</StretchedRow>
  </section>
);

/** From which pull past the end a tab says where it leads, and which one leads there. */
const shownFrom = 30;
const enough = 60;

/**
 * A row that scrolls. A browser doesn't say how far it is pulled past its end, so the finger does:
 * one that is put down there, and moves more sideways than up or down.
 */
function StretchedRow({ onLookAll, children }: Pick<Props, 'onLookAll' | 'children'>) {
  const start = useRef<Pick<Touch, 'clientX' | 'clientY'>>(undefined);
  const [pulled, setPulled] = useState(0);

  const grip = ({ currentTarget: row, touches }: TouchEvent<HTMLDivElement>) => {
    const isAtEnd = row.scrollLeft + row.clientWidth >= row.scrollWidth - 1;
    start.current = isAtEnd ? touches[0] : undefined;
  };
  const drag = ({ touches }: TouchEvent<HTMLDivElement>) => {
    const finger = touches[0];
    if (!start.current || !finger) return;
    const { clientX, clientY } = start.current;
    const distance = Math.max(0, clientX - finger.clientX - Math.abs(clientY - finger.clientY));
    // One pull leads there once.
    if (pulled < enough && distance >= enough) onLookAll();
    setPulled(distance);
  };
  const release = () => {
    start.current = undefined;
    setPulled(0);
  };

  return (
    <div className={css.frame}>
      <div
        className={css.row}
        style={{ transform: `translateX(${-Math.min(pulled, enough)}px)` }}
        onTouchStart={grip}
        onTouchMove={drag}
        onTouchEnd={release}
        onTouchCancel={release}
      >
        {children}
      </div>
      {pulled >= shownFrom && <span className={css.more}>查看更多</span>}
    </div>
  );
}
