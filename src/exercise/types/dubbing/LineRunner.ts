import { sleep } from '@/platform/abort';
import { type ExerciseRecord, isScored } from '../../model/records';
import { type PracticeHost, PracticeRunner, type TakeRequest } from '../common/page/PracticeRunner';
import type { ClipPlayer } from './ClipPlayer';
import type { ExerciseDubbing } from './item';

interface LineHost extends PracticeHost {
  item: ExerciseDubbing;
}

/** How long the lines take to change places, in ms. */
const turningTime = 500;

/** Leads through the lines of a clip. A line that has no score yet is first heard in the clip. */
export class LineRunner extends PracticeRunner<LineHost> {
  constructor(
    host: LineHost,
    override readonly originalPlayer: ClipPlayer,
  ) {
    super(host);
  }

  /** The place of the current line, from 0. */
  get place(): number {
    const { curIndex, recordList } = this.host.item;
    return Math.min(Math.max(0, curIndex), recordList.length - 1);
  }

  get unit(): ExerciseRecord | undefined {
    return this.host.item.recordList[this.place];
  }

  /** Whether the student's own voice is recorded or played right now. */
  get ownVoice(): 'recorded' | 'played' | undefined {
    if (this.operation === 'recordAudioPlaying') return 'played';
    return this.operation === 'recording' && this.isRecording ? 'recorded' : undefined;
  }

  select(place: number): void {
    const { item } = this.host;
    if (this.operation === 'recording' || !item.recordList[place]) return;
    item.curIndex = place;
    this.host.store();
    this.goOn();
  }

  protected override async perform(): Promise<void> {
    if (!this.unit || isScored(this.unit)) return;
    this.begin(async (signal) => {
      await sleep(turningTime, signal);
      await this.original(signal);
    });
  }

  protected async original(signal: AbortSignal): Promise<void> {
    const { unit } = this;
    if (!unit) return;
    this.operation = 'originalAudioPlaying';
    await this.originalPlayer.play(unit.originalAudioStart, unit.originalAudioDuration, signal);
  }

  /** A take lasts as long as its line in the clip. Without a length, the student ends it. */
  protected override requestFor({ originalAudioDuration: limit }: ExerciseRecord): TakeRequest {
    const atLeast = limit ? Number.POSITIVE_INFINITY : 1000;
    return { limit, atLeast, isKeptUnscored: true };
  }

  protected override take(signal: AbortSignal): Promise<void> {
    if (this.unit) this.originalPlayer.cue(this.unit.originalAudioStart);
    return super.take(signal);
  }

  /** The student hears at once how it sounds. */
  protected taken(_: boolean, isRecorded: boolean): void {
    this.host.store();
    if (isRecorded) this.begin((signal) => this.replay(signal));
  }
}
