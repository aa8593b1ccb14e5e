import type { Route } from '@/platform/nav';
import { typeOf } from '..';
import { PracticeController } from '../common/page/PracticeController';
import type { ExerciseSentenceFollow } from './item';
import { explainSound } from './phonetics/explainSound';
import { UnitRunner, ways } from './UnitRunner';
import { getWorkMode } from './WorkMode';

/** What is read one by one, by the type of the question. */
const stages: Record<string, keyof typeof ways> = {
  sentenceFollowReading: 'sentences',
  phoneticTrain: 'sounds',
};

/** Runs the current question, through its units or in its summary. */
export class FollowReadingController extends PracticeController<ExerciseSentenceFollow> {
  /** Which of the three pages the question is on. */
  readonly stage: keyof typeof ways;
  readonly runner: UnitRunner;

  constructor(route: Route) {
    super(route);
    const { item } = this;
    const { type } = typeOf(item.biz);
    this.stage = item.isSummary ? 'summary' : (stages[type] ?? 'words');
    if (item.isSummary) item.curIndex = 0;
    const finish = () => this.toSummary();
    const workMode = getWorkMode(type === 'pronunciation' ? 'speed' : 'follow');
    this.runner = new UnitRunner({ ...this.host, finish }, ways[this.stage], workMode);
  }

  /** Whether the units come one at a time. */
  get isCard(): boolean {
    return this.stage === 'words' || this.stage === 'sounds';
  }

  /** Shows how a sound of the current unit is made. A score that is on its way still counts. */
  explain(symbol: string): void {
    const { runner, route } = this;
    const engine = runner.unit?.recordResult.from ?? '';
    const show = async () => {
      await explainSound(symbol, engine, route.signal);
      return 'continue' as const;
    };
    void runner.move(() => void runner.talk(show));
  }
}
