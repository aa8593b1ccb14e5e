import { showDiagnostics } from '@/answering/diagnostics';
import type { PageRunner, RunnerHost } from '@/answering/PageRunner';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { TopicBaseItem } from '../../model/records';
import type { TopicDelver } from '../../model/TopicDelver';

/** What every page of a question stands on: the paper, the current question, and the ways from it. */
export abstract class QuestionController<Item extends TopicBaseItem = TopicBaseItem> {
  readonly delver: TopicDelver;
  readonly item: Item;
  abstract readonly runner: PageRunner;

  constructor(protected readonly route: Route) {
    const { delver } = topicFlow;
    if (!delver?.curItem) throw new Error('no question is being answered');
    this.delver = delver;
    this.item = delver.curItem as Item;
    topicFlow.keepAnswers(this.item, route);
    route.onBack(() => void this.runner.toBack());
    // A question that was over when the paper was left goes on at once, but not while it is drawn.
    queueMicrotask(() => this.runner.proContinue());
  }

  feedback(): Promise<void> {
    return this.runner.talk(async () => {
      await showDiagnostics(this.delver.aboutQuestion());
      return 'continue';
    });
  }

  toAnswerSheet(): void {
    void this.delver.store();
    topicFlow.openAnswerSheet(this.route);
  }

  /** What a runner needs of this page. */
  protected get host(): RunnerHost & { item: Item } {
    const { delver, item, route } = this;
    return {
      item,
      signal: route.signal,
      store: () => void delver.store(),
      leave: () => topicFlow.leave(route),
    };
  }
}
