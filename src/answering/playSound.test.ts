/*
 * Runs `playSound` against a mocked player and toast, and checks that only the outcome
 * "unplayable" brings up the message.
 */
import { expect, it, vi } from 'vitest';

const play = vi.fn();
const toast = vi.fn();
vi.mock('@/platform/player', () => ({ promptPlayer: { play } }));
vi.mock('@/ui/toast', () => ({ toast }));
/**
 * Imported after both mocks are defined, since their factories read `play` and `toast`.
 */
const { playSound } = await import('./playSound');

it('whoever taps on a sound that can not be played reads so, but nobody who stops one', async () => {
  for (const end of ['ended', 'stopped']) {
    play.mockResolvedValueOnce(end);
    await playSound('https://storage/1.wav', {});
  }
  expect(toast).not.toHaveBeenCalled();
  play.mockResolvedValueOnce('unplayable');
  await playSound(undefined, {});
  expect(toast).toHaveBeenCalledWith('播放失败');
});
