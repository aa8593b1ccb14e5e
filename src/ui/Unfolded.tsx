import type { ReactNode } from 'react';
import { useBack } from '@/platform/nav';
import css from './Unfolded.module.css';

interface Props {
  onClose: () => void;
  children: ReactNode;
}

/** Choices that unfold over what lies below their title. The back key folds them again. */
export function Unfolded({ onClose, children }: Props) {
  useBack(onClose);
  return (
    <div className={css.place}>
      <button type="button" className={css.barrier} aria-label="关闭" onClick={() => onClose()} />
      <div className={css.choices}>{children}</div>
    </div>
  );
}
