/*
 * Draws the units as buttons in an unfolded panel, marks the current one and hands the tapped one
 * to `onClose`.
 */
import { Unfolded } from '@/ui/Unfolded';
import type { UnitItem } from '../api';
import css from './UnitList.module.css';

interface Props {
  units: readonly UnitItem[];
  current: UnitItem;
  /** Gets the unit that the student chose, or nothing. */
  onClose: (unit?: UnitItem) => void;
}

/** The units of a book, unfolded over the list below their title. */
export function UnitList({ units, current, onClose }: Props) {
  // A current unit that isn't listed gives -1, which becomes 0, so the first row is marked
  // instead.
  const selected = Math.max(
    0,
    units.findIndex(({ id }) => id === current.id),
  );

  return (
    <Unfolded onClose={onClose}>
      <ul className={css.units}>
        {units.map((unit, at) => (
          <li key={unit.id}>
            <button
              type="button"
              ref={at === selected ? bringIntoView : undefined}
              aria-current={at === selected}
              onClick={() => onClose(unit)}
            >
              <span>{unit.name}</span>
              {at === selected && <Check />}
            </button>
          </li>
        ))}
      </ul>
    </Unfolded>
  );
}

/**
 * Being defined outside the component, the ref stays the same function between renders, so React
 * calls it when a row gains or loses the mark and not on each render. It gets null on removal.
 */
const bringIntoView = (row: HTMLElement | null) => row?.scrollIntoView({ block: 'nearest' });

const Check = () => (
  <svg width="18" height="18" viewBox="0 0 18 18" fill="none" aria-hidden>
    <path d="m3 9.5 4 4 8-9" stroke="currentColor" strokeWidth="2" strokeLinecap="round" />
  </svg>
);
