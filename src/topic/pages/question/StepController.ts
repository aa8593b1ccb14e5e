/*
 * Feeds a StepRunner with the steps that the question's type derives from the item and the whole
 * paper, and goes to the next question through topicFlow.
 */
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
    const { session, item } = this;
    // A type without steps yields an empty list.
    this.runner = new StepRunner({
      ...this.host,
      steps: typeOf(item.biz).steps?.(item, session.itemList) ?? [],
      mediaOf: session.mediaOf,
      next: () => topicFlow.toNext(route),
    });
  }
}
