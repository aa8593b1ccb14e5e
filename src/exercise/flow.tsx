/*
 * Steers a practice or homework through its pages: question, answer sheet, report card and
 * analysis. The position lives in the delver, whose `curPageIndex` counts questions from 1 and
 * whose items remember their own unit in `curIndex`. Handing in leads from `send` to the report
 * card, which is opened with the module type, the module's id and the id of the new record.
 */
import type { Submitted } from '@/answering/results/ReportCardController';
import { SessionFlow } from '@/answering/SessionFlow';
import { questionModules } from '@/base/modules';
import { Statistics } from '@/base/Statistics';
import { nav, type Route } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { submitData } from './api';
import { exerciseManager } from './ExerciseManager';
import type { ExerciseDelver } from './model/ExerciseDelver';
import { exerciseFolders } from './model/paths';
import type { ExerciseBaseItem } from './model/records';
import { AnswerAnalyzePage, AnswerSheetPage, QuestionPage, ReportCardPage } from './pages';
import { typeOf } from './types';

class ExerciseFlow extends SessionFlow<ExerciseDelver> {
  slotsOf(item: ExerciseBaseItem) {
    return typeOf(item.biz).slots(item);
  }

  /** Goes back to the question before, which then starts again at its first unit. */
  toPrevious(route: Route): void {
    const { delver } = this;
    // With `curPageIndex` 3 the current question is `itemList[2]` and the one before it
    // `itemList[1]`, hence minus 2. On the first question this asks for index -1, gets undefined
    // and ends in the toast.
    const previous = delver?.itemList[delver.curPageIndex - 2];
    if (!delver || !previous) {
      toast('前面没有可做题目喽～');
      return;
    }
    // Unit and page are both set before storing, so the stored progress and the question shown
    // agree. The store isn't waited for.
    previous.curIndex = 0;
    delver.curPageIndex -= 1;
    void delver.store();
    this.showQuestion(route);
  }

  /**
   * Takes only the three values of a submission, not a delver, so a report can also be opened when
   * no practice is running.
   */
  openReportCard(submitted: Submitted): void {
    nav.open(<ReportCardPage />, { kind: this.kind, args: submitted });
  }

  /** Shows the judged answers of a practice, beginning with the question at `index`. */
  openAnalysis(delver: ExerciseDelver, index: number): void {
    // The delver is handed over as a prop, so the analysis doesn't depend on the one that the flow
    // is running.
    nav.open(<AnswerAnalyzePage delver={delver} index={index} />, { kind: this.kind });
  }

  /**
   * Names the pages that belong to a practice: the three shared ones and that of each question's
   * type. Questions of one type name the same page again.
   */
  protected viewsOf({ itemList }: ExerciseDelver) {
    return [
      QuestionPage,
      AnswerSheetPage,
      ReportCardPage,
      ...itemList.map(({ biz }) => typeOf(biz).Page),
    ];
  }

  protected questionPage() {
    return <QuestionPage />;
  }

  protected answerSheetPage() {
    return <AnswerSheetPage />;
  }

  /**
   * Only the module type counts here: a homework goes to the sheet after its last question, a
   * practice doesn't.
   */
  protected endsWithSheet({ moduleType }: ExerciseDelver) {
    return questionModules[moduleType].isMentor;
  }

  protected send(delver: ExerciseDelver) {
    return submitData(delver, (item) => this.slotsOf(item));
  }

  protected delivered({ moduleType }: ExerciseDelver) {
    // One event name for homework and one for practices; the label tells the modules apart within
    // them.
    const { isMentor, label } = questionModules[moduleType];
    Statistics.onEvent(isMentor ? 'stu_submit_mentor_success' : 'stu_submit_practice_success', {
      type: label,
    });
  }

  protected showReport({ moduleType, moduleId }: ExerciseDelver, recordId: number) {
    this.openReportCard({ moduleType, id: moduleId, recordId });
  }

  /**
   * The ready page takes the place of the one left, instead of being opened on top of it, and gets
   * the id and type it needs to load afresh.
   */
  protected prepareAgain({ moduleType, moduleId }: ExerciseDelver, place: Route) {
    nav.replace(place, '/exercise/readyAnswer', { id: moduleId, type: moduleType });
  }
}

/** The way through a practice. */
export const exerciseFlow = new ExerciseFlow(
  'exercise',
  exerciseManager,
  exerciseFolders.audioCache,
);
