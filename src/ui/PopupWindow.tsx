import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { onAbort } from '@/platform/abort';
import { nav } from '@/platform/nav';
import css from './PopupWindow.module.css';
import { type PopDirection, placeBeside } from './placement';

/**
 * A small floating view over the page, as a rule a menu. It closes its route with the choice; a tap
 * beside it closes it without one.
 */
export const PopupWindow = {
  /** Opens the view next to an element of the page. */
  showAtRelativeLocation<Choice>(
    view: ReactNode,
    anchor: Element,
    direction: PopDirection = 'bottom',
    offset = 0,
  ): Promise<Choice | undefined> {
    return nav.open<Choice>(
      <Anchored anchor={anchor} direction={direction} offset={offset}>
        {view}
      </Anchored>,
      { layer: 'menu', barrierCloses: true },
    ).result;
  },

  /**
   * Opens the view near the right edge, `bottom` above the safe area, over a dimmed page. An abort
   * closes it without a choice.
   */
  showAtAbsoluteLocation<Choice>(
    view: ReactNode,
    bottom: number,
    signal?: AbortSignal,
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
  direction: PopDirection;
  offset: number;
  children: ReactNode;
}

function Anchored({ anchor, direction, offset, children }: AnchoredProps) {
  const box = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const popup = box.current;
    const screen = popup?.offsetParent?.getBoundingClientRect();
    if (!popup || !screen || !anchor.isConnected) return;
    const { x, y, width, height } = anchor.getBoundingClientRect();
    const { left, top } = placeBeside(
      { x: x - screen.x, y: y - screen.y, width, height },
      popup.getBoundingClientRect(),
      screen,
      direction,
      offset,
    );
    // Boxes are measured on the screen, where a tablet shows everything larger.
    const { currentCSSZoom = 1 } = popup;
    popup.style.left = `${left / currentCSSZoom}px`;
    popup.style.top = `${top / currentCSSZoom}px`;
  }, [anchor, direction, offset]);

  return (
    <div ref={box} className={css.anchored}>
      {children}
    </div>
  );
}
