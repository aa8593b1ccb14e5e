import { type ComponentProps, type TouchEvent, useRef, useState } from 'react';
import css from './PullToRefresh.module.css';

interface Props extends ComponentProps<'div'> {
  refreshing: boolean;
  onRefresh: () => void;
}

/** How far the student pulls until letting go refreshes. */
const enough = 56;

/** A column that fills its place and scrolls. Pulled down at its top, it refreshes. */
export function PullToRefresh({ refreshing, onRefresh, className = '', children, ...rest }: Props) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const drag = (event: TouchEvent<HTMLDivElement>) => {
    // A carousel inside has taken the movement for itself.
    if (event.defaultPrevented) return;
    const { clientY } = event.touches[0] ?? { clientY: 0 };
    if (event.currentTarget.scrollTop > 0) start.current = undefined;
    else start.current ??= clientY;
    const distance = clientY - (start.current ?? clientY);
    setPulled(Math.max(0, Math.min(distance / 2, enough * 1.5)));
  };
  const release = () => {
    if (pulled >= enough) onRefresh();
    start.current = undefined;
    setPulled(0);
  };

  return (
    <div
      className={`scroller ${css.column} ${className}`}
      onTouchMove={drag}
      onTouchEnd={release}
      onTouchCancel={release}
      {...rest}
    >
      <div className={css.pull} style={{ height: refreshing ? enough : pulled }}>
        <RefreshRing spinning={refreshing} />
      </div>
      {children}
    </div>
  );
}

export const RefreshRing = ({ spinning }: { spinning: boolean }) => (
  <span className={css.ring} data-spinning={spinning} />
);
