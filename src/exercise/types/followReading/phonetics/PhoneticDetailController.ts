/*
 * Holds the film of an explanation page, starts the sounds of its examples and opens the feedback.
 * Silence is kept from both sides: a film that starts stops the prompt player, and an example that
 * starts rewinds the film first. The route's signal is handed to the film, the life cycle listener
 * and the examples.
 */
import { showDiagnostics } from '@/answering/diagnostics';
import { playSound } from '@/answering/playSound';
import { lifeCycle } from '@/platform/lifeCycle';
import type { Route } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { exerciseFlow } from '../../../flow';
import { soundOf } from '../../../model/paths';
import type { PhoneticExample, PhoneticExplanation } from '../../../model/phoneticDetail';
import { TeachingVideo } from './TeachingVideo';

/** Film and examples never sound together, nor while the app is away. */
export class PhoneticDetailController {
  readonly explanation: PhoneticExplanation;
  readonly film: TeachingVideo;

  constructor(readonly route: Route) {
    const { signal } = route;
    // The cast checks nothing: whoever opens the page has to pass a PhoneticExplanation as args,
    // as explainSound does.
    this.explanation = route.args as PhoneticExplanation;
    this.film = new TeachingVideo(this.explanation.video, signal);
    this.film.video.addEventListener('play', () => promptPlayer.stop());
    lifeCycle.listen(() => {
      this.film.rewind();
      promptPlayer.stop();
    }, signal);
  }

  async feedback(): Promise<void> {
    // Without a session, or once the page is closed, nothing is shown.
    const { session } = exerciseFlow;
    if (session && this.route.isOpen) await showDiagnostics(session.aboutQuestion());
  }

  play({ audio }: PhoneticExample, key: string): void {
    this.film.rewind();
    void playSound(soundOf(audio), { key, signal: this.route.signal });
  }
}
