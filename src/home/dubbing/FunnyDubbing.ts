/*
 * Pages through clips by remembering the last id and sending it with the next request. The section
 * draws the load, and change and open are its two actions.
 */
import { isSuccess } from '@/base/http/api';
import { Statistics } from '@/base/Statistics';
import { clipPractice, startPractice } from '@/exercise';
import { Load } from '@/ui/Load';
import { type Dubbing, getDubbingList } from '../api';

/** Some clips for dubbing, and on request the next ones. */
export class FunnyDubbing {
  readonly clips: Load<Dubbing[]>;
  /** The last clip that was shown, 0 before the first. */
  private dubbingId = 0;

  constructor(private readonly signal: AbortSignal) {
    this.clips = new Load(
      async (loading) => {
        const reply = await getDubbingList(this.dubbingId, loading);
        const last = isSuccess(reply) && reply.data.at(-1);
        // Moves on only after a successful, non-empty reply that was not aborted. After clips 5, 8
        // and 9 the next request sends 9; a failure repeats the same id, so no clips are skipped.
        if (last && !loading.aborted) this.dubbingId = last.id;
        return reply;
      },
      signal,
      { tellsFailures: true },
    );
  }

  change(): Promise<void> {
    return this.clips.refresh();
  }

  async open(clip: Dubbing): Promise<void> {
    Statistics.onEvent('stu_main_dub', { from: '首页' });
    await startPractice(clipPractice(clip), this.signal);
  }
}
