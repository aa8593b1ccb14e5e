import { showDiagnostics } from '@/answering/diagnostics';
import type { Route } from '@/platform/nav';
import { isQuickTap } from '@/ui/tapGuard';
import { exerciseFlow } from '../../flow';
import type { ExerciseDelver } from '../../model/ExerciseDelver';
import { getWorkMode } from '../../model/WorkMode';
import { typeOf } from '..';
import type { ExerciseSentenceFollow } from './item';
import { UnitRunner, ways } from './UnitRunner';

/** Runs the current question, through its units or in its summary. */
export class FollowReadingController {
  readonly delver: ExerciseDelver;
  readonly item: ExerciseSentenceFollow;
  /** Which of the three pages the question is on. */
  readonly stage: keyof typeof ways;
  readonly runner: UnitRunner;

  constructor(private readonly route: Route) {
    const { delver } = exerciseFlow;
    const item = delver?.curItem as ExerciseSentenceFollow | undefined;
    if (!delver || !item) throw new Error('no question is being answered');
    const { type, workMode } = typeOf(item.biz);
    this.delver = delver;
    this.item = item;
    this.stage = item.isSummary
      ? 'summary'
      : type === 'sentenceFollowReading'
        ? 'sentences'
        : 'words';
    if (item.isSummary) item.curIndex = 0;
    this.runner = new UnitRunner(
      {
        item,
        signal: route.signal,
        store: () => void delver.store(),
        leave: () => exerciseFlow.leave(route),
        uniqueIdentify: delver.uniqueIdentify,
        finish: () => {
          item.isSummary = true;
          void delver.store();
          exerciseFlow.showQuestion(route);
        },
      },
      ways[this.stage],
      getWorkMode(workMode),
    );
    route.onBack(() => void this.runner.toBack());
    // A question whose units are all done goes on at once, but not while it is drawn.
    queueMicrotask(() => this.runner.proContinue());
  }

  /** Leaves the summary for the next question, or for what follows the last one. */
  toNextQuestion(): void {
    if (!isQuickTap()) void this.runner.move(() => exerciseFlow.toNext(this.route));
  }

  toPreviousQuestion(): void {
    if (!isQuickTap()) void this.runner.move(() => exerciseFlow.toPrevious(this.route));
  }

  /** The student may come back from the answer sheet, and goes on here then. */
  toAnswerSheet(): void {
    const { runner, route } = this;
    const lookThrough = async () => {
      await exerciseFlow.openAnswerSheet(route).result;
      return 'continue' as const;
    };
    void runner.move(() => void runner.talk(lookThrough));
  }

  feedback(): Promise<void> {
    const { delver, runner } = this;
    return runner.talk(async () => {
      await showDiagnostics(delver.aboutQuestion());
      return 'continue';
    });
  }
}
