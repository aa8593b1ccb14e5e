/*
 * Lists the submitted attempts at one paper or drill and opens the report of the one that is
 * tapped. The controller takes the paper from the route's arguments and loads its history; the
 * page draws what was loaded and hands the same paper on to the report. The list is loaded again
 * when the page is uncovered, so a new attempt shows up.
 */
import { observer } from 'mobx-react-lite';
import { timeInWords } from '@/base/text';
import { type Route, useController, useRoute } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Hills } from '@/ui/Hills';
import { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { getTrainHistoryList } from '../../api';
import { topicFlow } from '../../flow';
import { historyIdOf, type TopicArguments } from '../../model/TopicPara';
import type { TrainHistory, TrainItem } from '../../model/trainHistory';
import css from './TrainHistoryPage.module.css';

class TrainHistoryController {
  readonly paper: TopicArguments;
  readonly load: Load<TrainHistory>;

  constructor(route: Route) {
    this.paper = route.args as TopicArguments;
    const { moduleType, topicPara } = this.paper;
    // A reply without data becomes an empty history, so the page can show its text for no records.
    // The other fields of the reply are kept as they came.
    this.load = new Load(async (signal) => {
      const reply = await getTrainHistoryList(moduleType, historyIdOf(topicPara), signal);
      return { ...reply, data: reply.data ?? { total: 0, data: [] } };
    }, route.signal);
    // Whoever comes back from a report, or from here, may have practised again.
    route.onUncover(() => void this.load.refresh());
    // Whoever opened this page awaits its result, and true makes the page before a paper load its
    // latest score again. The button in the app bar closes with the same value.
    route.onBack(() => route.close(true));
    void this.load.start();
  }
}

/** The submitted attempts at a paper or a drill, the latest first. Each opens its report. */
export default observer(function TrainHistoryPage() {
  const { load, paper } = useController(TrainHistoryController);
  const route = useRoute();
  // With a total of 12 and 10 attempts loaded, the first is number 12 and the last number 3. With
  // a total of 3 and 5 loaded, only three are drawn, numbered 3 to 1, so the numbers don't run
  // below 1.
  return (
    <Page
      background="var(--panel)"
      bar={<DefaultAppBar title="训练历史" background="#fff" onBack={() => route.close(true)} />}
    >
      <LoadView load={load}>
        {({ data, total = data.length }) =>
          data.length ? (
            <ol className={`${css.list} columns`}>
              {data.slice(0, total).map((attempt, at) => (
                <li key={attempt.practiceRecordId}>
                  <TrainHistoryCell
                    attempt={attempt}
                    number={total - at}
                    onTap={() =>
                      topicFlow.openReportCard({
                        ...paper,
                        recordId: attempt.practiceRecordId,
                        action: 'doAgain',
                      })
                    }
                  />
                </li>
              ))}
            </ol>
          ) : (
            <DefaultPage text="暂无记录" />
          )
        }
      </LoadView>
      <Hills />
    </Page>
  );
});

interface CellProps {
  attempt: TrainItem;
  number: number;
  onTap: () => void;
}

function TrainHistoryCell({ attempt, number, onTap }: CellProps) {
  // Without a final score the cell says that scoring is under way, but it still opens the report.
  const scored = attempt.finishStatus === 2;
  return (
    <button type="button" className={css.cell} onClick={onTap}>
      {attempt.isExam && <span className={css.examLabel}>机房训练</span>}
      <span className={css.result}>
        第{number}次<b data-scored={scored}>{scored ? attempt.score : '评分中'}</b>
      </span>
      <span>{timeInWords(attempt.endTime)}完成</span>
      <Picture name="special/special_item_arrow" className={css.arrow} />
    </button>
  );
}
