/** What sounds and videos have in common: where they come from, how long they take, how they end. */
import { onAbort, sleep } from './abort';
import { files } from './files';
import { lifeCycle } from './lifeCycle';

/** How a track came to its end. `unplayable`: missing, broken, or a stream that stands still. */
export type TrackEnd = 'ended' | 'stopped' | 'unplayable';

const patience = 15_000;

/** What a media element plays for a file of the device or an address, as long as the signal lasts. */
export const addressOf = async (source: string, signal: AbortSignal) =>
  files.isFile(source) ? files.url(source, signal) : source;

/** The seconds that a video takes; 0 when nobody can tell in good time. */
export async function lengthOf(source: string, signal: AbortSignal): Promise<number> {
  const asking = new AbortController();
  const both = AbortSignal.any([signal, asking.signal]);
  const video = document.createElement('video');
  try {
    video.src = (await addressOf(source, both)) ?? '';
    const known = new Promise((resolve) => {
      video.addEventListener('loadedmetadata', resolve);
      video.addEventListener('error', resolve);
    });
    await Promise.race([known, sleep(patience, both)]);
    return Number.isFinite(video.duration) ? video.duration : 0;
  } finally {
    video.removeAttribute('src');
    asking.abort();
  }
}

/** A part of a track, in seconds; without a length it goes to the end. */
export interface Stretch {
  from?: number;
  length?: number;
}

/** Plays a stretch of a media element. `onClock` is called all along. */
export async function playStretch(
  media: HTMLMediaElement,
  { from = 0, length }: Stretch,
  signal: AbortSignal,
  onClock: () => void,
): Promise<TrackEnd> {
  if (media.currentTime !== from) media.currentTime = from;
  const over = new AbortController();
  const how = await playToEnd(media, AbortSignal.any([signal, over.signal]), () => {
    onClock();
    if (length && media.currentTime >= from + length) over.abort();
  });
  if (!over.signal.aborted || signal.aborted) return how;
  media.pause();
  return 'ended';
}

/** Plays a media element from where it stands. `onClock` is called all along. */
export function playToEnd(
  media: HTMLMediaElement,
  signal: AbortSignal,
  onClock?: () => void,
): Promise<TrackEnd> {
  return new Promise((resolve) => {
    let position = media.currentTime;
    let lastProgress = performance.now();
    const clock = setInterval(() => {
      onClock?.();
      // Whoever has the controls may take a break, and so may a student who is called.
      const isPaused = media.paused && (media.controls || !lifeCycle.inFront);
      if (isPaused || media.currentTime !== position) lastProgress = performance.now();
      position = media.currentTime;
      if (performance.now() - lastProgress > patience) end('unplayable');
    }, 20);
    const end = (how: TrackEnd) => {
      clearInterval(clock);
      resolve(how);
    };
    onAbort(signal, () => end('stopped'));
    media.addEventListener('ended', () => end('ended'), { signal });
    media.addEventListener('error', () => end('unplayable'), { signal });
    const goOn = () => void media.play().catch(() => {});
    const resume = () => {
      if (media.paused && !media.ended && !media.controls && lifeCycle.inFront) goOn();
    };
    // The system pauses it for a call, or when headphones are pulled out: nobody has to miss the rest.
    media.addEventListener('pause', resume, { signal });
    lifeCycle.listen(resume, signal);
    media.play().catch(({ name }: DOMException) => {
      if (name === 'NotSupportedError') end('unplayable');
      if (name !== 'NotAllowedError') return;
      // A page that nobody has touched yet may not make a sound: the next touch lets it.
      document.addEventListener('pointerup', goOn, { once: true, signal });
      lastProgress = Number.POSITIVE_INFINITY;
    });
  });
}
