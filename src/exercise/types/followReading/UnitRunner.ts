import { observable, observableRef } from 'mobx';
import { PageRunner, type RunnerPage } from '@/answering/PageRunner';
import { MicrophoneRefused, Recording } from '@/answering/Recording';
import { recordAnswer } from '@/answering/recordAnswer';
import { tones } from '@/answering/tones';
import { debugLog } from '@/base/debugLog';
import { isAbort, sleep } from '@/platform/abort';
import { files } from '@/platform/files';
import { promptPlayer } from '@/platform/player';
import { isQuickTap, tapGuard } from '@/ui/tapGuard';
import { toast } from '@/ui/toast';
import { exerciseFolders, soundOf } from '../../model/paths';
import { type ExerciseRecord, isScored } from '../../model/records';
import type { WorkMode } from '../../model/WorkMode';
import { showPauseDialog } from '../common/PauseDialog';
import type { ExerciseSentenceFollow } from './item';

interface UnitPage extends RunnerPage {
  item: ExerciseSentenceFollow;
  uniqueIdentify: string;
  /** The last unit is done. */
  finish(): void;
}

/** How a page leads through its units. */
interface Way {
  /** Begins each unit that has no score by itself, as the work mode says. */
  leads: boolean;
  /** Goes on to the next unit after each recording. */
  goesOn: boolean;
}

/** Sentences follow each other; after a word the student decides; the summary waits for taps. */
export const ways = {
  sentences: { leads: true, goesOn: true },
  words: { leads: true, goesOn: false },
  summary: { leads: false, goesOn: false },
} satisfies Record<string, Way>;

/** How long the student can look at a page before it speaks. */
const lookTime = 500;

/** What happens on the current unit; a new thing ends the one before. */
export class UnitRunner extends PageRunner<UnitPage> {
  @observable accessor operation:
    | 'init'
    | 'originalAudioPlaying'
    | 'recording'
    | 'recordAudioPlaying' = 'init';
  @observableRef accessor recording = new Recording();
  /** Whether the current unit was read, scored or not: the student may go on. */
  @observable accessor isRead = false;
  @observable accessor workMode: WorkMode;
  /** The second tap of a double tap would undo the first. */
  private readonly isDoubleTap = tapGuard(300);
  private current = new AbortController();
  private work = Promise.resolve();
  private isNew = true;

  constructor(
    page: UnitPage,
    private readonly way: Way,
    workMode: WorkMode,
  ) {
    super(page);
    this.workMode = workMode;
  }

  get unit(): ExerciseRecord | undefined {
    const { recordList, curIndex } = this.page.item;
    return recordList[curIndex];
  }

  get isEvaluating(): boolean {
    return this.operation === 'recording' && this.recording.phase === 'evaluating';
  }

  /** While the tone sounds and while the engine works, taps mean nothing. */
  private get isBusy(): boolean {
    return this.operation === 'recording' && this.recording.phase !== 'recording';
  }

  playOriginal(): void {
    if (this.isBusy || this.isDoubleTap()) return;
    if (this.operation === 'originalAudioPlaying') promptPlayer.stop();
    else this.begin((signal) => this.original(signal));
  }

  record(): void {
    if (this.isBusy || this.isDoubleTap()) return;
    if (this.operation === 'recording') this.recording.finish();
    else this.begin((signal) => this.take(signal));
  }

  playRecord(): void {
    if (this.isBusy || this.isDoubleTap()) return;
    if (this.operation === 'recordAudioPlaying') promptPlayer.stop();
    else this.begin((signal) => this.replay(signal));
  }

  /** Points at another unit, in the summary. */
  select(index: number): void {
    if (this.operation === 'recording') return;
    promptPlayer.stop();
    this.page.item.curIndex = index;
  }

  toNext(): void {
    if (this.isBusy || isQuickTap()) return;
    this.advance();
  }

  /** A score that is on its way still counts. */
  protected override async settled(): Promise<void> {
    if (this.isEvaluating) await this.work.catch(() => {});
  }

  /** Pauses until the student says how to go on; the dialog is there only once. */
  toPause(): Promise<void> {
    return this.talk(async () =>
      (await showPauseDialog(this.page.signal)) === 'exit' ? this.askToLeave() : 'continue',
    );
  }

  protected override toBackground(): Promise<void> {
    return this.toPause();
  }

  protected override stop(): void {
    // The summary has nothing to start again, so a score that is on its way still counts there.
    if (!this.way.leads && this.isEvaluating) return;
    super.stop();
    this.operation = 'init';
  }

  protected async perform(): Promise<void> {
    const { unit } = this;
    if (!this.way.leads) return;
    if (!unit) {
      this.page.finish();
      return;
    }
    this.isRead = isScored(unit);
    if (this.isRead && !this.way.goesOn) return;
    this.begin((signal) => this.lead(signal));
  }

  protected async fail(error: unknown): Promise<void> {
    debugLog(error, 'error');
  }

  private begin(work: (signal: AbortSignal) => Promise<void>): void {
    this.current.abort();
    this.current = new AbortController();
    const { signal } = this.current;
    // A score that outlives a pause still ends with the page.
    const running = AbortSignal.any([this.running.signal, this.page.signal, signal]);
    const end = () => {
      if (!running.aborted) this.operation = 'init';
    };
    this.work = work(running).finally(end);
    this.guard(this.work, running);
  }

  private async lead(signal: AbortSignal): Promise<void> {
    if (this.isNew) await sleep(lookTime, signal);
    this.isNew = false;
    if (this.workMode === 'follow') await this.original(signal);
    if (this.workMode === 'speed') await this.take(signal);
  }

  /** In a page that leads, the student reads as soon as the original is over. */
  private async original(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'originalAudioPlaying';
    const source = soundOf(this.page.item.audio || unit.originalAudioUrl);
    const isStretch = this.page.item.audio !== '';
    const end =
      source &&
      (await promptPlayer.play(source, {
        signal,
        from: unit.originalAudioStart / 1000,
        length: isStretch ? unit.originalAudioDuration / 1000 : undefined,
      }));
    signal.throwIfAborted();
    if (!end || end === 'unplayable') toast('播放失败');
    else if (this.way.leads && !isScored(unit)) await this.take(signal);
  }

  private async take(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'recording';
    const recording = new Recording();
    this.recording = recording;
    const take = {
      folder: exerciseFolders.audioCache,
      uniqueIdentify: this.page.uniqueIdentify,
      limit: unit.countdownTime,
      atLeast: 1000,
      startTone: tones.ding,
      toneTime: 1000,
    };
    try {
      await recordAnswer(recording, unit, take, signal);
    } catch (error) {
      if (signal.aborted || isAbort(error) || error instanceof MicrophoneRefused) throw error;
      // The unit keeps the score that it had, and the student goes on.
      const { message } = error as Error;
      debugLog(`评分失败 -- ${message}`, 'error');
      if (recording.phase !== 'evaluating') toast(message);
    }
    this.isRead = true;
    // Without a microphone, all sentences would pass by unheard.
    if (this.way.goesOn && recording.phase === 'evaluating') this.advance();
    else this.page.store();
  }

  private async replay(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'recordAudioPlaying';
    const file = `${exerciseFolders.audioCache}/${unit.localAudioUrl}`;
    const source = files.isFile(file) ? file : unit.recordResult.audioUrl;
    if ((await promptPlayer.play(source, { signal })) === 'unplayable') toast('播放失败');
  }

  private advance(): void {
    this.page.item.curIndex += 1;
    this.page.store();
    this.proContinue();
  }
}
