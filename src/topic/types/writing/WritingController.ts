import { PageRunner } from '@/answering/PageRunner';
import { topicFlow } from '../../flow';
import { QuestionController } from '../../pages/question/QuestionController';
import type { Writing } from './item';

/** The page on which the student writes. */
export class WritingController extends QuestionController<Writing> {
  readonly runner = new WritingRunner(this.host);

  proNext(): void {
    void this.runner.move(() => topicFlow.toNextAnew(this.route));
  }
}

/** Nothing runs while the student writes. */
export class WritingRunner extends PageRunner {
  protected async perform(): Promise<void> {
    this.host.store();
  }
}
