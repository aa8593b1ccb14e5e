import { PageRunner, type RunnerHost } from '@/answering/PageRunner';
import { sleep } from '@/platform/abort';
import { materialPlayer, promptPlayer } from '@/platform/player';
import { showPauseDialog } from './PauseDialog';

/** How long the student can look at a page before it plays or records anything by itself. */
const lookTime = 500;

/**
 * The life of a practice page. Unless a page has something to perform, nothing happens by itself: the
 * student listens and answers at will. Whoever comes back from another app finds a dialog over it.
 */
export class WaitingRunner<Host extends RunnerHost = RunnerHost> extends PageRunner<Host> {
  /** Whether the student hasn't looked at the page yet. */
  protected isNew = true;

  /** Pauses until the student says how to go on; the dialog is there only once. */
  toPause(news?: string): Promise<void> {
    return this.talk(async () =>
      (await showPauseDialog(this.host.signal, news)) === 'exit' ? this.askToLeave() : 'continue',
    );
  }

  protected async perform(_running: AbortSignal): Promise<void> {}

  /** What a page does by itself comes after this. */
  protected async look(signal: AbortSignal): Promise<void> {
    await sleep(lookTime, signal);
    this.isNew = false;
  }

  protected override toBackground(): Promise<void> {
    return this.toPause();
  }

  protected override stop(): void {
    super.stop();
    promptPlayer.stop();
    materialPlayer.stop();
  }
}
