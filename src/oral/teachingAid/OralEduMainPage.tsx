/*
 * Shows the student's current book above the list of its units, and leads from a unit to its class
 * hours. What is drawn comes from the controller; while it holds a chooser, the book picker takes
 * the place of the whole page. A tap on a unit passes the loaded units, the tapped one and the
 * book on as arguments of the class hour page.
 */
import { observer } from 'mobx-react-lite';
import { nav, useController } from '@/platform/nav';
import { DefaultPage } from '@/ui/defaultPages';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { HistoryBar } from '../HistoryBar';
import { openHistory } from '../history/HistoryHome';
import type { CurrentEduBookInfo, EduUnit } from './api';
import { ChooseEduHelpBookWidget } from './ChooseEduHelpBookWidget';
import { EduBook } from './EduBook';
import type { ClassHourArguments } from './OralEduClassHourListController';
import { OralEduClassHourListPage } from './OralEduClassHourListPage';
import { OralEduMainController } from './OralEduMainController';
import css from './OralEduMainPage.module.css';
import { summaryOf } from './summaryOf';

/** The student's teaching aid, with its units. */
export default observer(function OralEduMainPage() {
  const edu = useController(OralEduMainController);
  const { title, currentBook, chooser, unitList, emptyText } = edu;
  // Stands after the hook call, so that the hooks run in the same order with and without a
  // chooser.
  if (chooser) return <ChooseEduHelpBookWidget edu={edu} chooser={chooser} />;
  return (
    <Page
      background="var(--header)"
      bar={
        <HistoryBar
          title={title}
          onHistory={() => openHistory({ module: 'eduTeachExercise', categoryId: currentBook?.id })}
        />
      }
    >
      {currentBook && (
        <header className={css.book}>
          <EduBook book={currentBook} />
          <button type="button" onClick={() => void edu.changeBook(currentBook)}>
            切换教材
            <Picture name="home/home_test_preparation_right" />
          </button>
        </header>
      )}
      <LoadView load={unitList}>
        {(units) =>
          units.length && currentBook ? (
            <ul className={`columns ${css.units}`}>
              {units.map((unit) => (
                <li key={unit.id}>
                  <OralEduMainItem unit={unit} onTap={() => openUnit(unit, units, currentBook)} />
                </li>
              ))}
            </ul>
          ) : (
            <DefaultPage text={emptyText} />
          )
        }
      </LoadView>
    </Page>
  );
});

/**
 * Takes the book from its caller, which has checked that there is one.
 */
function openUnit(unit: EduUnit, unitList: EduUnit[], bookInfo: CurrentEduBookInfo): void {
  // A category name "A" and a book name "B" give the title "A B".
  const title = `${bookInfo.categoryName} ${bookInfo.name}`;
  const args: ClassHourArguments = { bookInfo, unitList, unit, title };
  nav.open(<OralEduClassHourListPage />, { args });
}

/**
 * The number in front is the label that the server sent, not the position in the list. The second
 * line is built from the unit's totals, so two of "section" and five of "sync" read 含2课时 | 5道题.
 */
const OralEduMainItem = ({ unit, onTap }: { unit: EduUnit; onTap: () => void }) => (
  <button type="button" className={css.unit} onClick={onTap}>
    <span className={css.index}>{unit.index}</span>
    <span className={css.text}>
      <b>{unit.name}</b>
      <span>{summaryOf(unit)}</span>
    </span>
    <Picture name="home/home_mentor_item_right" />
  </button>
);
