/*
 * Checks when playToEnd waits, plays again or gives up on a track that stops moving. Fake timers
 * let a minute pass at once, and the life cycle's cover plays the part of a call.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { lifeCycle } from './lifeCycle';
import { playToEnd } from './mediaElement';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Its play() changes nothing: the track stays paused at 3 seconds, so it never shows progress.
 */
const trackWith = (state: Partial<HTMLMediaElement>) =>
  Object.assign(new EventTarget(), {
    currentTime: 3,
    paused: true,
    play: vi.fn(async () => {}),
    ...state,
  }) as unknown as HTMLMediaElement;

it.each([
  ['a film that a student has paused waits for them', true, undefined],
  ['what stands still by itself is given up', false, 'unplayable'],
])('%s', async (_, controls, expected) => {
  const film = trackWith({ controls });
  let end: string | undefined;
  void playToEnd(film, new AbortController().signal).then((how) => {
    end = how;
  });
  // Four times the patience of 15 seconds. A paused film with controls renews its last progress at
  // each tick; without controls the time runs out.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(end).toBe(expected);
});

// The first play is the start itself; a second one is the answer to the pause.
it.each([
  ['what the system has paused goes on', {}, 2],
  ['what is over stays so', { ended: true }, 1],
  ['what a student has paused stays so', { controls: true }, 1],
])('%s', (_, state, plays) => {
  const track = trackWith(state);
  void playToEnd(track, new AbortController().signal);
  track.dispatchEvent(new Event('pause'));
  expect(track.play).toHaveBeenCalledTimes(plays);
});

it('what a call has paused goes on after it, however long it takes', async () => {
  const track = trackWith({});
  const ended = vi.fn();
  void playToEnd(track, new AbortController().signal).then(ended);
  // Out of front, the pause is not answered and the patience doesn't run out; coming back calls
  // play again.
  lifeCycle.cover(true);
  track.dispatchEvent(new Event('pause'));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(track.play).toHaveBeenCalledTimes(1);
  lifeCycle.cover(false);
  expect(track.play).toHaveBeenCalledTimes(2);
  expect(ended).not.toHaveBeenCalled();
});
