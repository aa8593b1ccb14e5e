import type { ReactNode } from 'react';
import { MascotSays } from '@/ui/MascotSays';
import css from './CommentedCard.module.css';

/** What the mascot says of something, and in which mood. */
export interface Remark {
  title: string;
  words?: string;
  picture?: string;
}

interface Props extends Remark {
  children: ReactNode;
}

/** A card on which the mascot stands and says what it thinks of it. */
export const CommentedCard = ({ words, children, ...mascot }: Props) => (
  <div className={css.page}>
    <MascotSays {...mascot}>{words}</MascotSays>
    <article className={css.card}>{children}</article>
  </div>
);
