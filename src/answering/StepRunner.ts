import { computed, observable, observableRef } from 'mobx';
import { abortable, isAbort, onAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';
import { promptPlayer } from '@/platform/player';
import { showCommonDialog } from '@/ui/CommonDialog';
import { countdown } from './countdown';
import { MicrophoneRefused, Recording } from './Recording';
import type { Step } from './steps';

/** What a runner needs of the page that it drives. */
export interface StepPage {
  /** Where the student is in the question, and for how long. Both are stored. */
  item: { curIndex: number; useDuration: number };
  steps: Step[];
  /** Ends with the page. */
  signal: AbortSignal;
  /** The address or file behind a name that a step plays. */
  mediaOf(reference: string): string | undefined;
  store(): void;
  /** Goes on to what follows this question. */
  next(): void;
  /** Leaves the session; everything is stored. */
  leave(): void;
}

/** How a step ends early when the student skips it. */
const skipped = new DOMException('skipped', 'AbortError');
/** A second tap within this time was meant for the step that is already over. */
const tapGuard = 800;

/**
 * Carries the student through the steps of a question in a straight line. Pausing aborts the run;
 * going on starts the stored step again from its beginning.
 */
export class StepRunner {
  @observable accessor curIndex: number;
  /** Seconds that a countdown in the bottom bar still runs. */
  @observable accessor left = 0;
  /** The number over the page while it counts 3, 2, 1. */
  @observable accessor countIn = 0;
  /** Whether a prompt sounds right now. */
  @observable accessor playing = false;
  @observableRef accessor recording = new Recording();
  private run = new AbortController();
  private step = new AbortController();
  private talking = false;
  private jumpedAt = Number.NEGATIVE_INFINITY;
  private endVideo: () => void = () => {};

  constructor(private readonly page: StepPage) {
    this.curIndex = page.item.curIndex;
    const clock = setInterval(() => {
      if (lifeCycle.inFront) page.item.useDuration += 1;
    }, 1000);
    onAbort(page.signal, () => {
      clearInterval(clock);
      this.run.abort();
    });
    lifeCycle.listen((front) => {
      if (!front) void this.toBack();
    }, page.signal);
  }

  @computed get current(): Step | undefined {
    return this.page.steps[this.curIndex - 1];
  }

  /** Starts the stored step, also again after a pause. */
  proContinue(): void {
    this.run.abort();
    if (this.page.signal.aborted) return;
    this.run = new AbortController();
    void this.perform(this.run.signal);
  }

  /** Stops whatever runs; the step can be taken up again. */
  proPause(): void {
    this.run.abort();
    this.page.store();
  }

  /** Ends the current step. */
  toJump(): void {
    if (performance.now() - this.jumpedAt < tapGuard) return;
    this.jumpedAt = performance.now();
    this.step.abort(skipped);
  }

  /** Pauses and asks whether to leave; the dialog is there only once. */
  toBack(): Promise<void> {
    return this.talk(async () => {
      const choice = await showCommonDialog(
        {
          content: '已为你自动保存答案记录，确定退出本次作答吗？',
          confirmContent: '确认',
          cancelable: false,
        },
        this.page.signal,
      );
      return choice === 'confirm' ? 'leave' : 'continue';
    });
  }

  /**
   * Pauses for something that the student deals with first, and goes on as it says. While one talk
   * is on, no other begins.
   */
  async talk(about: () => Promise<'continue' | 'leave' | 'stay'>): Promise<void> {
    this.proPause();
    if (this.talking) return;
    this.talking = true;
    const outcome = await about().finally(() => {
      this.talking = false;
    });
    if (this.page.signal.aborted) return;
    if (outcome === 'leave') this.page.leave();
    if (outcome === 'continue') this.proContinue();
  }

  /** The page's video has played to its end, or can't be played. */
  videoEnded(): void {
    this.endVideo();
  }

  private async perform(run: AbortSignal): Promise<void> {
    const { item, steps } = this.page;
    try {
      for (let step = steps[item.curIndex - 1]; step; step = steps[item.curIndex - 1]) {
        this.step = new AbortController();
        this.curIndex = item.curIndex;
        step.enter?.();
        this.page.store();
        await this.do(step, AbortSignal.any([run, this.step.signal])).catch((error) => {
          if (error !== skipped) throw error;
        });
        run.throwIfAborted();
        item.curIndex += 1;
      }
      this.curIndex = item.curIndex;
      this.page.next();
    } catch (error) {
      if (!run.aborted) await this.fail(error);
    }
  }

  private async do(step: Step, signal: AbortSignal): Promise<void> {
    switch (step.do) {
      case 'play': {
        if (step.countIn) await this.countDownIn(signal);
        const { plays = { times: 1, timed: 1 } } = step;
        await this.play(step.source, signal);
        while (plays.timed < plays.times) {
          plays.timed += 1;
          await this.play(step.source, signal);
        }
        return;
      }
      case 'video':
        if (!this.page.mediaOf(step.source)) return;
        return abortable(
          new Promise((resolve) => {
            this.endVideo = resolve;
          }),
          signal,
        );
      case 'countdown': {
        if (step.source) void this.play(step.source, signal).catch(() => {});
        const report = (left: number) => {
          this.left = left;
        };
        return countdown(step.seconds, report, signal);
      }
      case 'wait':
        return abortable(new Promise(() => {}), signal);
      case 'record':
        this.recording = new Recording();
        return step.take(this.recording, signal);
    }
  }

  /** What can't be played counts as played: an examination never gets stuck. */
  private async play(reference: string, signal: AbortSignal): Promise<void> {
    const source = this.page.mediaOf(reference);
    if (!source) return;
    this.playing = true;
    await promptPlayer.play(source, { signal });
    this.playing = false;
    signal.throwIfAborted();
  }

  private async countDownIn(signal: AbortSignal): Promise<void> {
    try {
      await countdown(
        3,
        (left) => {
          this.countIn = left;
        },
        signal,
      );
    } finally {
      this.countIn = 0;
    }
  }

  private async fail(error: unknown): Promise<void> {
    if (error instanceof MicrophoneRefused) {
      this.proPause();
      this.page.leave();
      return;
    }
    if (isAbort(error)) return;
    const { code = '-1', message } = error as { code?: string; message: string };
    await this.talk(async () => {
      await showCommonDialog(
        {
          content: `网络异常，请检查网络后重试(${code}-${message})`,
          confirmContent: '重新录音',
          cancelContent: null,
          cancelable: false,
        },
        this.page.signal,
      );
      return 'continue';
    });
  }
}
