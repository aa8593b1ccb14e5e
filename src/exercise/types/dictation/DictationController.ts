/*
 * Joins the item of a dictation to the runner that dictates it, and leads to the summary when the
 * runner says that the last word is done.
 */
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../flow';
import { PracticeController } from '../common/page/PracticeController';
import { DictationRunner } from './DictationRunner';
import type { ExerciseWordListenWrite } from './item';

/** Runs a dictation, word by word or in its summary. */
export class DictationController extends PracticeController<ExerciseWordListenWrite> {
  readonly isSummary: boolean;
  readonly runner: DictationRunner;

  constructor(route: Route) {
    super(route);
    const { item } = this;
    this.isSummary = item.isSummary;
    // Going past the last word leaves curIndex at the number of words, so the summary begins at 0
    // again.
    if (item.isSummary) item.curIndex = 0;
    exerciseFlow.keepAnswers(item, route);
    this.runner = new DictationRunner({ ...this.host, finish: () => this.toSummary() });
  }
}
