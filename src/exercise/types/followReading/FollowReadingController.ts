import { showDiagnostics } from '@/answering/diagnostics';
import { fileNameOf } from '@/answering/ProgressFile';
import { sleep } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../flow';
import type { ExerciseDelver } from '../../model/ExerciseDelver';
import { getWorkMode } from '../../model/WorkMode';
import { typeOf } from '..';
import type { ExerciseSentenceFollow } from './item';
import { UnitRunner, ways } from './UnitRunner';

/** How long the student can look at a page before it speaks. */
const lookTime = 500;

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
        recordingName: ({ recordId }) =>
          `${fileNameOf(`${delver.uniqueIdentify}_${recordId}`)}_${Date.now()}.wav`,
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
    void sleep(lookTime, route.signal).then(
      () => this.runner.proContinue(),
      () => {},
    );
  }

  /** Leaves the summary for the next question, or for what follows the last one. */
  async toNextQuestion(): Promise<void> {
    await this.runner.settled();
    exerciseFlow.toNext(this.route);
  }

  async toPreviousQuestion(): Promise<void> {
    await this.runner.settled();
    exerciseFlow.toPrevious(this.route);
  }

  toAnswerSheet(): void {
    this.runner.proPause();
    exerciseFlow.openAnswerSheet(this.route);
  }

  feedback(): Promise<void> {
    const { delver, item, runner } = this;
    return runner.talk(async () => {
      const toService = await showDiagnostics({
        id: delver.moduleId,
        moduleType: delver.moduleType,
        currentId: `${delver.curPageIndex}_${item.topicId}`,
      });
      return toService ? 'stay' : 'continue';
    });
  }
}
