/**
 * Two process-wide players: one for prompts, tones and recordings, one for listening material. Each
 * plays one track at a time; a row knows that it is the one by comparing `playing` with its own key.
 */
import { observable } from 'mobx';
import { onAbort } from './abort';
import { files } from './files';

/** How a track came to its end. `unplayable`: missing, broken, or a stream that stands still. */
export type TrackEnd = 'ended' | 'stopped' | 'unplayable';

interface PlayOptions {
  /** What `playing` holds while the track plays; its source unless something else is given. */
  key?: string;
  speed?: number;
  loop?: boolean;
  /** Where to begin, in seconds. */
  from?: number;
  signal?: AbortSignal;
}

const patience = 15_000;

export class TrackPlayer {
  @observable accessor playing: string | undefined;
  @observable accessor paused = false;
  /** Seconds of the media clock. */
  @observable accessor position = 0;
  @observable accessor duration = 0;
  private readonly audio = new Audio();
  private current = new AbortController();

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
    this.paused = false;
    this.position = options.from ?? 0;
    const end = await this.run(source, options, track.signal);
    if (this.current === track) {
      this.playing = undefined;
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

  pause(): void {
    this.audio.pause();
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
    void this.audio.play().catch(() => {});
  }

  seek(seconds: number): void {
    this.audio.currentTime = seconds;
    this.position = seconds;
  }

  setSpeed(speed: number): void {
    this.audio.playbackRate = speed;
  }

  private async run(source: string, options: PlayOptions, signal: AbortSignal): Promise<TrackEnd> {
    const address = files.isFile(source) ? await files.url(source, signal) : source;
    if (signal.aborted) return 'stopped';
    if (!address) return 'unplayable';
    const { audio } = this;
    audio.src = address;
    audio.loop = options.loop ?? false;
    audio.playbackRate = options.speed ?? 1;
    if (options.from) audio.currentTime = options.from;

    return new Promise((resolve) => {
      let lastProgress = performance.now();
      const clock = setInterval(() => {
        if (audio.currentTime !== this.position || this.paused) lastProgress = performance.now();
        this.position = audio.currentTime;
        this.duration = Number.isFinite(audio.duration) ? audio.duration : 0;
        if (performance.now() - lastProgress > patience) end('unplayable');
      }, 50);
      const end = (how: TrackEnd) => {
        clearInterval(clock);
        resolve(how);
      };
      onAbort(signal, () => end('stopped'));
      audio.addEventListener('ended', () => end('ended'), { signal });
      audio.addEventListener('error', () => end('unplayable'), { signal });
      audio.play().catch((error: DOMException) => {
        if (error.name !== 'NotAllowedError') return;
        // A page that nobody has touched yet may not make a sound: the next touch lets it.
        document.addEventListener('pointerup', () => this.resume(), { once: true, signal });
        lastProgress = Number.POSITIVE_INFINITY;
      });
    });
  }
}

export const promptPlayer = new TrackPlayer();
export const materialPlayer = new TrackPlayer();
