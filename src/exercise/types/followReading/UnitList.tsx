import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { useController } from '@/platform/nav';
import { isScored } from '../../model/records';
import { ScoreBadge } from '../common/ScoreBadge';
import { UnitControls } from '../common/UnitControls';
import { FollowReadingController } from './FollowReadingController';
import css from './UnitList.module.css';
import { UnitText } from './UnitText';

/** All units below each other. The current one has the buttons, and stays in sight. */
export const UnitList = observer(() => {
  const { item, stage, runner } = useController(FollowReadingController);
  const isSummary = stage === 'summary';
  const current = useRef<HTMLLIElement>(null);
  const { curIndex } = item;

  useEffect(() => {
    const unit = current.current;
    if (!unit || curIndex === 0) return;
    // A long text is read from its first line.
    const isLong = unit.offsetHeight > (unit.parentElement?.clientHeight ?? 0);
    unit.scrollIntoView({ behavior: 'smooth', block: isLong ? 'start' : 'center' });
  }, [curIndex]);

  return (
    <ol className={css.list}>
      {item.recordList.map((unit, at) => (
        <li
          key={unit.index}
          ref={at === curIndex ? current : undefined}
          className={css.unit}
          data-current={at === curIndex}
        >
          <button
            type="button"
            className={css.text}
            disabled={!isSummary || at === curIndex}
            onClick={() => runner.select(at)}
          >
            {unit.role && <b>{unit.role}:</b>}
            <UnitText unit={unit} className={css.words} withTenths />
            {isScored(unit) && <ScoreBadge score={unit.recordResult.score} />}
          </button>
          {at === curIndex && (
            <UnitControls
              runner={runner}
              hasOriginal={isSummary || runner.workMode !== 'speed'}
              canListen={isSummary}
            />
          )}
        </li>
      ))}
    </ol>
  );
});
