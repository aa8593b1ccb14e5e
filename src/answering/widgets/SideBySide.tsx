import type { ReactNode, Ref } from 'react';
import css from './SideBySide.module.css';

interface Props {
  /** From `useEmblaCarousel`, which moves them. */
  viewport: Ref<HTMLDivElement>;
  /** The place of the view on the page. */
  current: number;
  /** For each view. */
  className?: string;
  children: ReactNode[];
}

/** Views to go through from side to side. Each scrolls by itself, and only the current one takes taps. */
export const SideBySide = ({ viewport, current, className = '', children }: Props) => (
  <div ref={viewport} className={css.viewport}>
    <div className={css.views}>
      {children.map((view, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a view is known by its place
        <section key={at} className={`${css.view} ${className}`} inert={at !== current}>
          {view}
        </section>
      ))}
    </div>
  </div>
);
