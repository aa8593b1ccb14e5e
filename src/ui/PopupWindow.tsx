import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { onAbort } from '@/platform/abort';
import { nav } from '@/platform/nav';
import css from './PopupWindow.module.css';
import { placeBelow } from './placement';

/**
 * A small floating view over the page, as a rule a menu. It closes its route with the choice; a tap
 * beside it closes it without one.
 */
export const PopupWindow = {
  /** Opens the view below an element of the page. */
  showBelow<Choice>(view: ReactNode, anchor: Element): Promise<Choice | undefined> {
    return nav.open<Choice>(<Anchored anchor={anchor}>{view}</Anchored>, {
      layer: 'menu',
      barrierCloses: true,
    }).result;
  },

  /**
   * Opens the view near the right edge, `bottom` above the safe area, over a dimmed page. An abort
   * closes it without a choice.
   */
  showAtRightEdge<Choice>(
    view: ReactNode,
    bottom: number,
    signal: AbortSignal,
  ): Promise<Choice | undefined> {
    const route = nav.open<Choice>(
      <div
        className={css.fixed}
        style={{ bottom: `calc(${bottom}px + env(safe-area-inset-bottom))` }}
      >
        {view}
      </div>,
      { layer: 'menu', barrier: 'var(--barrier)', barrierCloses: true },
    );
    onAbort(signal, () => route.close());
    return route.result;
  },
};

interface AnchoredProps {
  anchor: Element;
  children: ReactNode;
}

function Anchored({ anchor, children }: AnchoredProps) {
  const box = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const popup = box.current;
    const screen = popup?.offsetParent?.getBoundingClientRect();
    if (!popup || !screen || !anchor.isConnected) return;
    const { x, y, width, height } = anchor.getBoundingClientRect();
    const { left, top } = placeBelow(
      { x: x - screen.x, y: y - screen.y, width, height },
      popup.getBoundingClientRect(),
      screen,
    );
    // Boxes are measured on the screen, where a tablet shows everything larger.
    const { currentCSSZoom = 1 } = popup;
    popup.style.left = `${left / currentCSSZoom}px`;
    popup.style.top = `${top / currentCSSZoom}px`;
  }, [anchor]);

  return (
    <div ref={box} className={css.anchored}>
      {children}
    </div>
  );
}
