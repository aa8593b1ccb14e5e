/*
 * Lists the units and lets the runner decide which is current. Observers redraw the list when
 * curIndex moves, which shifts the buttons to another unit. In the summary a tap on a text goes to
 * runner.select, which changes curIndex and so closes the circle.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { inView } from '@/ui/inView';
import { isScored } from '../../model/records';
import { ScoreBadge } from '../common/ScoreBadge';
import { UnitControls } from '../common/UnitControls';
import { UnitText } from '../common/UnitText';
import { FollowReadingController } from './FollowReadingController';
import css from './UnitList.module.css';

/** All units below each other. The current one has the buttons, and stays in sight. */
export const UnitList = observer(() => {
  const { item, stage, runner } = useController(FollowReadingController);
  const isSummary = stage === 'summary';
  const { curIndex } = item;
  // The text button is enabled only in the summary and only on other units, so select isn't called
  // for the unit that is already current. The ref sits on the current item alone: when curIndex
  // moves, React calls inView with the newly current element.
  return (
    <ol className={css.list}>
      {item.recordList.map((unit, at) => (
        <li
          key={unit.index}
          ref={at === curIndex ? inView : undefined}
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
