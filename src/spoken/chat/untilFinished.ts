import type { Reply } from '@/base/http/api';
import { sleep } from '@/platform/abort';
import type { SlowReply } from '../api';

const patience = 30;
/** A browser opens six connections to a server: the rest of the page needs some of them. */
const pendingAtMost = 3;

/**
 * The server makes much only when it is asked for it: this asks once a second until it is finished. A
 * slow answer holds up nothing, and the first finished one counts. Gives nothing when none comes, or
 * when the owner ends.
 */
export async function untilFinished(
  ask: (signal: AbortSignal) => Promise<Reply<SlowReply>>,
  owner: AbortSignal,
): Promise<SlowReply | undefined> {
  const over = new AbortController();
  const signal = AbortSignal.any([owner, over.signal]);
  let finished: SlowReply | undefined;
  let pending = 0;
  const tick = async () => {
    pending += 1;
    const { data } = await ask(signal);
    pending -= 1;
    if (!data?.isFinish || signal.aborted) return;
    finished = data;
    over.abort();
  };
  for (let count = 0; count < patience && !signal.aborted; count++) {
    if (pending < pendingAtMost) void tick();
    await sleep(1000, signal).catch(() => {});
  }
  over.abort();
  return finished;
}
