/** One element on the whole screen. As long as it is there, the screen is turned on its side. */
import { channel } from './channel';

/** The numbers that a native side is told. */
const directions = { portrait: 1, landscape: 2 };

const limiting = channel('limiting_direction');
limiting.provide(() => ({
  async changeScreenDirection([direction]: [number]) {
    if (direction === directions.portrait) screen.orientation.unlock();
    // A computer's screen can't turn.
    else await screen.orientation.lock('landscape').catch(() => {});
  },
}));

const setScreenDirection = (direction: keyof typeof directions) =>
  limiting.invoke('changeScreenDirection', [directions[direction]]);

export function enterFullScreen(element: HTMLElement): void {
  const showing = new AbortController();
  const follow = () => {
    const isFull = document.fullscreenElement !== null;
    void setScreenDirection(isFull ? 'landscape' : 'portrait');
    if (!isFull) showing.abort();
  };
  document.addEventListener('fullscreenchange', follow, { signal: showing.signal });
  element.requestFullscreen().catch(() => showing.abort());
}

export function exitFullScreen(): void {
  if (document.fullscreenElement) void document.exitFullscreen();
}
