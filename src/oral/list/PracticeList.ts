import type { Reply } from '@/base/http/api';
import type { QuestionModule } from '@/base/modules';
import { type BookPlace, practiceAt, startPractice } from '@/exercise';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import type { OralListModel, PracticeItem } from '../api';

/** The practices of one kind in a place of the books, and the way into one of them. */
export class PracticeList<Content = OralListModel> {
  readonly load: Load<Content>;
  private isExerciseLoading = false;

  constructor(
    readonly module: QuestionModule,
    fetch: (signal: AbortSignal) => Promise<Reply<Content>>,
    private readonly route: Route,
  ) {
    this.load = new Load(fetch, route.signal, { tellsFailures: true });
  }

  async open({ quesSubIds }: Pick<PracticeItem, 'quesSubIds'>, place: BookPlace): Promise<void> {
    if (this.isExerciseLoading) return;
    this.isExerciseLoading = true;
    try {
      await startPractice(practiceAt(place, this.module, quesSubIds), this.route.signal);
    } finally {
      this.isExerciseLoading = false;
    }
  }

  /** A practice may have been begun or submitted. A question on the way into one changes nothing. */
  renew(): void {
    if (!this.isExerciseLoading) void this.load.refresh();
  }
}
