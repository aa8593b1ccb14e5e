/*
 * Runs `download` on fake timers against a body that brings three bytes and then falls silent. The
 * ten minutes that `onPiece` takes must not count as silence; the one minute after it must.
 */
import { expect, it, vi } from 'vitest';
import { download } from './download';

it('a download in which nothing moves any more fails, however long it is held up itself', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', async (_url: string, { signal }: RequestInit) => {
    const body = new ReadableStream({
      start(pieces) {
        pieces.enqueue(new Uint8Array(3));
        // The stub has to pass the abort on to its body itself, or the silent stream would stay
        // open.
        signal?.addEventListener('abort', () => pieces.error(signal.reason));
      },
    });
    return new Response(body);
  });
  const heldUp = 600_000;
  const onPiece = vi.fn(() => new Promise<void>((resolve) => setTimeout(resolve, heldUp)));
  const whole = (await download('/file', onPiece)).arrayBuffer();
  const failed = vi.fn();
  // Handles the rejection before the clock moves, so that it can't surface as an unhandled one.
  whole.catch(failed);
  await vi.advanceTimersByTimeAsync(heldUp);
  expect(onPiece).toHaveBeenCalledWith(3);
  expect(failed).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(failed).toHaveBeenCalled();
});
