import { observable } from 'mobx';
import { coverLastTap } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';
import { soundOf } from '../../model/paths';
import { type ExerciseRecord, isSaid, isScored } from '../../model/records';
import { type PracticeHost, PracticeRunner } from '../common/page/PracticeRunner';
import type { ExerciseSentenceFollow } from './item';
import type { WorkMode } from './WorkMode';

interface UnitHost extends PracticeHost {
  item: ExerciseSentenceFollow;
  /** The last unit is done. */
  finish(): void;
}

/** How a page leads through its units. */
interface Way {
  /** Begins each unit that has no score by itself, as the work mode says. */
  leads: boolean;
  /** Goes on to the next unit after each recording. */
  goesOn: boolean;
  /** Whoever practises a sound hears as much as belongs to it, and goes on with a recording only. */
  isStrict?: boolean;
}

/** Sentences follow each other; after a word the student decides; the summary waits for taps. */
export const ways = {
  sentences: { leads: true, goesOn: true },
  words: { leads: true, goesOn: false },
  sounds: { leads: true, goesOn: false, isStrict: true },
  summary: { leads: false, goesOn: false },
} satisfies Record<string, Way>;

/** Leads through units that are read after a model. */
export class UnitRunner extends PracticeRunner<UnitHost> {
  /** Whether the student has read the current unit, scored or not, and may go on. */
  @observable accessor isRead = false;
  @observable accessor workMode: WorkMode;

  constructor(
    host: UnitHost,
    private readonly way: Way,
    workMode: WorkMode,
  ) {
    super(host);
    this.workMode = workMode;
  }

  get unit(): ExerciseRecord | undefined {
    const { recordList, curIndex } = this.host.item;
    return recordList[curIndex];
  }

  /** Points at another unit, in the summary. */
  select(index: number): void {
    if (this.operation === 'recording') return;
    promptPlayer.stop();
    this.host.item.curIndex = index;
  }

  toNext(): void {
    if (this.isBusy) return;
    coverLastTap();
    const { unit } = this;
    // With its score, a sentence has led on by itself.
    void this.move(() => unit === this.unit && this.advance());
  }

  protected override async perform(): Promise<void> {
    const { unit } = this;
    if (!this.way.leads) return;
    if (!unit) {
      this.host.finish();
      return;
    }
    this.isRead = isScored(unit);
    if (this.isRead && !this.way.goesOn) return;
    this.begin((signal) => this.lead(signal));
  }

  /** In a page that leads, the student reads as soon as the original is over. */
  protected async original(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'originalAudioPlaying';
    const source = soundOf(this.host.item.audio || unit.originalAudioUrl);
    const isStretch = this.host.item.audio !== '' || this.way.isStrict;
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

  protected taken(hasScore: boolean): void {
    this.isRead = !this.way.isStrict || (this.unit !== undefined && isSaid(this.unit));
    // In a quiet room, all sentences would pass by unheard.
    if (this.way.goesOn && hasScore) this.advance();
    else this.host.store();
  }

  private async lead(signal: AbortSignal): Promise<void> {
    if (this.isNew) await this.look(signal);
    if (this.workMode === 'follow') await this.original(signal);
    else if (this.workMode === 'speed') await this.take(signal);
  }

  private advance(): void {
    this.host.item.curIndex += 1;
    this.host.store();
    this.goOn();
  }
}
