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
import * as pages from './pages';
import { typeOf } from './types';

class ExerciseFlow extends SessionFlow<ExerciseDelver, Submitted> {
  slotsOf(item: ExerciseBaseItem) {
    return typeOf(item.biz).slots(item);
  }

  /** Goes back to the question before, which then starts again at its first unit. */
  toPrevious(route: Route): void {
    const { delver } = this;
    const previous = delver?.itemList[delver.curPageIndex - 2];
    if (!delver || !previous) {
      toast('前面没有可做题目喽～');
      return;
    }
    previous.curIndex = 0;
    delver.curPageIndex -= 1;
    void delver.store();
    this.showQuestion(route);
  }

  protected viewOf(item: ExerciseBaseItem) {
    return typeOf(item.biz).Page;
  }

  protected endsWithSheet({ moduleType }: ExerciseDelver) {
    return questionModules[moduleType].isMentor;
  }

  protected send(delver: ExerciseDelver) {
    return submitData(delver, (item) => this.slotsOf(item));
  }

  protected delivered({ moduleType }: ExerciseDelver) {
    const { isMentor, label } = questionModules[moduleType];
    Statistics.onEvent(isMentor ? 'stu_submit_mentor_success' : 'stu_submit_practice_success', {
      type: label,
    });
  }

  protected reportOf({ moduleType, moduleId }: ExerciseDelver, recordId: number): Submitted {
    return { moduleType, id: moduleId, recordId };
  }

  protected prepareAgain({ moduleType, moduleId }: ExerciseDelver, place: Route) {
    nav.replace(place, '/exercise/readyAnswer', { id: moduleId, type: moduleType });
  }
}

/** The way through a practice. */
export const exerciseFlow = new ExerciseFlow(
  'exercise',
  pages,
  exerciseManager,
  exerciseFolders.audioCache,
);
