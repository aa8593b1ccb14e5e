import { FreeRunner } from '@/answering/FreeRunner';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { TopicBaseItem } from '../../model/records';
import { QuestionController } from './QuestionController';

/** Lets the student move freely through the answers of the current question, and to other questions. */
export class FreeController<Item extends TopicBaseItem> extends QuestionController<Item> {
  readonly runner: FreeRunner;

  constructor(route: Route) {
    super(route);
    this.runner = new FreeRunner({
      ...this.host,
      count: topicFlow.slotsOf(this.item).length,
      next: () => topicFlow.toNextAnew(route),
      previous: () => topicFlow.toPrevious(route),
    });
  }
}
