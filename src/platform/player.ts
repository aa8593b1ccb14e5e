/**
 * Two process-wide players: one for prompts, tones and recordings, one for listening material. Each
 * plays one track at a time; a row knows that it is the one by comparing `playing` with its own key.
 */
import { computed, observable, observableRef } from 'mobx';
import { onAbort } from './abort';
import { addressOf, playStretch, type Stretch, type TrackEnd } from './mediaElement';

interface PlayOptions extends Stretch {
  /** What `playing` holds while the track plays; its source unless something else is given. */
  key?: string;
  speed?: number;
  loop?: boolean;
  signal?: AbortSignal;
}

class TrackPlayer {
  @observable accessor playing: string | undefined;
  /** Seconds of the media clock. */
  @observable accessor position = 0;
  @observable accessor duration = 0;
  @observableRef private accessor stretch: { from: number; length?: number } = { from: 0 };
  private readonly audio = new Audio();
  private current = new AbortController();

  /** How much of what plays is over, from 0 to 1. */
  @computed get progress(): number {
    const { from, length = this.duration - from } = this.stretch;
    return this.playing && length > 0 ? Math.min(1, (this.position - from) / length) : 0;
  }

  /**
   * Plays a file of the device or an address, and waits until it is over. Whatever played before
   * stops first.
   */
  async play(source: string, options: PlayOptions = {}): Promise<TrackEnd> {
    this.stop();
    const track = new AbortController();
    this.current = track;
    onAbort(options.signal, () => track.abort());
    this.playing = options.key ?? source;
    this.position = options.from ?? 0;
    this.stretch = { from: this.position, length: options.length };
    const end = await this.run(source, options, track.signal);
    if (this.current === track) {
      this.playing = undefined;
      // Without its source alone, it would go on.
      this.audio.pause();
      this.audio.removeAttribute('src');
    }
    track.abort();
    return end;
  }

  stop(): void {
    this.current.abort();
    this.audio.pause();
    this.playing = undefined;
  }

  seek(seconds: number): void {
    this.audio.currentTime = seconds;
    this.position = seconds;
  }

  setSpeed(speed: number): void {
    this.audio.playbackRate = speed;
  }

  setLoop(loop: boolean): void {
    this.audio.loop = loop;
  }

  private async run(source: string, options: PlayOptions, signal: AbortSignal): Promise<TrackEnd> {
    const address = await addressOf(source, signal);
    if (signal.aborted) return 'stopped';
    if (!address) return 'unplayable';
    const { audio } = this;
    audio.src = address;
    audio.loop = options.loop ?? false;
    audio.playbackRate = options.speed ?? 1;
    return playStretch(audio, options, signal, () => {
      this.position = audio.currentTime;
      this.duration = Number.isFinite(audio.duration) ? audio.duration : 0;
    });
  }
}

export const promptPlayer = new TrackPlayer();
export const materialPlayer = new TrackPlayer();
