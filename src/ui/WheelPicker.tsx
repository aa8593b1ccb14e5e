import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { onAbort } from '@/platform/abort';
import { useRoute } from '@/platform/nav';
import { openSheet } from './BottomSheet';
import css from './WheelPicker.module.css';

/** A row of a wheel, with the rows that the next wheel shows for it. */
interface WheelRow {
  id: number;
  name: string;
  son?: readonly WheelRow[];
}

interface Options {
  /** How many wheels stand side by side. */
  count?: number;
  /** The row of each wheel that is chosen at first. */
  initial?: readonly number[];
  /** What stands below the wheels. */
  foot?: ReactNode;
}

/**
 * Lets the student choose from linked wheels in a sheet at the bottom. Gives the chosen row of each
 * wheel that has any, or nothing when the choice was cancelled.
 */
export function pickFromWheels(
  rows: readonly WheelRow[],
  options: Options,
  signal: AbortSignal,
): Promise<number[] | undefined> {
  const route = openSheet<number[]>(<WheelPicker rows={rows} {...options} />);
  onAbort(signal, () => route.close());
  return route.result;
}

function WheelPicker({
  rows,
  count = 1,
  initial = [],
  foot,
}: Options & { rows: readonly WheelRow[] }) {
  const route = useRoute<number[]>();
  const [turned, setTurned] = useState(initial);
  const chosen = Array.from({ length: count }, (_, at) => turned[at] ?? 0);
  const wheels = wheelsOf(rows, chosen);
  const filled = wheels.filter((wheel) => wheel.length > 0).length;
  return (
    <section className={css.sheet} role="dialog" aria-modal aria-label="请选择">
      <header className={css.bar}>
        <button type="button" onClick={() => route.close()}>
          取消
        </button>
        <button type="button" onClick={() => route.close(chosen.slice(0, filled))}>
          确定
        </button>
      </header>
      <div className={css.wheels}>
        <div className={css.band} style={{ width: `${(100 * filled) / count}%` }} />
        {wheels.map((wheel, at) => (
          <Wheel
            // biome-ignore lint/suspicious/noArrayIndexKey: a wheel is its place, whatever it shows
            key={at}
            rows={wheel}
            chosen={chosen[at] ?? 0}
            onTurn={(row) => setTurned([...chosen.slice(0, at), row])}
          />
        ))}
      </div>
      {foot}
    </section>
  );
}

/** Each wheel shows what belongs to the chosen row of the one before it. */
function wheelsOf(rows: readonly WheelRow[], chosen: readonly number[]) {
  const wheels = [rows];
  for (const row of chosen.slice(0, -1)) wheels.push(wheels.at(-1)?.[row]?.son ?? []);
  return wheels;
}

interface WheelProps {
  rows: readonly WheelRow[];
  chosen: number;
  onTurn: (row: number) => void;
}

const rowHeight = 44;

/** A list that snaps to its rows: the browser gives it the swing, the mouse wheel and the keys. */
function Wheel({ rows, chosen, onTurn }: WheelProps) {
  const list = useRef<HTMLDivElement>(null);

  // Rows that changed with another wheel put this one back to its chosen row.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows matter too
  useLayoutEffect(() => {
    const wheel = list.current;
    if (wheel && rowInBand(wheel) !== chosen) wheel.scrollTop = chosen * rowHeight;
  }, [rows, chosen]);

  return (
    <div
      ref={list}
      className={css.wheel}
      role="listbox"
      tabIndex={0}
      onScroll={({ currentTarget }) => {
        const row = Math.min(Math.max(0, rowInBand(currentTarget)), rows.length - 1);
        if (row >= 0 && row !== chosen) onTurn(row);
      }}
    >
      {rows.map(({ id, name }, at) => (
        <button
          key={id}
          type="button"
          role="option"
          aria-selected={at === chosen}
          tabIndex={-1}
          className={css.row}
          onClick={() => list.current?.scrollTo({ top: at * rowHeight, behavior: 'smooth' })}
        >
          {name}
        </button>
      ))}
    </div>
  );
}

const rowInBand = (wheel: HTMLElement) => Math.round(wheel.scrollTop / rowHeight);
