/*
 * Ties a teaching film to a runner that plays and records the sound, keeps the two from sounding
 * together, and leads on to the training.
 */
import { reaction } from 'mobx';
import { onAbort } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { exerciseFlow } from '../../../flow';
import { PracticeController } from '../../common/page/PracticeController';
import type { ExercisePhoneticMemorize, ExerciseSentenceFollow } from '../item';
import { MemorizeRunner } from './MemorizeRunner';
import { TeachingVideo } from './TeachingVideo';

/** Teaches the sound of the current question, before its words and sentences. */
export class MemorizeController extends PracticeController<ExerciseSentenceFollow> {
  /**
   * The field is optional in the item, so this controller may only be opened for an item that has
   * it.
   */
  readonly memorize = this.item.phoneticMemorize as ExercisePhoneticMemorize;
  readonly film: TeachingVideo;
  readonly runner: MemorizeRunner;

  constructor(route: Route) {
    super(route);
    this.film = new TeachingVideo(this.memorize.video, route.signal);
    this.runner = new MemorizeRunner(this.host, this.memorize, this.film);
    const hush = reaction(
      () => this.runner.isHearing,
      (isHearing) => isHearing && this.film.pause(),
    );
    // Ends the reaction with the page.
    onAbort(route.signal, hush);
  }

  toTraining(): void {
    void this.runner.move(() => {
      // Cleared before storing, so that the stored item already says that the film was left.
      this.item.showPhoneticMemorize = false;
      void this.session.store();
      exerciseFlow.showQuestion(this.route);
    });
  }
}
