/**
 * The way of a finished session to the server. The upload goes on when the student leaves the page,
 * and whoever comes back to the session meanwhile joins it: nothing is submitted twice.
 */
import { isMap } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { type Reply, wordsOf } from '@/base/http/api';
import { questionModules } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { toast } from '@/ui/toast';
import type { Session } from '../Session';

/** What comes after an upload. When nothing does, the student reads why. */
type Outcome =
  | { next: 'report'; recordId: number }
  | { next: 'redo'; score: string }
  | { next: 'leave'; msg: string };

/** The reply code for what its teacher has withdrawn. */
export const withdrawn = 6011001;
const failure = '提交失败,请稍后再试';
/** The `score_level` of a homework that needn't be done again. */
const goodEnough = 2;

interface Server<S> {
  uploadRecordings(delver: S): Promise<void>;
  send(delver: S): Promise<Reply<unknown>>;
  /** Tells those who want to know that the answers have arrived. */
  delivered(delver: S, data: Record<string, unknown>): void;
}

export class Uploads<S extends Session> {
  private readonly running = new Map<string, Promise<Outcome>>();

  constructor(private readonly server: Server<S>) {}

  /** The upload that is under way for the same session. */
  of({ uniqueIdentify }: S): Promise<Outcome> | undefined {
    return this.running.get(uniqueIdentify);
  }

  start(delver: S): Promise<Outcome> {
    const underway = this.of(delver);
    if (underway) return underway;
    const { uniqueIdentify } = delver;
    const { signal } = loginDataManager;
    const outcome = this.submit(delver, signal)
      .catch((error): Outcome => {
        debugLog(error, 'error');
        return { next: 'leave', msg: failure };
      })
      .then((ended) => {
        // Whoever signs in next has nothing to do with it.
        if (ended.next === 'leave' && !signal.aborted) toast(ended.msg);
        return ended;
      })
      .finally(() => this.running.delete(uniqueIdentify));
    this.running.set(uniqueIdentify, outcome);
    return outcome;
  }

  private async submit(delver: S, signal: AbortSignal): Promise<Outcome> {
    await this.server.uploadRecordings(delver);
    // Another student may have signed in meanwhile, and would get these answers.
    signal.throwIfAborted();
    const reply = await this.server.send(delver);
    if (reply.code !== 0) {
      // The student may have thrown the answers away during the upload, to begin again.
      await (reply.code === withdrawn ? delver.file.delete() : delver.store());
      return { next: 'leave', msg: wordsOf(reply) || failure };
    }
    // The answers have arrived, whatever becomes of the file.
    await delver.file.delete().catch((error) => debugLog(error, 'error'));
    const data = isMap(reply.data) ? reply.data : {};
    this.server.delivered(delver, data);
    return outcomeOf(delver, data);
  }
}

/** The reply only says what comes next: whatever it lacks, the answers have arrived. */
function outcomeOf({ moduleType }: Session, data: Record<string, unknown>): Outcome {
  const { isMentor } = questionModules[moduleType];
  if (isMentor && (data.score_level ?? goodEnough) !== goodEnough) {
    return { next: 'redo', score: String(data.score ?? 0) };
  }
  const recordId = data.question_record_id ?? data.home_study_id ?? data.exam_paper_record_id;
  if (typeof recordId === 'number') return { next: 'report', recordId };
  return { next: 'leave', msg: '提交成功，可在历史记录中查看' };
}
