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
