import { files } from '@/platform/files';
import { addressOf } from '@/platform/mediaElement';
import { videoFile } from '../../model/paths';

/** Loads a film of a practice, from the device where it is there. */
export async function loadFilm(video: HTMLVideoElement, url: string, signal: AbortSignal) {
  const file = videoFile(url);
  const address = await addressOf(files.isFile(file) ? file : url, signal);
  if (address && !signal.aborted) video.src = address;
}

/** Lets the student play and stop a film, and no more. */
export function giveControls(video: HTMLVideoElement): void {
  video.controls = true;
  video.disablePictureInPicture = true;
  video.setAttribute('controlslist', 'nodownload noplaybackrate noremoteplayback');
  // Without a picture, the controls are black until the film is there.
  video.poster = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';
  video.addEventListener('loadeddata', () => video.removeAttribute('poster'), { once: true });
}

/** Puts a film into its box, once: one that is moved leaves the whole screen. */
export function placeFilm(video: HTMLVideoElement, box: HTMLElement | null): void {
  if (video.parentElement !== box) box?.prepend(video);
}
