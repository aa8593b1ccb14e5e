import type { Route } from '@/platform/nav';
import { getWorkMode } from '../../model/WorkMode';
import { typeOf } from '..';
import { PracticeController } from '../common/PracticeController';
import type { ExerciseSentenceFollow } from './item';
import { UnitRunner, ways } from './UnitRunner';

/** Runs the current question, through its units or in its summary. */
export class FollowReadingController extends PracticeController<ExerciseSentenceFollow> {
  /** Which of the three pages the question is on. */
  readonly stage: keyof typeof ways;
  readonly runner: UnitRunner;

  constructor(route: Route) {
    super(route);
    const { item } = this;
    const { type, workMode } = typeOf(item.biz);
    const ofUnits = type === 'sentenceFollowReading' ? 'sentences' : 'words';
    this.stage = item.isSummary ? 'summary' : ofUnits;
    if (item.isSummary) item.curIndex = 0;
    const finish = () => this.toSummary();
    this.runner = new UnitRunner({ ...this.page, finish }, ways[this.stage], getWorkMode(workMode));
  }
}
