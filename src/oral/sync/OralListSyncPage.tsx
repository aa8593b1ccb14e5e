import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import { OralList } from '../list/OralList';
import { OralListSyncController } from './OralListSyncController';
import css from './OralListSyncPage.module.css';
import { UnitList } from './UnitList';

/** The practices of a textbook's unit, section by section. */
export const OralListSyncPage = observer(() => {
  const sync = useController(OralListSyncController);
  const { list, selectUnit, unitList, isShowUnitList } = sync;
  const { finish, total } = list.load.data ?? { finish: 0, total: 0 };
  return (
    <>
      <button
        type="button"
        className={css.unit}
        aria-expanded={isShowUnitList}
        onClick={() => void sync.onClickChangeUnit()}
      >
        <span>{selectUnit.name}</span>
        <Picture name="oral/unit_arrow_down" />
      </button>
      <div className={css.body}>
        <div className={css.progress}>
          <ProgressBar done={finish} total={total} hasThumb />
          <span>
            <b>{finish}</b>/{total}题
          </span>
        </div>
        <OralList list={list} onTap={(section, item) => void sync.onClickCell(section, item)} />
        {isShowUnitList && (
          <UnitList
            units={unitList}
            current={selectUnit}
            onClose={(unit) => sync.handleUnitListDismiss(unit)}
          />
        )}
      </div>
    </>
  );
});
