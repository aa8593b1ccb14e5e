/*
 * Frames the children it is given as a titled dialog; it holds no state, so the close button only
 * calls onClose, and the caller has to stop rendering the sheet there.
 */
import type { ReactNode } from 'react';
import { Picture } from '@/ui/Picture';
import css from './ChatSheet.module.css';

interface Props {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** A grey sheet with cards, over a conversation. */
export const ChatSheet = ({ title, onClose, children }: Props) => (
  <section className={css.sheet} role="dialog" aria-label={title}>
    <header className={css.bar}>
      <h2>{title}</h2>
      <button type="button" aria-label="关闭" onClick={onClose}>
        <Picture name="oral/select_book_close" />
      </button>
    </header>
    <div className={css.cards}>{children}</div>
  </section>
);
