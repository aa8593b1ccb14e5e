import { debugLog } from '@/base/debugLog';
import { isAbort, onAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';
import { confirmLeaving } from './confirmLeaving';
import { MicrophoneRefused } from './Recording';

/** What a runner needs of the page that it drives. */
export interface RunnerHost {
  /** Seconds that the student has spent on the question. They are stored. */
  item: { useDuration: number };
  /** Ends with the page. */
  signal: AbortSignal;
  store(): void;
  /** Leaves the session; everything is stored. */
  leave(): void;
}

type Outcome = 'continue' | 'leave';

/**
 * The life of a page on which a student answers: it runs, pauses for dialogs and when the app
 * leaves the front, and runs again. Pausing aborts whatever runs, so nothing late arrives.
 */
export abstract class PageRunner<Host extends RunnerHost = RunnerHost> {
  protected running = new AbortController();
  /** Whether the student deals with something else first: nothing begins under a dialog. */
  protected talking = false;
  /** The way that the student has chosen to leave the page, while it can't be gone yet. */
  private pendingMove: (() => void) | undefined;

  constructor(protected readonly host: Host) {
    const clock = setInterval(() => {
      if (lifeCycle.inFront) host.item.useDuration += 1;
    }, 1000);
    onAbort(host.signal, () => {
      clearInterval(clock);
      this.running.abort();
    });
    lifeCycle.listen((front) => {
      if (!front) void this.toBackground();
    }, host.signal);
  }

  /** Does what the page is for, from where the student is. */
  protected abstract perform(running: AbortSignal): Promise<void>;

  /** Starts, also again after a pause. */
  goOn(): void {
    this.stop();
    if (this.host.signal.aborted || this.talking) return;
    if (!lifeCycle.inFront) {
      void this.toBackground();
      return;
    }
    this.running = new AbortController();
    this.guard(this.perform(this.running.signal), this.running.signal);
  }

  /** Stops whatever runs; it can be taken up again. */
  pause(): void {
    this.stop();
    this.host.store();
  }

  /** Pauses and asks whether to leave; the dialog is there only once. */
  toBack(): Promise<void> {
    return this.talk(() => this.askToLeave());
  }

  /**
   * Leads away from the page as soon as nothing is on its way any more. The first of several taps
   * counts, and a talk that begins meanwhile drops it.
   */
  async move(away: () => void): Promise<void> {
    if (this.pendingMove || this.talking) return;
    this.pendingMove = away;
    const isSettled = await this.settled();
    if (this.pendingMove !== away) return;
    this.pendingMove = undefined;
    if (isSettled && !this.host.signal.aborted) away();
  }

  /**
   * Pauses for something that the student deals with first, and goes on as it says. While one talk
   * is on, no other begins.
   */
  async talk(about: () => Promise<Outcome>): Promise<void> {
    this.pause();
    if (this.talking) return;
    this.talking = true;
    this.pendingMove = undefined;
    let outcome: Outcome = 'continue';
    try {
      outcome = await about();
      // Whatever still arrives begins nothing new on the page.
      if (outcome === 'leave') await this.settled();
    } finally {
      this.talking = false;
      if (!this.host.signal.aborted) {
        if (outcome === 'leave') this.host.leave();
        else this.goOn();
      }
    }
  }

  /** Ends when nothing is on its way any more. Gives whether all of it has arrived. */
  protected async settled(): Promise<boolean> {
    return true;
  }

  protected stop(): void {
    this.running.abort();
  }

  protected toBackground(): Promise<void> {
    return this.toBack();
  }

  protected async askToLeave(): Promise<Outcome> {
    return (await confirmLeaving(this.host.signal)) ? 'leave' : 'continue';
  }

  /** Deals with what went wrong while the page ran. Most pages can be used all the same. */
  protected async fail(error: unknown): Promise<void> {
    debugLog(error, 'error');
  }

  /** A student who can't be heard can't answer: the page closes, and what there is stays saved. */
  protected guard(work: Promise<void>, running: AbortSignal): void {
    work.catch((error) => {
      if (running.aborted || isAbort(error)) return;
      if (error instanceof MicrophoneRefused) this.host.leave();
      else void this.fail(error);
    });
  }
}
