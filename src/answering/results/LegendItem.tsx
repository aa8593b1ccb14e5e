import type { ReactNode } from 'react';
import css from './LegendItem.module.css';

/** What a colour stands for, and how often it occurs. */
export const LegendItem = ({ color, children }: { color: string; children: ReactNode }) => (
  <span className={css.item}>
    <i className={css.dot} style={{ background: color }} />
    {children}
  </span>
);
