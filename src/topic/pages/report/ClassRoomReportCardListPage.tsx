/*
 * Opens and shows the report of one lesson as a list of cards. The opener passes the ids and the
 * title as route arguments, the controller reads them and starts the load, and the page draws the
 * cards once the answers are there, or a placeholder when the list is empty.
 */
import { nav, type Route, useController } from '@/platform/nav';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { DefaultPage } from '@/ui/defaultPages';
import { Hills } from '@/ui/Hills';
import { Load } from '@/ui/Load';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { toast } from '@/ui/toast';
import { getClassRoomReport } from '../../api';
import type { ClassRoomPart } from '../../model/report';
import css from './ClassRoomReportCardListPage.module.css';

export interface ClassRoomReportArguments {
  homeId: number;
  recordId: number;
  title: string;
}

/**
 * The way into this page: the controller casts the route arguments without checking them, so the
 * parameter type here is what keeps them right.
 */
export function openClassRoomReport(report: ClassRoomReportArguments): void {
  nav.open(<ClassRoomReportCardListPage />, { args: report });
}

class ClassRoomReportController {
  readonly title: string;
  readonly report: Load<{ answers: ClassRoomPart[] }>;

  constructor(route: Route) {
    const { homeId, recordId, title } = route.args as ClassRoomReportArguments;
    this.title = title;
    // The load is bound to the route's signal, and its request gets a signal of its own to pass
    // on.
    this.report = new Load((signal) => getClassRoomReport(homeId, recordId, signal), route.signal);
    void this.report.start();
  }
}

/** What the student did in a lesson, and how well each part of it went. */
function ClassRoomReportCardListPage() {
  const { title, report } = useController(ClassRoomReportController);
  return (
    <Page background="var(--panel)" bar={<DefaultAppBar title={title} background="#fff" />}>
      <LoadView load={report}>
        {({ answers }) =>
          answers.length ? (
            <div className={`${css.list} columns`}>
              {answers.map((part, at) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no ids, and stay as they are
                <ClassRoomContentItemWidget key={at} part={part} />
              ))}
            </div>
          ) : (
            <DefaultPage image="common/common_no_history_page_logo" text="暂无已完成记录" />
          )
        }
      </LoadView>
      <Hills />
    </Page>
  );
}

/**
 * Parts of this class type show their name but neither score nor total.
 */
const withoutPoints = 4;

/**
 * A part with isSubmit 0 shows a word for "not done" in place of its score, yet still with the
 * total behind it.
 */
const ClassRoomContentItemWidget = ({ part }: { part: ClassRoomPart }) => (
  <button
    type="button"
    className={css.card}
    onClick={() => toast('查看详情正在开发中，请耐心等待～')}
  >
    <span className={css.first}>
      <b className={css.name}>{part.name}</b>
      {part.classType !== withoutPoints && (
        <span>
          <b data-passed={isPassed(part)}>{part.isSubmit === 0 ? '未做' : `${part.score}分`}</b>
          <small>/{part.allScore}分</small>
        </span>
      )}
    </span>
    {part.from && <span className={css.from}>{part.from}</span>}
  </button>
);

/**
 * Passing takes at least 60 percent, the limit included: 36 of 60 gives 0.6 and passes, 35 of 60
 * does not. Number also accepts scores that come as text. With 0 of 0 the quotient is NaN, which
 * counts as not passed.
 */
const isPassed = ({ score, allScore }: ClassRoomPart) => Number(score) / Number(allScore) >= 0.6;
