/*
 * Feeds the report of a handed-in practice to the shared report controller, and leads from there
 * to another attempt. `submitted` names the module and the id that both requests are made for.
 * Doing it again and loading a session both go through `practiceOf`, which builds a practice out
 * of the loaded report, so neither can happen before that report is there.
 */
import { ReportCardController, type Submitted } from '@/answering/results/ReportCardController';
import { questionModules } from '@/base/modules';
import type { Route } from '@/platform/nav';
import { fetchReportDetail, getReport } from '../../api';
import { exerciseFlow } from '../../flow';
import { loadPractice } from '../../loading/loadPractice';
import type { PracticeSession } from '../../model/PracticeSession';
import { idList, type Practice } from '../../model/practice';
import { practiceIdentity } from '../../model/progress';
import type { ReportCard } from '../../model/report';
import { openHomework } from '../../openHomework';
import { openPractice } from '../../openPractice';

export class PracticeReportController extends ReportCardController<PracticeSession, ReportCard> {
  constructor(route: Route) {
    // The cast checks nothing: whoever opens this page must pass a `Submitted` as the route's
    // arguments.
    super(exerciseFlow, route.args as Submitted, route);
  }

  async toAgain(): Promise<void> {
    const { moduleType, id } = this.submitted;
    // Homework is opened by its id alone and needs no report; a practice waits for the report, and
    // until then a tap does nothing.
    if (questionModules[moduleType].isMentor) {
      openHomework({ id, type: moduleType });
    } else if (this.report.data) {
      await openPractice(this.practiceOf(this.report.data), { signal: this.route.signal });
    }
  }

  protected fetch(signal: AbortSignal) {
    return getReport(this.submitted, signal);
  }

  protected fetchAnswers(signal: AbortSignal) {
    return fetchReportDetail(this.submitted, signal);
  }

  protected async loadSession() {
    const { data } = this.report;
    // Without a report the empty `data` itself is the result, and nothing is loaded.
    return data && loadPractice(this.practiceOf(data));
  }

  /** The same questions again, as a practice of their own. */
  private practiceOf({ quesSubIds, bookInfo, answers }: ReportCard): Practice {
    const { moduleType, id } = this.submitted;
    // The identity and the practice take the same list, so they cannot disagree about the
    // questions.
    const list = idList(quesSubIds);
    return {
      uniqueIdentify: practiceIdentity(moduleType, list),
      moduleType,
      moduleId: id,
      quesSubIds: list,
      bookId: String(bookInfo?.bookId ?? ''),
      unitId: String(bookInfo?.unitId ?? ''),
      sectionId: String(bookInfo?.sectionId ?? ''),
      title: answers[0]?.name ?? questionModules[moduleType].label,
    };
  }
}
