import { useEffect, useRef } from 'react';
import css from './ColumnBarLoading.module.css';

/** The heights that each bar passes through in a cycle, as parts of the highest. */
const heights = [
  [0.01, 0.7, 0.4, 0.05, 0.95, 0.3, 0.9, 0.4, 0.15, 0.18, 0.75, 0.01],
  [0.4, 0.95, 0.3, 0.9, 0.4, 0.15, 0.18, 0.75, 0.01, 0, 0.7, 0.4],
  [0.3, 0.4, 0.15, 0.18, 0.75, 0.01, 0, 0.7, 0.4, 0.05, 0.95, 0.3],
  [0.15, 0.75, 0.01, 0, 0.7, 0.4, 0.05, 0.95, 0.3, 0.9, 0.4, 0.15],
];
const cycle: KeyframeAnimationOptions = {
  duration: 3000,
  easing: 'ease-in-out',
  iterations: Number.POSITIVE_INFINITY,
};
const lowered = (height = 0) => `translateY(${(1 - height) * 100}%)`;

interface Props {
  /** The bars rise and fall while a sound plays, and rest otherwise. */
  playing: boolean;
  /** Of one bar. */
  width?: number;
  height?: number;
}

/** Four bars like a level meter. They fill the width that they are given. */
export function ColumnBarLoading({ playing, width = 2.5, height = 14 }: Props) {
  const meter = useRef<HTMLSpanElement>(null);

  useEffect(() => {
    if (!playing || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const moving = heights.map((bar, at) =>
      meter.current?.children[at]?.animate(
        bar.map((part) => ({ transform: lowered(part) })),
        cycle,
      ),
    );
    return () => {
      for (const each of moving) each?.cancel();
    };
  }, [playing]);

  return (
    <span ref={meter} className={css.meter} style={{ height }}>
      {heights.map((bar) => (
        <span key={bar.join()} style={{ width, transform: lowered(bar[0]) }} />
      ))}
    </span>
  );
}
