import { showDiagnostics } from '@/answering/diagnostics';
import type { PageRunner, RunnerHost } from '@/answering/PageRunner';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { PaperSession } from '../../model/PaperSession';
import type { TopicBaseItem } from '../../model/records';

/** What every page of a question stands on: the paper, the current question, and the ways from it. */
export abstract class QuestionController<Item extends TopicBaseItem = TopicBaseItem> {
  readonly session: PaperSession;
  readonly item: Item;
  abstract readonly runner: PageRunner;

  constructor(protected readonly route: Route) {
    const { session } = topicFlow;
    if (!session?.curItem) throw new Error('no question is being answered');
    this.session = session;
    this.item = session.curItem as Item;
    topicFlow.keepAnswers(this.item, route);
    route.onBack(() => void this.runner.toBack());
  }

  feedback(): Promise<void> {
    return this.runner.talk(async () => {
      await showDiagnostics(this.session.aboutQuestion());
      return 'continue';
    });
  }

  toAnswerSheet(): void {
    void this.session.store();
    topicFlow.openAnswerSheet(this.route);
  }

  /** What a runner needs of this page. */
  protected get host(): RunnerHost & { item: Item } {
    const { session, item, route } = this;
    return {
      item,
      signal: route.signal,
      store: () => void session.store(),
      leave: () => topicFlow.leave(route),
    };
  }
}
