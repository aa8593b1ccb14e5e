/*
 * Draws the controller's practices inside the chooser of units, under a bar that counts the
 * finished questions. Taps and the chosen unit go back to the controller, and its observable
 * fields make the page draw again.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { ProgressBar } from '@/ui/ProgressBar';
import { OralList } from '../list/OralList';
import { UnitChooser } from '../list/UnitChooser';
import { OralListSyncController } from './OralListSyncController';
import css from './OralListSyncPage.module.css';

/** The practices of a textbook's unit, section by section. */
export const OralListSyncPage = observer(() => {
  const sync = useController(OralListSyncController);
  const { list, selectUnit, unitList, isShowUnitList } = sync;
  const { data } = list.load;
  // The zeros hold the place until data arrives. Meanwhile the row is hidden but keeps its height,
  // so the list below doesn't jump.
  const { finish, total } = data ?? { finish: 0, total: 0 };
  return (
    <UnitChooser
      units={unitList}
      current={selectUnit}
      isOpen={isShowUnitList}
      onOpen={() => void sync.onClickChangeUnit()}
      onClose={(unit) => sync.handleUnitListDismiss(unit)}
    >
      <div className={css.progress} style={{ visibility: data ? undefined : 'hidden' }}>
        <ProgressBar done={finish} total={total} hasThumb />
        <span>
          <b>{finish}</b>/{total}题
        </span>
      </div>
      <OralList list={list} onTap={(section, item) => void sync.onClickCell(section, item)} />
    </UnitChooser>
  );
});
