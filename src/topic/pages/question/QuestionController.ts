import { AnsweringController } from '@/answering/AnsweringController';
import type { Route } from '@/platform/nav';
import { topicFlow } from '../../flow';
import type { PaperSession } from '../../model/PaperSession';
import type { TopicBaseItem } from '../../model/records';

export abstract class QuestionController<
  Item extends TopicBaseItem = TopicBaseItem,
> extends AnsweringController<PaperSession, Item> {
  constructor(route: Route) {
    super(topicFlow, route);
    topicFlow.keepAnswers(this.item, route);
  }

  toAnswerSheet(): void {
    void this.session.store();
    topicFlow.openAnswerSheet(this.route);
  }
}
