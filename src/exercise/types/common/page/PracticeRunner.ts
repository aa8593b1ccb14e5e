import { observable, observableRef } from 'mobx';
import type { RunnerHost } from '@/answering/PageRunner';
import { playSound } from '@/answering/playSound';
import { MicrophoneRefused, Recording } from '@/answering/Recording';
import { type AnswerTake, recordAnswer } from '@/answering/recordAnswer';
import { tones } from '@/answering/tones';
import { debugLog } from '@/base/debugLog';
import { isAbort } from '@/platform/abort';
import { files } from '@/platform/files';
import { coverLastTap } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';
import { exerciseFolders } from '../../../model/paths';
import type { ExerciseRecord } from '../../../model/records';
import { WaitingRunner } from './WaitingRunner';

/** How long the student speaks, and what leads into it. */
export type TakeRequest = Omit<AnswerTake, 'folder' | 'uniqueIdentify'>;

export interface PracticeHost extends RunnerHost {
  uniqueIdentify: string;
}

/**
 * What happens on one unit of a practice: its original sounds, the student speaks, or hears the
 * recording. A new thing ends the one before. How a page leads through its units is its own.
 */
export abstract class PracticeRunner<
  Host extends PracticeHost = PracticeHost,
> extends WaitingRunner<Host> {
  @observable accessor operation:
    | 'init'
    | 'originalAudioPlaying'
    | 'recording'
    | 'recordAudioPlaying' = 'init';
  @observableRef accessor recording = new Recording();
  private current = new AbortController();
  private work = Promise.resolve();
  /** Plays what the student is to say. */
  readonly originalPlayer: Pick<typeof promptPlayer, 'progress' | 'stop'> = promptPlayer;

  /** The unit that the student is on. */
  abstract get unit(): ExerciseRecord | undefined;

  get isEvaluating(): boolean {
    return this.recording.phase === 'evaluating';
  }

  get isRecording(): boolean {
    return this.recording.phase === 'recording';
  }

  /** While the tone sounds and while the engine works, taps mean nothing. */
  protected get isBusy(): boolean {
    return this.operation === 'recording' && !this.isRecording;
  }

  playOriginal(): void {
    if (this.isBusy) return;
    coverLastTap();
    if (this.operation === 'originalAudioPlaying') this.originalPlayer.stop();
    else this.begin((signal) => this.original(signal));
  }

  record(): void {
    if (this.isBusy) return;
    coverLastTap();
    if (this.operation === 'recording') this.recording.finish();
    else this.begin((signal) => this.take(signal));
  }

  playRecord(): void {
    if (this.isBusy) return;
    coverLastTap();
    if (this.operation === 'recordAudioPlaying') promptPlayer.stop();
    else this.begin((signal) => this.replay(signal));
  }

  /** Plays what the student is to say. */
  protected abstract original(signal: AbortSignal): Promise<void>;

  /**
   * The student has spoken. Without a new score they have read why; there may be a new recording all
   * the same.
   */
  protected abstract taken(isScored: boolean, isRecorded: boolean): void;

  /** What the student has said so far counts. */
  protected override async settled(): Promise<boolean> {
    if (!this.isEvaluating && !this.recording.finish()) return true;
    const before = this.unit?.recordResult;
    await this.work.catch(() => {});
    return this.unit?.recordResult !== before;
  }

  /** A score that is on its way outlives every pause. */
  protected override stop(): void {
    if (this.isEvaluating) return;
    super.stop();
    this.operation = 'init';
  }

  override goOn(): void {
    if (!this.isEvaluating) super.goOn();
  }

  protected override toBackground(): Promise<void> {
    return this.toPause(this.isRecording ? '刚才的录音中断了，请再说一遍' : undefined);
  }

  protected begin(work: (signal: AbortSignal) => Promise<void>): void {
    if (this.talking) return;
    this.current.abort();
    this.current = new AbortController();
    const { signal } = this.current;
    const running = AbortSignal.any([this.running.signal, this.host.signal, signal]);
    const end = () => {
      if (!running.aborted) this.operation = 'init';
    };
    this.work = work(running).finally(end);
    this.guard(this.work, running);
  }

  protected requestFor({ countdownTime }: ExerciseRecord): TakeRequest {
    return { limit: countdownTime, atLeast: 1000, startTone: tones.ding, toneTime: 1000 };
  }

  protected async take(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'recording';
    const recording = new Recording();
    this.recording = recording;
    const take = {
      folder: exerciseFolders.audioCache,
      uniqueIdentify: this.host.uniqueIdentify,
      needsVoice: true,
      ...this.requestFor(unit),
    };
    const { localAudioUrl } = unit;
    let isScored = true;
    try {
      await recordAnswer(recording, unit, take, signal);
    } catch (error) {
      if (signal.aborted || isAbort(error) || error instanceof MicrophoneRefused) throw error;
      const { message } = error as Error;
      debugLog(`评分失败 -- ${message}`, 'error');
      toast(message);
      isScored = false;
    }
    this.taken(isScored, unit.localAudioUrl !== localAudioUrl);
  }

  protected async replay(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'recordAudioPlaying';
    const file = `${exerciseFolders.audioCache}/${unit.localAudioUrl}`;
    await playSound(files.isFile(file) ? file : unit.recordResult.audioUrl, { signal });
  }
}
