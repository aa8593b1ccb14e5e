import type { ReactNode } from 'react';
import css from './MascotSays.module.css';
import { Picture } from './Picture';

interface Props {
  /** The mascot in another mood. */
  picture?: string;
  title: string;
  children?: ReactNode;
}

/** The mascot, and what it says to the student. */
export const MascotSays = ({ picture = 'learn/home_logo_jixiang', title, children }: Props) => (
  <div className={css.scene}>
    <Picture name={picture} className={css.mascot} />
    <p className={css.words}>
      <b>{title}</b>
      {children}
    </p>
  </div>
);
