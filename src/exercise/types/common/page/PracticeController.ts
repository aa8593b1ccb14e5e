import { confirmHandingIn } from '@/answering/confirmLeaving';
import { showDiagnostics } from '@/answering/diagnostics';
import type { PageRunner } from '@/answering/PageRunner';
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../../flow';
import type { PracticeSession } from '../../../model/PracticeSession';
import type { ExerciseBaseItem } from '../../../model/records';
import type { PracticeHost } from './PracticeRunner';

/** What every page of a practice stands on: the session, the current question, and the ways from it. */
export abstract class PracticeController<Item extends ExerciseBaseItem> {
  readonly session: PracticeSession;
  readonly item: Item;
  abstract readonly runner: PageRunner;

  constructor(protected readonly route: Route) {
    const { session } = exerciseFlow;
    if (!session?.curItem) throw new Error('no question is being answered');
    this.session = session;
    this.item = session.curItem as Item;
    route.onBack(() => void this.runner.toBack());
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

  feedback(): Promise<void> {
    return this.runner.talk(async () => {
      await showDiagnostics(this.session.aboutQuestion());
      return 'continue';
    });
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

  /** What the runner needs of this page. */
  protected get host(): PracticeHost & { item: Item } {
    const { session, item, route } = this;
    return {
      item,
      signal: route.signal,
      store: () => void session.store(),
      leave: () => exerciseFlow.leave(route),
      uniqueIdentify: session.uniqueIdentify,
    };
  }
}
