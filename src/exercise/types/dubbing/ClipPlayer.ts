import { observable } from 'mobx';
import { onAbort } from '@/platform/abort';
import { playStretch } from '@/platform/mediaElement';
import { loadFilm } from '../common/film';
import type { VideoInfo } from './item';

/** The clip on a page. It ends with the page. */
export class ClipPlayer {
  readonly video = document.createElement('video');
  /** How much of the line that is heard is over, from 0 to 1. */
  @observable accessor progress = 0;
  private readonly loaded: Promise<void>;
  private line = new AbortController();

  constructor({ video, videoImg }: VideoInfo, signal: AbortSignal) {
    this.video.playsInline = true;
    this.video.poster = videoImg;
    this.loaded = loadFilm(this.video, video, signal);
    onAbort(signal, () => this.stop());
  }

  /** Plays from its beginning. A browser may want a tap first: the student has the controls. */
  async begin(signal: AbortSignal): Promise<void> {
    await this.loaded;
    if (!signal.aborted) await this.video.play().catch(() => {});
  }

  /**
   * Plays a line, whose times are milliseconds, or only its picture. Whatever was heard before stops
   * first.
   */
  async play(
    start: number,
    duration: number,
    signal: AbortSignal,
    isSilent = false,
  ): Promise<void> {
    this.stop();
    const line = new AbortController();
    this.line = line;
    onAbort(signal, () => line.abort());
    const { video } = this;
    onAbort(line.signal, () => video.pause());
    await this.loaded;
    if (line.signal.aborted) return;
    video.muted = isSilent;
    const stretch = { from: start / 1000, length: duration / 1000 };
    await playStretch(video, stretch, line.signal, () => {
      const heard = video.currentTime - stretch.from;
      this.progress = stretch.length && Math.min(1, heard / stretch.length);
    });
  }

  /** Looks a line up, so that its picture begins without delay. */
  cue(start: number): void {
    this.stop();
    this.video.currentTime = start / 1000;
  }

  stop(): void {
    this.line.abort();
    this.video.pause();
    this.progress = 0;
  }
}
