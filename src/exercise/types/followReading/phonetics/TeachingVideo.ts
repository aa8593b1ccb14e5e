import { observable } from 'mobx';
import { onAbort } from '@/platform/abort';
import { giveControls, loadFilm } from '../../common/film';

/** The film that shows how a sound is made. It ends with its page. */
export class TeachingVideo {
  readonly video = document.createElement('video');
  @observable accessor isPlaying = false;
  private readonly loaded: Promise<void>;

  constructor(url: string, signal: AbortSignal) {
    const { video } = this;
    video.playsInline = true;
    giveControls(video);
    for (const change of ['play', 'pause']) {
      video.addEventListener(change, () => {
        this.isPlaying = !video.paused;
      });
    }
    this.loaded = loadFilm(video, url, signal);
    onAbort(signal, () => this.pause());
  }

  async play(signal: AbortSignal): Promise<void> {
    await this.loaded;
    // A browser may want a tap first: the student has the controls.
    if (!signal.aborted) await this.video.play().catch(() => {});
  }

  pause(): void {
    this.video.pause();
  }

  /** Stops, and goes back to its beginning. */
  rewind(): void {
    this.pause();
    this.video.currentTime = 0;
  }
}
