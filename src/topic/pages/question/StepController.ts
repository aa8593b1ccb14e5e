import { showDiagnostics } from '@/answering/diagnostics';
import { StepRunner } from '@/answering/StepRunner';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import { typeOf } from '../../types';
import { QuestionController } from './QuestionController';

/** Runs the current question through the steps of its type. */
export class StepController extends QuestionController {
  readonly runner: StepRunner;

  constructor(route: Route) {
    super(route);
    const { delver, item } = this;
    this.runner = new StepRunner({
      item,
      steps: typeOf(item.biz).steps?.(item) ?? [],
      signal: route.signal,
      uniqueIdentify: delver.uniqueIdentify,
      mediaOf: delver.mediaOf,
      store: () => void delver.store(),
      next: () => topicFlow.toNext(route),
      leave: () => topicFlow.leave(route),
    });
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
}
