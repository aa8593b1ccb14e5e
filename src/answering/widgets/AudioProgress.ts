import { autorun, computed, observable } from 'mobx';
import type { TrackEnd } from '@/platform/mediaElement';
import { materialPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';

const playRates = [0.5, 0.75, 1, 1.25, 1.5, 2];

/**
 * A recording of listening material under the student's hands: where it stands and how it plays.
 * Pausing keeps its place, also when another recording takes the player over.
 */
export class AudioProgress {
  /** Milliseconds. */
  @observable accessor position = 0;
  /** Whether the recording begins again at its end. */
  @observable accessor isCircleMode = false;
  @observable accessor playRateIndex = playRates.indexOf(1);
  /** Whether the panel is folded away. */
  @observable accessor isFolding = false;
  private isDragged = false;

  constructor(
    private readonly source: string | undefined,
    /** Milliseconds. */
    readonly duration: number,
    private readonly signal: AbortSignal,
  ) {}

  @computed get isPlaying(): boolean {
    return this.source !== undefined && materialPlayer.playing === this.source;
  }

  get playRate(): number {
    return playRates[this.playRateIndex] ?? 1;
  }

  /** Plays on from where the recording stands, and tells how that ended. */
  async play(signal = this.signal): Promise<TrackEnd> {
    const end = this.source ? await this.run(this.source, signal) : 'unplayable';
    if (end === 'unplayable') toast('音频加载异常');
    if (end === 'ended') this.position = 0;
    return end;
  }

  pause(): void {
    if (this.isPlaying) materialPlayer.stop();
  }

  /** Shows another place while the student still looks for it. */
  drag(position: number): void {
    this.isDragged = true;
    this.position = position;
  }

  seek(position: number): void {
    this.isDragged = false;
    this.position = Math.min(Math.max(0, position), this.duration);
    if (this.isPlaying) materialPlayer.seek(this.position / 1000);
  }

  toggleCircleMode(): void {
    this.isCircleMode = !this.isCircleMode;
    if (this.isPlaying) materialPlayer.setLoop(this.isCircleMode);
  }

  nextPlayRate(): void {
    this.playRateIndex = (this.playRateIndex + 1) % playRates.length;
    if (this.isPlaying) materialPlayer.setSpeed(this.playRate);
  }

  private async run(source: string, signal: AbortSignal): Promise<TrackEnd> {
    const playing = materialPlayer.play(source, {
      speed: this.playRate,
      loop: this.isCircleMode,
      from: this.position / 1000,
      signal,
    });
    const unfollow = autorun(() => {
      const position = materialPlayer.position * 1000;
      if (this.isPlaying && !this.isDragged) this.position = position;
    });
    return playing.finally(unfollow);
  }
}
