/*
 * Draws the content of a unit inside the chooser of units: first the items that belong to no class
 * hour, then a section for each class hour. `Items` picks a cell by type, so recordings play in
 * their row while other items open through the controller. The text for an empty unit appears when
 * there are neither loose items nor class hours.
 */
import { observer } from 'mobx-react-lite';
import { idList, isPracticeBegun } from '@/exercise';
import { useController } from '@/platform/nav';
import { isPaperBegun } from '@/topic';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import list from '../list/OralList.module.css';
import { OralListCell } from '../list/OralListCell';
import { practiceState } from '../list/practiceState';
import { UnitChooser } from '../list/UnitChooser';
import { useIsDoing } from '../list/useIsDoing';
import { AudioCell } from './AudioCell';
import type { Item } from './api';
import { OralEduClassHourListController } from './OralEduClassHourListController';

/** What a unit of a teaching aid holds: exercises, papers and recordings, class hour by class hour. */
export const OralEduClassHourListPage = observer(() => {
  const unit = useController(OralEduClassHourListController);
  const { book, currentUnit, showUnitList } = unit;
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title={book.title} background="#fff" />}>
      <UnitChooser
        units={book.unitList}
        current={currentUnit}
        isOpen={showUnitList}
        onOpen={() => {
          // The units came with the route's arguments, so the chooser opens without a request.
          unit.showUnitList = true;
        }}
        onClose={(chosen) => unit.handleUnitListDismiss(chosen)}
      >
        <div className={list.list}>
          <LoadView load={unit.list.load}>
            {({ itemList, classHourList }) =>
              itemList.length || classHourList.length ? (
                <>
                  <Items items={itemList} unit={unit} />
                  {classHourList.map((hour, at) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: class hours may lack an id, and never move
                    <section key={at}>
                      <h2>{hour.name}</h2>
                      <Items items={hour.list} unit={unit} />
                    </section>
                  ))}
                </>
              ) : (
                <DefaultPage text="暂无内容~" />
              )
            }
          </LoadView>
        </div>
      </UnitChooser>
    </Page>
  );
});

interface ItemsProps {
  items: readonly Item[];
  /**
   * The whole controller is passed on, because the audio cell uses its `audio` and the other cell
   * its `onClickCell`.
   */
  unit: OralEduClassHourListController;
}

const Items = ({ items, unit }: ItemsProps) => (
  <div className="columns">
    {items.map((item, at) => {
      // Both cells take the same props, so the type alone decides. Anything that isn't audio gets
      // the cell for exercises and papers.
      const Cell = item.type === 'audio' ? AudioCell : OralEduClassHourListCell;
      // biome-ignore lint/suspicious/noArrayIndexKey: items of several kinds can have the same id, and never move
      return <Cell key={at} item={item} unit={unit} />;
    })}
  </div>
);

interface CellProps {
  item: Item;
  unit: OralEduClassHourListController;
}

/** An exercise or a paper. */
function OralEduClassHourListCell({ item, unit }: CellProps) {
  const { type, id, name, quesSubIds, score, totalPoints } = item;
  // A paper is looked up by its id, an exercise by the ids of its questions. That is why the two
  // kinds need different checks.
  const isDoing = useIsDoing(() =>
    type === 'exam'
      ? isPaperBegun('paper', id)
      : isPracticeBegun('eduTeachExercise', idList(quesSubIds)),
  );
  // The item is copied and not changed; in the copy the score becomes text and the total a number,
  // so a total of '10' turns into 10.
  const attempt = { ...item, score: String(score), totalPoints: Number(totalPoints) };
  const state = practiceState(attempt, isDoing);
  // Both kinds report the tap in the same way, and `onClickCell` tells them apart by type.
  return <OralListCell name={name} state={state} onTap={() => unit.onClickCell(item)} />;
}
