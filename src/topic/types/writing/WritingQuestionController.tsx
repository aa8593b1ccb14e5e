import type { RunnerHost } from '@/answering/PageRunner';
import { askToReplaceEssay, photographEssay } from '@/ui/essayPhoto';
import { topicFlow } from '../../flow';
import { QuestionController } from '../../pages/question/QuestionController';
import { type Writing, write } from './item';
import { WritingRunner } from './WritingController';
import { WritingPage } from './WritingPage';

/** Leads from the task to the essay, which is typed or photographed. */
export class WritingQuestionController extends QuestionController<Writing> {
  readonly runner = new TaskRunner(this.host);

  /** Whether there is an essay already. */
  get isBegun(): boolean {
    return Boolean(this.item.writingList[0]?.answer);
  }

  onClickManualInputAction(): void {
    topicFlow.show(<WritingPage />, this.route);
  }

  /** An essay that is there stays until another one has been read. */
  async onClickPhotoCorrectAction(): Promise<void> {
    const { isBegun } = this;
    if (isBegun) {
      const choice = await askToReplaceEssay();
      if (choice === 'cancel') this.onClickManualInputAction();
      if (choice !== 'confirm') return;
    }
    const text = await photographEssay(isBegun ? { showExample: false } : {});
    if (!text) return;
    write(this.item, text);
    this.onClickManualInputAction();
  }
}

/** The time for an essay begins with its first word, and leaving the task loses nothing. */
class TaskRunner extends WritingRunner {
  constructor(page: RunnerHost) {
    super({ ...page, item: { useDuration: 0 } });
  }

  protected override async toBackground(): Promise<void> {}

  protected override async askToLeave() {
    return 'leave' as const;
  }
}
