import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { Picture } from '@/ui/Picture';
import { ProgressBar } from '@/ui/ProgressBar';
import { OralListCell } from '../list/OralListCell';
import { OralListSyncController } from './OralListSyncController';
import css from './OralListSyncPage.module.css';
import { UnitList } from './UnitList';

/** The practices of a textbook's unit, section by section. */
export const OralListSyncPage = observer(() => {
  const sync = useController(OralListSyncController);
  const { load, selectUnit, unitList, isShowUnitList } = sync;
  const { finish, total } = load.data ?? { finish: 0, total: 0 };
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
        <div className={css.list}>
          <LoadView load={load}>
            {({ list }) =>
              list.length ? (
                list.map((section, at) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: sections may lack an id, and never move
                  <section key={at}>
                    {section.name && <h2>{section.name}</h2>}
                    <div className="columns">
                      {section.list.map((item, place) => (
                        <OralListCell
                          key={item.quesSubIds?.[0] ?? place}
                          module={sync.questionModule}
                          item={item}
                          onTap={() => void sync.onClickCell(section, item)}
                        />
                      ))}
                    </div>
                  </section>
                ))
              ) : (
                <DefaultPage text="暂无内容~" />
              )
            }
          </LoadView>
        </div>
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
