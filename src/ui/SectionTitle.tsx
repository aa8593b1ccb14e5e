import type { ReactNode } from 'react';
import { Picture } from './Picture';
import css from './SectionTitle.module.css';

/** The title of a section of a tab, with a stroke in the edition's colour under it. */
export const SectionTitle = ({ children }: { children: ReactNode }) => (
  <h2 className={css.title}>
    <Picture name="home/home_title_background" className={css.underline} />
    {children}
  </h2>
);

interface HeadProps {
  title: string;
  /** Opens the list of all there is. */
  onShowAll?: () => void;
}

/** The top of a section that shows some of many things. */
export const SectionHead = ({ title, onShowAll }: HeadProps) => (
  <header className={css.head}>
    <SectionTitle>{title}</SectionTitle>
    {onShowAll && (
      <button type="button" onClick={onShowAll}>
        查看全部
        <Picture name="home/home_test_preparation_right" />
      </button>
    )}
  </header>
);
