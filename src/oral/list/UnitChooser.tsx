/*
 * Shows the current unit's name as a button that opens and closes a list of units laid over the
 * children. Whether it is open and which unit is current belong to the parent: the component only
 * reports through onOpen and onClose. The children stay mounted while the list is open.
 */
import type { ReactNode } from 'react';
import { Picture } from '@/ui/Picture';
import { Unfolded } from '@/ui/Unfolded';
import type { UnitItem } from '../api';
import css from './UnitChooser.module.css';

interface Props {
  units: readonly UnitItem[];
  current: UnitItem;
  /**
   * Held by the parent, which has to change it in both callbacks.
   */
  isOpen: boolean;
  onOpen: () => void;
  /** Gets the unit that the student chose, or nothing. */
  onClose: (unit?: UnitItem) => void;
  /** What belongs to the current unit. */
  children: ReactNode;
}

/** The name of a unit above what belongs to it. A tap on it unfolds the book's units over the rest. */
export const UnitChooser = ({ isOpen, onOpen, children, ...list }: Props) => (
  <>
    <button
      type="button"
      className={css.unit}
      aria-expanded={isOpen}
      onClick={() => (isOpen ? list.onClose() : onOpen())}
    >
      <span>{list.current.name}</span>
      <Picture name="oral/unit_arrow_down" />
    </button>
    <div className={css.body}>
      {children}
      {isOpen && <UnitList {...list} />}
    </div>
  </>
);

function UnitList({ units, current, onClose }: Pick<Props, 'units' | 'current' | 'onClose'>) {
  // findIndex gives -1 if the current unit is not among the units; the first row is then marked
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
 * Kept outside the component so that the ref stays the same function between renders; a new one
 * each time would make React call it, and scroll, again. React may pass null when the row goes
 * away.
 */
const bringIntoView = (row: HTMLElement | null) => row?.scrollIntoView({ block: 'nearest' });

const Check = () => (
  <svg width="18" height="18" viewBox="0 0 18 18" fill="none" aria-hidden>
    <path d="m3 9.5 4 4 8-9" stroke="currentColor" strokeWidth="2" strokeLinecap="round" />
  </svg>
);
