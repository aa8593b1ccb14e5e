import type { ReactNode } from 'react';
import css from './FootBar.module.css';

/** The ways on from a page: buttons side by side at its lower edge. */
export const FootBar = ({ children }: { children: ReactNode }) => (
  <footer className={css.bar}>{children}</footer>
);
