/*
 * Shows how much of a collection is done, above a paged list of its drills. The controller holds
 * the title, the counts and the list; the page reads them and hands a tapped drill back through
 * `start`. As an observer it renders again when an observable that it read changes.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { DoneCount } from '@/ui/DoneCount';
import { DefaultPage } from '@/ui/defaultPages';
import { NumberedRow } from '@/ui/NumberedRow';
import { PagedListView } from '@/ui/PagedListView';
import { ToDoPage } from '@/ui/ToDoPage';
import { SpecialDetailsController } from './SpecialDetailsController';
import css from './SpecialDetailsPage.module.css';

/** The drills of a collection. Each opens in the exam engine. */
export default observer(function SpecialDetailsPage() {
  const details = useController(SpecialDetailsController);
  const { title, collection, list } = details;
  // A drill without a paper name takes the collection's title for its own, and `kind` then carries
  // no title, so the same words aren't handed to a row twice.
  return (
    <ToDoPage title={`${title}专项`}>
      <DoneCount label="已做专项" finish={collection.finish} total={collection.total} />
      <PagedListView
        list={list}
        className={`columns ${css.list}`}
        empty={<DefaultPage text="暂无内容~" />}
      >
        {(special, at) => (
          <NumberedRow
            key={special.quesId}
            at={at}
            // What tells the drills apart is where they come from.
            title={special.paperName || title}
            kind={special.paperName && title}
            attempt={special}
            isDoing={special.isDoing}
            onTap={() => details.start(special)}
          />
        )}
      </PagedListView>
    </ToDoPage>
  );
});
