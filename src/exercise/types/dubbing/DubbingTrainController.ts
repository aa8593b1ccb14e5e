import { reaction } from 'mobx';
import { onAbort } from '@/platform/abort';
import { coverLastTap, type Route } from '@/platform/nav';
import { expectFilm } from '@/platform/videoEditor';
import { exerciseFlow } from '../../flow';
import { PracticeController } from '../common/page/PracticeController';
import { ClipPlayer } from './ClipPlayer';
import { composeVideoAndUpload } from './composeVideoAndUpload';
import type { ExerciseDubbing } from './item';
import { LineRunner } from './LineRunner';

/** Lets the student dub a clip line by line, and makes the film in the end. */
export class DubbingTrainController extends PracticeController<ExerciseDubbing> {
  readonly runner: LineRunner;

  constructor(route: Route) {
    super(route);
    // What can't be loaded now is loaded when the film is made.
    expectFilm(route.signal).catch(() => {});
    const clip = new ClipPlayer(this.item.videoInfo, route.signal);
    this.runner = new LineRunner(this.host, clip);
    onAbort(
      route.signal,
      reaction(
        () => this.runner.ownVoice,
        (voice) => (voice ? this.showLine(clip) : clip.stop()),
      ),
    );
  }

  /** Goes some lines on, or back. */
  turn(lines: number): void {
    coverLastTap();
    this.runner.select(this.runner.place + lines);
  }

  async complete(): Promise<void> {
    const { runner, item, route } = this;
    if (runner.operation === 'recording') return;
    await runner.talk(async () => {
      if (await composeVideoAndUpload(item, route.signal)) exerciseFlow.toNext(route);
      return 'continue';
    });
  }

  /** Runs the line's picture to the student's own voice. */
  private showLine(clip: ClipPlayer): void {
    const { unit } = this.runner;
    if (!unit) return;
    const { originalAudioStart, originalAudioDuration } = unit;
    void clip.play(originalAudioStart, originalAudioDuration, this.route.signal, true);
  }
}
