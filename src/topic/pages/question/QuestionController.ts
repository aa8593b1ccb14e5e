import { reaction } from 'mobx';
import { onAbort } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { TopicBaseItem } from '../../model/records';
import type { TopicDelver } from '../../model/TopicDelver';

/** What every page of a question stands on: the paper, the current question, and the ways from it. */
export abstract class QuestionController<Item extends TopicBaseItem = TopicBaseItem> {
  readonly delver: TopicDelver;
  readonly item: Item;

  constructor(protected readonly route: Route) {
    const { delver } = topicFlow;
    if (!delver?.curItem) throw new Error('no question is being answered');
    this.delver = delver;
    this.item = delver.curItem as Item;
    // An answer is saved as soon as it is given.
    const answers = () => topicFlow.slotsOf(this.item).map((slot) => slot.submit());
    onAbort(
      route.signal,
      reaction(answers, () => void delver.store()),
    );
  }
}
