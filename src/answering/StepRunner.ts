import { computed, observable, observableRef } from 'mobx';
import { abortable, sleep } from '@/platform/abort';
import { coverLastTap, doubleTap } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { showCommonDialog } from '@/ui/CommonDialog';
import { countSeconds } from './countSeconds';
import { PageRunner, type RunnerHost } from './PageRunner';
import { Recording } from './Recording';
import type { RecordingSession, Step } from './steps';

interface StepHost extends RunnerHost, RecordingSession {
  /** Where the student is in the question. The place is stored. */
  item: RunnerHost['item'] & { curIndex: number };
  steps: Step[];
  /** Goes on to what follows this question. */
  next(): void;
}

/** Time to see what the page shows when its sound is missing. */
const glance = 2000;

/** How a step ends early when the student skips it. */
const skipped = new DOMException('skipped', 'AbortError');

/** Carries the student through the steps of a question in a straight line. */
export class StepRunner extends PageRunner<StepHost> {
  @observable accessor curIndex: number;
  /** Seconds that a countdown in the bottom bar still runs. */
  @observable accessor left = 0;
  /** The number over the page while it counts 3, 2, 1. */
  @observable accessor countIn = 0;
  /** Whether a prompt or a video plays right now. */
  @observable accessor playing = false;
  @observableRef accessor recording = new Recording();
  private step = new AbortController();
  private stepStart = 0;
  private endVideo: () => void = () => {};

  constructor(host: StepHost) {
    super(host);
    this.curIndex = host.item.curIndex;
  }

  @computed get current(): Step | undefined {
    return this.host.steps[this.curIndex - 1];
  }

  /** The share of the steps that are over. */
  get progress(): number {
    return (this.curIndex - 1) / this.host.steps.length;
  }

  /** The name of what the page shows; the body of the type knows it. */
  @computed get show(): string | undefined {
    return this.host.steps.slice(0, this.curIndex).findLast(({ show }) => show)?.show;
  }

  /** Ends the current step. */
  skip(): void {
    // What was meant for the step before doesn't skip one that has just begun by itself.
    if (performance.now() - this.stepStart < doubleTap) return;
    coverLastTap();
    this.step.abort(skipped);
  }

  /** The page's video has played to its end, or can't be played. */
  videoEnded(): void {
    this.endVideo();
  }

  protected async perform(running: AbortSignal): Promise<void> {
    const { item, steps } = this.host;
    for (let step = steps[item.curIndex - 1]; step; step = steps[item.curIndex - 1]) {
      this.step = new AbortController();
      this.stepStart = performance.now();
      this.curIndex = item.curIndex;
      step.enter?.();
      this.host.store();
      await this.do(step, AbortSignal.any([running, this.step.signal])).catch((error) => {
        if (error !== skipped) throw error;
      });
      running.throwIfAborted();
      // Whoever comes here again hears it as often as the first time.
      if (step.do === 'play' && step.plays) step.plays.current = 1;
      item.curIndex += 1;
    }
    this.curIndex = item.curIndex;
    this.host.next();
  }

  protected override fail(error: unknown): Promise<void> {
    const { code = '-1', message } = error as { code?: string; message: string };
    return this.talk(async () => {
      const choice = await showCommonDialog(
        {
          content: `网络异常，请检查网络后重试(${code}-${message})`,
          confirmContent: '重新录音',
          cancelContent: null,
        },
        this.host.signal,
      );
      // What fails again and again, such as a missing microphone, can be left with the back key.
      return choice ? 'continue' : this.askToLeave();
    });
  }

  private async do(step: Step, signal: AbortSignal): Promise<void> {
    switch (step.do) {
      case 'play': {
        if (step.countIn) await this.countDownIn(signal);
        const { plays = { times: 1, current: 1 }, before = '', pause = 0 } = step;
        if (plays.current === 1) await this.play(before, signal);
        await this.play(step.source, signal);
        while (plays.current < plays.times) {
          await this.countDown(pause, signal);
          plays.current += 1;
          await this.play(step.source, signal);
        }
        return;
      }
      case 'video':
        if (!this.host.mediaOf(step.source)) return;
        this.playing = true;
        return abortable(
          new Promise<void>((resolve) => {
            this.endVideo = resolve;
          }),
          signal,
        ).finally(() => {
          this.playing = false;
        });
      case 'countdown': {
        if (step.source) void this.play(step.source, signal).catch(() => {});
        return this.countDown(step.seconds, signal);
      }
      case 'wait':
        if (step.source) void this.play(step.source, signal).catch(() => {});
        return abortable(new Promise(() => {}), signal);
      case 'record':
        this.recording = new Recording();
        return step.take(this.recording, this.host, signal);
    }
  }

  private countDown(seconds: number, signal: AbortSignal): Promise<void> {
    const report = (left: number) => {
      this.left = left;
    };
    return countSeconds(seconds, report, signal);
  }

  /** What can't be played is over soon: an examination never gets stuck. */
  private async play(reference: string, signal: AbortSignal): Promise<void> {
    if (!reference) return;
    const source = this.host.mediaOf(reference);
    this.playing = true;
    const end = source ? await promptPlayer.play(source, { signal }) : 'unplayable';
    this.playing = false;
    if (end === 'unplayable') await sleep(glance, signal);
    signal.throwIfAborted();
  }

  private async countDownIn(signal: AbortSignal): Promise<void> {
    try {
      await countSeconds(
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
}
