import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { playToEnd } from './mediaElement';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it.each([
  ['a film that a student has paused waits for them', true, undefined],
  ['what stands still by itself is given up', false, 'unplayable'],
])('%s', async (_, controls, expected) => {
  const film = Object.assign(new EventTarget(), {
    currentTime: 3,
    paused: true,
    controls,
    play: async () => {},
  }) as unknown as HTMLMediaElement;
  let end: string | undefined;
  void playToEnd(film, new AbortController().signal).then((how) => {
    end = how;
  });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(end).toBe(expected);
});
