/*
 * Keeps a carousel and the store's `unitIndex` in step, in both directions. A swipe makes the
 * carousel report its new place, which goes to `turnTo`; an arrow calls `turnTo` itself, and an
 * effect then scrolls the carousel after it. This does not go round in circles, since `turnTo`
 * ignores the unit already in view.
 */
import useEmblaCarousel from 'embla-carousel-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ImageNormal } from '@/ui/ImageNormal';
import { Picture } from '@/ui/Picture';
import type { SyncAI } from './SyncAI';
import css from './UnitPager.module.css';

/** The pictures of the units, to swipe or step through. */
export const UnitPager = observer(({ syncAI }: { syncAI: SyncAI }) => {
  const { unitList, unitIndex } = syncAI;
  // Held from the first render: an index that changed with each turn would change the carousel's
  // options and make it initialise again.
  const [startIndex] = useState(unitIndex);
  const [viewport, pager] = useEmblaCarousel({ startIndex, duration: 20 });

  useEffect(() => {
    if (!pager) return;
    const turn = () => syncAI.turnTo(pager.selectedScrollSnap());
    // Out of sight, behind another tab, the pager has no width and loses its place.
    const restore = () => pager.scrollTo(syncAI.unitIndex, true);
    // Both handlers read the store when they are called, so they need not be attached again for
    // each unit. `off` must get the same functions as `on`.
    pager.on('select', turn).on('reInit', restore);
    return () => {
      pager.off('select', turn).off('reInit', restore);
    };
  }, [pager, syncAI]);

  // `pager` is undefined until the carousel is set up, hence its place among the dependencies.
  useEffect(() => pager?.scrollTo(unitIndex), [pager, unitIndex]);

  return (
    <div className={css.pager}>
      <div ref={viewport} className={css.viewport}>
        <div className={css.units}>
          {unitList.map(({ id, pic }) => (
            <div key={id} className={css.unit}>
              <ImageNormal name={pic} fit="cover" className={css.picture} />
            </div>
          ))}
        </div>
      </div>
      <div className={css.title}>
        <Arrow to="left" isEnd={unitIndex === 0} onTap={() => syncAI.turnTo(unitIndex - 1)} />
        <h3 aria-live="polite">{unitList[unitIndex]?.name}</h3>
        <Arrow
          to="right"
          isEnd={unitIndex === unitList.length - 1}
          onTap={() => syncAI.turnTo(unitIndex + 1)}
        />
      </div>
    </div>
  );
});

export const UnitPlace = () => <div className={css.pager} />;

interface ArrowProps {
  to: 'left' | 'right';
  /** There is no further unit on this side. */
  isEnd: boolean;
  onTap: () => void;
}

const Arrow = ({ to, isEnd, onTap }: ArrowProps) => (
  <button
    type="button"
    aria-label={to === 'left' ? '上一单元' : '下一单元'}
    disabled={isEnd}
    onClick={onTap}
  >
    <Picture name={`exercise/arrow_${to}_${isEnd ? 'normal' : 'light'}`} />
  </button>
);
