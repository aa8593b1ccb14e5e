/*
 * Opens and shows the paged history of one module. openHistory passes the module and an optional
 * category as route arguments; the controller reads them, builds the paged list and fetches it at
 * once. The page picks one of two row layouts by module, and both lead through openRecord to the
 * report of the tapped record. When the page is uncovered again, the list is renewed.
 */
import { type QuestionModule, questionModuleOf } from '@/base/modules';
import { timeText } from '@/base/text';
import { openReportCard } from '@/exercise';
import { nav, type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { MiddleCut } from '@/ui/MiddleCut';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { PagedListView } from '@/ui/PagedListView';
import { Picture } from '@/ui/Picture';
import { VideoCover } from '@/ui/VideoCover';
import { getOralHistoryList, type PracticeHistory } from '../api';
import css from './HistoryHome.module.css';

interface HistoryArguments {
  module: QuestionModule;
  /** Narrows the history to a category of books. */
  categoryId?: number;
}

/**
 * The one way in: HistoryHome is not exported, and its controller relies on arguments of this
 * shape.
 */
export function openHistory(history: HistoryArguments): void {
  nav.open(<HistoryHome />, { args: history });
}

/** A practice and a homework may share a number. */
const keyOf = ({ practiceFinishId, finishTime }: PracticeHistory) =>
  `${practiceFinishId} ${finishTime}`;

/**
 * One list per opened page, tied to the route's signal. Its keyOf joins the number with the finish
 * time, so records 12 of a practice and of a homework stay apart as long as they were finished at
 * different times.
 */
class HistoryController {
  readonly practiceHistoryList: PagedList<PracticeHistory>;
  readonly module: QuestionModule;

  constructor(route: Route) {
    // The cast checks nothing at run time; openHistory's parameter type is what guarantees the
    // module.
    const { module, categoryId } = route.args as HistoryArguments;
    this.module = module;
    this.practiceHistoryList = new PagedList(
      {
        // The module and category are fixed when the page opens, so pages fetched later keep the
        // same filter.
        fetch: (page, signal) => getOralHistoryList(module, categoryId, page, signal),
        pageSize: 15,
        keyOf,
        namesEnd: true,
      },
      route.signal,
    );
    // A report leads on to doing the practice again.
    route.onUncover(() => void this.practiceHistoryList.renew());
    // Fetches the first time; later visits go through the renewal above.
    void this.practiceHistoryList.refresh();
  }
}

/** The submitted practices of a module. Each opens its report. */
function HistoryHome() {
  const { practiceHistoryList, module } = useController(HistoryController);
  const isDubbing = module === 'practiceDubbing';
  const title = isDubbing ? '历史配音' : '历史记录';
  // Both rows take the same props, so the list below needs no further case for dubbing. The hint
  // for eduTeachExercise stands above the list and does not replace it.
  const Row = isDubbing ? OralDubbingHistoryListItem : OralHistoryListItem;
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title={title} background="#fff" />}>
      {module === 'eduTeachExercise' && (
        <p className={css.hint}>试卷历史请前往单个试卷最近得分处查看～</p>
      )}
      <PagedListView
        list={practiceHistoryList}
        className={`columns ${css.list}`}
        isDated
        empty={
          <DefaultPage image="common/common_no_history_page_logo" text="暂无已完成记录">
            做完一个，就会记在这里
          </DefaultPage>
        }
      >
        {(record) => <Row key={keyOf(record)} record={record} />}
      </PagedListView>
    </Page>
  );
}

/**
 * The line for the lesson is left out when the record has no section name, while the unit line is
 * always drawn.
 */
function OralHistoryListItem({ record }: { record: PracticeHistory }) {
  const { name, score, unitName, sectionName, finishTime } = record;
  return (
    <button type="button" className={css.card} onClick={() => openRecord(record)}>
      <span className={css.first}>
        <span className={css.name}>
          <MiddleCut text={name} />
        </span>
        <span>{String(score)}分</span>
        <Picture name="special/special_item_arrow" />
      </span>
      <span className={css.line}>单元：{unitName}</span>
      {sectionName && <span className={css.line}>课时：{sectionName}</span>}
      <span className={css.line}>提交时间: {timeText(finishTime)}</span>
    </button>
  );
}

/** A dubbed clip, with its cover. */
function OralDubbingHistoryListItem({ record }: { record: PracticeHistory }) {
  // Takes the clip's title from peiyinName, where the other row uses name, and writes the time
  // with dots in place of dashes.
  const { peiyinName, score, finishTime, imgUrl, duration } = record;
  return (
    <button type="button" className={css.clip} onClick={() => openRecord(record)}>
      <VideoCover image={imgUrl} duration={duration} />
      <span className={css.about}>
        <b>{peiyinName}</b>
        <span>得分：{String(score)}分</span>
        <span>时间：{timeText(finishTime).replaceAll('-', '.')}</span>
      </span>
    </button>
  );
}

/**
 * The report's module comes from the record's own type, not from the page's module. The record is
 * found by its finished number, and id is passed as -1.
 */
function openRecord({ type, practiceFinishId }: PracticeHistory): void {
  void openReportCard({ moduleType: questionModuleOf(type), id: -1, recordId: practiceFinishId });
}
