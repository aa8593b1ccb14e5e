import type { ReactNode } from 'react';
import css from './Page.module.css';

interface Props {
  /** The bar at the top, as a rule a `DefaultAppBar`. */
  bar?: ReactNode;
  /** What stays at the bottom while the content scrolls. */
  foot?: ReactNode;
  background?: string;
  children?: ReactNode;
}

/** A page that fills the screen: bar, scrolling content, foot. */
export function Page({ bar, foot, background, children }: Props) {
  return (
    <div className={css.page} style={{ background }}>
      {bar}
      <main className="scroller">{children}</main>
      {foot}
    </div>
  );
}
