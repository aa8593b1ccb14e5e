import { AnsweringController } from '@/answering/AnsweringController';
import { confirmHandingIn } from '@/answering/confirmLeaving';
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../../flow';
import type { PracticeSession } from '../../../model/PracticeSession';
import type { ExerciseBaseItem } from '../../../model/records';

export abstract class PracticeController<Item extends ExerciseBaseItem> extends AnsweringController<
  PracticeSession,
  Item
> {
  constructor(route: Route) {
    super(exerciseFlow, route);
  }

  /** Whether there is something before or after the question. */
  get hasNeighbours(): boolean {
    return this.session.itemList.length > 1;
  }

  /** Leads to the next question, or to what follows the last one. */
  toNextQuestion(): void {
    void this.runner.move(() => this.next());
  }

  toPreviousQuestion(): void {
    void this.runner.move(() => this.previous());
  }

  /** The student may come back from the answer sheet, and goes on here then. */
  toAnswerSheet(): void {
    const { runner, route } = this;
    const lookThrough = async () => {
      await exerciseFlow.openAnswerSheet(route).result;
      return 'continue' as const;
    };
    void runner.move(() => void runner.talk(lookThrough));
  }

  /** All units are done: the student looks through them before the next question. */
  protected toSummary(): void {
    this.item.isSummary = true;
    void this.session.store();
    exerciseFlow.showQuestion(this.route);
  }

  protected next(): void {
    const { route, runner } = this;
    const open = exerciseFlow.openBeforeHandingIn;
    if (!open) {
      exerciseFlow.toNext(route);
      return;
    }
    void runner.talk(async () => {
      if (await confirmHandingIn(open, route.signal)) exerciseFlow.toNext(route);
      return 'continue';
    });
  }

  protected previous(): void {
    exerciseFlow.toPrevious(this.route);
  }
}
