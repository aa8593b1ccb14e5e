import { AudioProgress } from '@/answering/widgets/AudioProgress';
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../../flow';
import { soundOf } from '../../../model/paths';
import type { ExerciseBaseItem } from '../../../model/records';
import { PracticeController } from '../page/PracticeController';
import { WaitingRunner } from '../page/WaitingRunner';
import type { ExerciseListenOriginal } from './records';

/** Questions about a recording, which the student plays and answers at will. */
export abstract class ListeningController<
  Item extends ExerciseBaseItem,
> extends PracticeController<Item> {
  readonly runner: WaitingRunner;
  readonly audio: AudioProgress;
  /** The place of the question that the student has looked for on the answer sheet. */
  readonly sought: unknown;
  protected offset = 0;

  constructor(route: Route) {
    super(route);
    this.sought = route.args;
    exerciseFlow.keepAnswers(this.item, route);
    this.runner = new WaitingRunner(this.host);
    const { originalAudioUrl, originalAudioDuration } = this.original();
    this.audio = new AudioProgress(soundOf(originalAudioUrl), originalAudioDuration, route.signal);
  }

  protected abstract original(): ExerciseListenOriginal;

  /** The questions take the room of the player as soon as the student reads on. */
  scrolled(offset: number): void {
    if (offset > this.offset) this.audio.isFolding = true;
    this.offset = offset;
  }
}
