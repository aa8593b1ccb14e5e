import { type QuestionModule, questionModuleOf } from '@/base/modules';
import { openReportCard } from '@/exercise';
import { nav, type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { PagedListView } from '@/ui/PagedListView';
import { Picture } from '@/ui/Picture';
import { isQuickTap } from '@/ui/tapGuard';
import { getOralHistoryList, type PracticeHistory } from '../api';
import css from './HistoryHome.module.css';

interface HistoryArguments {
  module: QuestionModule;
  /** Narrows the history to a category of books. */
  categoryId?: number;
}

export function openHistory(history: HistoryArguments): void {
  nav.open(<HistoryHome />, { args: history });
}

class HistoryController {
  readonly practiceHistoryList: PagedList<PracticeHistory>;

  constructor(route: Route) {
    const { module, categoryId } = route.args as HistoryArguments;
    this.practiceHistoryList = new PagedList(
      {
        fetch: (page, signal) => getOralHistoryList(module, categoryId, page, signal),
        pageSize: 15,
        keyOf: ({ practiceFinishId }) => practiceFinishId,
        namesEnd: true,
      },
      route.signal,
    );
    void this.practiceHistoryList.refresh();
  }
}

/** The submitted practices of a module. Each opens its report. */
function HistoryHome() {
  const { practiceHistoryList } = useController(HistoryController);
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="历史记录" background="#fff" />}>
      <div className={css.list}>
        <PagedListView
          list={practiceHistoryList}
          empty={<DefaultPage image="common/common_no_history_page_logo" text="暂无已完成记录" />}
        >
          {(record) => <OralHistoryListItem key={record.practiceFinishId} record={record} />}
        </PagedListView>
      </div>
    </Page>
  );
}

function OralHistoryListItem({ record }: { record: PracticeHistory }) {
  const { name, score, unitName, sectionName, finishTime } = record;
  return (
    <button type="button" className={css.card} onClick={() => openRecord(record)}>
      <span className={css.first}>
        <MiddleCut text={name} />
        <span>{String(score)}分</span>
        <Picture name="special/special_item_arrow" />
      </span>
      <span className={css.line}>单元：{unitName}</span>
      {sectionName && <span className={css.line}>课时：{sectionName}</span>}
      <span className={css.line}>提交时间: {timeText(finishTime)}</span>
    </button>
  );
}

/** A name on one line; what doesn't fit is left out before its last characters. */
const MiddleCut = ({ text }: { text: string }) => (
  <b className={css.name}>
    <span>{text.slice(0, -8)}</span>
    <span>{text.slice(-8)}</span>
  </b>
);

function openRecord({ type, practiceFinishId }: PracticeHistory): void {
  if (isQuickTap()) return;
  void openReportCard({ moduleType: questionModuleOf(type), id: -1, recordId: practiceFinishId });
}

/** Swedish dates have the wanted form: 2025-01-31 08:05. */
const timeText = (seconds: number) =>
  new Date(seconds * 1000).toLocaleString('sv', { dateStyle: 'short', timeStyle: 'short' });
