/*
 * Shows the student's past work with one list for each tab that the controller offers. All these
 * lists are rendered and those not selected are hidden, so a change of tab only changes `shown`.
 * The tab line needs at least two tabs; with homework alone the list stands without it. Rows are
 * keyed by homework and record together, because a homework done twice appears twice.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedListView } from '@/ui/PagedListView';
import { TabLine } from '@/ui/TabLine';
import { HistoryController } from './HistoryController';
import css from './HistoryHome.module.css';
import { MentorHistoryListItem } from './MentorHistoryListItem';

/** The student's past homework; some schools also list lessons and exams in the computer room. */
export const HistoryHome = observer(function HistoryHome() {
  const history = useController(HistoryController);
  const { tabs, lists, shown } = history;
  return (
    <Page bar={<DefaultAppBar title="历史记录" />}>
      {tabs.length > 1 && (
        <TabLine
          tabs={tabs}
          selected={shown}
          onSelect={(kind) => {
            // Set on the controller, since the `shown` above is only the value of this render. It
            // also decides which list is renewed when the student comes back.
            history.shown = kind;
          }}
        />
      )}
      {tabs.map(({ key }) => (
        <div key={key} className={css.list} hidden={key !== shown}>
          <PagedListView
            list={lists[key]}
            className={css.rows}
            empty={<DefaultPage text="暂无记录">交过的作业，都会记在这里</DefaultPage>}
          >
            {(entry) => (
              <MentorHistoryListItem
                key={`${entry.homeId} ${entry.hwStudyId}`}
                entry={entry}
                kind={key}
              />
            )}
          </PagedListView>
        </div>
      ))}
    </Page>
  );
});
