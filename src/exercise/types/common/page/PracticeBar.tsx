import type { ReactNode } from 'react';
import { Button } from '@/ui/Button';
import css from './PracticeBar.module.css';

/** The bar under a practice. Its buttons stand at the two ends, a single one in the middle. */
export const PracticeBar = ({ children }: { children: ReactNode }) => (
  <footer className={css.bar}>{children}</footer>
);

/** Leads to another question, at either end of the bar. */
export const BarLink = ({ children, onTap }: { children: ReactNode; onTap: () => void }) => (
  <button type="button" className={css.link} onClick={onTap}>
    {children}
  </button>
);

/** Leads on from what is done. */
export const NextButton = ({ children, onTap }: { children: ReactNode; onTap: () => void }) => (
  <Button className={css.next} onClick={onTap}>
    {children}
  </Button>
);
