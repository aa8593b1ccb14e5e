/*
 * Connects the paged list held by the page's controller to a view that turns each essay into a
 * card keyed by its id, and hands that view the placeholder for an empty history.
 */
import { useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedListView } from '@/ui/PagedListView';
import { EssayCard } from './EssayCard';
import { EssayHistory } from './EssayHistory';
import css from './OralWritingHistoryPage.module.css';

/** The essays that the student has handed in. Each opens its correction. */
export function OralWritingHistoryPage() {
  // The component keeps no state of its own; what it lists lives in the controller.
  const { list } = useController(EssayHistory);
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="批改历史" background="#fff" />}>
      <PagedListView
        list={list}
        className={`columns ${css.list}`}
        isDated
        empty={
          <DefaultPage image="common/common_no_history_page_logo" text="暂无已完成记录">
            批改过的作文，都会记在这里
          </DefaultPage>
        }
      >
        {(essay) => <EssayCard key={essay.id} essay={essay} />}
      </PagedListView>
    </Page>
  );
}
