import css from './TabTitle.module.css';

/** What the page of a tab is called, at its top. */
export const TabTitle = ({ children }: { children: string }) => (
  <h1 className={css.title}>{children}</h1>
);
