/*
 * Tries composeVideo with an editor that answers only when the test lets it, and with fake timers,
 * so that the count of silent seconds is driven by hand.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { channel } from '../channel';
import { composeVideo } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Begins a film, and gives what ends it. */
function begin() {
  let finish = (_: object) => {};
  const film = new Promise<object>((resolve) => {
    finish = resolve;
  });
  channel('video_editor').provide(() => ({ composeVideo: () => film }));
  const files = { audioList: [], videoPath: '', backgroundPath: '', outPath: '/film.mp4' };
  return { finish, made: composeVideo(files, () => {}) };
}

it('a film is finished after a phone has frozen the app in the middle, but not waited for in vain', async () => {
  const frozen = begin();
  // Whatever is due by then runs once.
  vi.advanceTimersToNextTimer();
  frozen.finish({ isSuccess: true, outPath: '/film.mp4' });
  expect(await frozen.made).toBe('/film.mp4');

  const { made } = begin();
  // The expectation comes before the clock moves, so the rejection finds a handler.
  const failure = expect(made).rejects.toThrow('silent');
  vi.advanceTimersByTime(60_000);
  await failure;
  // The second film never settles, so its interval has to be cleared by the tick that gives up.
  expect(vi.getTimerCount()).toBe(0);
});
