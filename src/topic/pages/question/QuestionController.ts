/*
 * Binds a question's controller to topicFlow, which supplies the session and the item, and has the
 * answers kept for as long as subclasses run the question with their own runner.
 */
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
    // This has to follow the super call, since the item is not there before it.
    topicFlow.keepAnswers(this.item, route);
  }

  /** Whoever comes back from the answer sheet goes on here. */
  toAnswerSheet(): void {
    void this.runner.talk(async () => {
      await topicFlow.openAnswerSheet(this.route).result;
      return 'continue';
    });
  }
}
