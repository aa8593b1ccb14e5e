import { reaction } from 'mobx';
import { mediaOf } from '@/answering/media';
import { StepRunner } from '@/answering/StepRunner';
import { onAbort } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { TopicBaseItem } from '../../model/records';
import type { TopicDelver } from '../../model/TopicDelver';
import { topicManager } from '../../TopicManager';
import { typeOf } from '../../types';
import type { QuestionType } from '../../types/questionType';

/** Runs the current question of the current paper. */
export class QuestionController {
  readonly delver: TopicDelver;
  readonly item: TopicBaseItem;
  readonly type: QuestionType;
  readonly runner: StepRunner;

  constructor(route: Route) {
    const { delver } = topicManager;
    const item = delver?.curItem;
    if (!delver || !item) throw new Error('no question is being answered');
    this.delver = delver;
    this.item = item;
    this.type = typeOf(item.biz);
    this.runner = new StepRunner({
      item,
      steps: this.type.steps(item),
      signal: route.signal,
      mediaOf: (reference) => mediaOf(delver.folder, reference),
      store: () => void delver.store(),
      next: () => topicFlow.toNext(route),
      leave: () => topicFlow.leave(route),
    });
    // A choice is made in the middle of a step.
    const answers = () => this.type.slots(item).map((slot) => slot.submit());
    onAbort(
      route.signal,
      reaction(answers, () => void delver.store()),
    );
    route.onBack(() => void this.runner.toBack());
    // A question that was over when the paper was left goes on at once, but not while it is drawn.
    queueMicrotask(() => this.runner.proContinue());
  }
}
