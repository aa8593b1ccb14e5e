/*
 * Drives patient with a made-up exchange under fake timers, and checks both when it gives up and
 * which text the student would get. Each move restarts the 15 ms wait, so an exchange ends 15 ms
 * after its last one. The count of sent moves is shared by all exchanges, which the last test
 * relies on.
 */
import { type AxiosAdapter, AxiosHeaders, CanceledError } from 'axios';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { toResultException } from './failures';
import { patient } from './patience';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

type Moves = { after: number; sent?: number; received?: number }[];

/** An exchange of 100 bytes each way that moves as told, and then stands still. */
const moving =
  (moves: Moves): AxiosAdapter =>
  ({ signal, onUploadProgress, onDownloadProgress }) =>
    new Promise((_, reject) => {
      // Without this the promise would never settle, and patient could not turn its abort into a
      // time-out.
      signal?.addEventListener?.('abort', () => reject(new CanceledError()));
      for (const { after, sent, received } of moves) {
        const event = {
          loaded: sent ?? received ?? 0,
          total: 100,
          bytes: 0,
          lengthComputable: true,
        };
        setTimeout(() => (sent ? onUploadProgress : onDownloadProgress)?.(event), after);
      }
    });

// The last move plus 15 gives the end: 9 + 15 = 24, and 24 + 15 = 39 although the whole takes
// longer than one time-out. Without a body the wait starts as receiving.
it.each<[text: string, body: string | undefined, moves: Moves, end: number]>([
  ['网络连接超时', 'a=1', [], 15],
  ['数据发送超时', 'a=1', [{ after: 9, sent: 50 }], 24],
  ['数据接收超时', 'a=1', [{ after: 9, sent: 100 }], 24],
  ['数据接收超时', undefined, [], 15],
  [
    '数据接收超时',
    undefined,
    [
      { after: 12, received: 10 },
      { after: 24, received: 90 },
    ],
    39,
  ],
])('%s', async (text, data, moves, end) => {
  let message = '';
  const request = { headers: new AxiosHeaders(), timeout: 15, data };
  patient(moving(moves))(request).catch((error) => {
    message = toResultException(error).errorMsg;
  });
  // One millisecond early nothing may have failed yet.
  await vi.advanceTimersByTimeAsync(end - 1);
  expect(message).toBe('');
  await vi.advanceTimersByTimeAsync(1);
  expect(message).toBe(`遇到一些问题，${text}`);
});

it('a body waits for its turn as long as others are sent', async () => {
  const ended = vi.fn();
  const send = (moves: Moves) =>
    patient(moving(moves))({ headers: new AxiosHeaders(), timeout: 15, data: 'a=1' }).catch(ended);
  // Moves at 10, 20 and 30 keep the first body going until 45.
  void send([10, 20, 30].map((after) => ({ after, sent: after })));
  // This one never moves. Its timer fires at 15 and at 30, finds that the other body has moved
  // since, and starts over.
  void send([]);
  await vi.advanceTimersByTimeAsync(44);
  expect(ended).not.toHaveBeenCalled();
  // Once nobody sends, both give up; the extra 15 allows the waiting body one more round.
  await vi.advanceTimersByTimeAsync(1 + 15);
  expect(ended).toHaveBeenCalledTimes(2);
});
