import { isSuccess } from '@/base/http/api';
import { timeInWords } from '@/base/text';
import { nav, type Route, useController } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { PagedListView } from '@/ui/PagedListView';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { type AIWritingHistory, getAIWritingAnalyze, getAIWritingHistory } from './api';
import { OralWritingAnalyzePage } from './OralWritingAnalyzePage';
import css from './OralWritingHistoryPage.module.css';

class WritingHistoryController {
  readonly historyList: PagedList<AIWritingHistory>;

  constructor(private readonly route: Route) {
    this.historyList = new PagedList(
      { fetch: getAIWritingHistory, pageSize: 15, keyOf: ({ id }) => id, namesEnd: true },
      route.signal,
    );
    void this.historyList.refresh();
  }

  async jumpToAnalyzePage({ id }: AIWritingHistory): Promise<void> {
    const { route } = this;
    const reply = await busy(undefined, () => getAIWritingAnalyze(id, route.signal));
    if (!route.isOpen) return;
    if (isSuccess(reply))
      nav.open(<OralWritingAnalyzePage />, { args: reply.data ?? { content: '' } });
    else toast(reply.msg);
  }
}

/** The essays that the student has handed in. Each opens its correction. */
export function OralWritingHistoryPage() {
  const controller = useController(WritingHistoryController);
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title="批改历史" background="#fff" />}>
      <div className={css.list}>
        <PagedListView
          list={controller.historyList}
          isDated
          empty={<DefaultPage image="common/common_no_history_page_logo" text="暂无已完成记录" />}
        >
          {(record) => (
            <Card
              key={record.id}
              record={record}
              onTap={() => void controller.jumpToAnalyzePage(record)}
            />
          )}
        </PagedListView>
      </div>
    </Page>
  );
}

const grading = 1;
const graded = 2;

interface CardProps {
  record: AIWritingHistory;
  onTap: () => void;
}

const Card = ({ record: { finishStatus, score, createTime }, onTap }: CardProps) => (
  <button type="button" className={css.card} onClick={onTap}>
    <span className={css.score}>
      得分
      <b data-graded={finishStatus === graded}>
        {finishStatus === grading ? '批改中' : String(score)}
      </b>
    </span>
    <span className={css.time}>{timeInWords(createTime)}完成</span>
    <Picture name="special/special_item_arrow" className={css.arrow} />
  </button>
);
