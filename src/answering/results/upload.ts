/**
 * The way of a finished session to the server. The upload goes on when the student leaves the page,
 * and whoever comes back to the session meanwhile joins it: nothing is submitted twice.
 */
import { field, type RecordOf, sparse } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { isSuccess, isTrouble, type Reply, wordsOf } from '@/base/http/api';
import { questionModules } from '@/base/modules';
import { loginDataManager } from '@/base/stores';
import { int, integer, textForm } from '../questionFields';
import type { Session } from '../Session';

/** What comes after an upload, or why nothing does. */
type Outcome =
  | { next: 'report'; recordId: number }
  | { next: 'redo'; score: string }
  /** The server has read the answers and doesn't take them. */
  | { next: 'refused'; msg: string }
  | { next: 'leave'; msg: string };

/** The reply code for what its teacher has withdrawn. */
export const withdrawn = 6011001;
const failure = '提交失败,请稍后再试';
/** The `score_level` of a homework that needn't be done again. */
const goodEnough = 2;

/** The reply only says what comes next: whatever it lacks, the answers have arrived. */
export const delivery = sparse({
  scoreLevel: int('score_level', goodEnough),
  score: textForm('score', '0'),
  /** Each module names its record in its own way; 0 where there is none. */
  recordId: field(['question_record_id', 'home_study_id', 'exam_paper_record_id'], integer, 0),
  /** Of a drill: its result, for the list that it came from. */
  drillScore: textForm('stu_score', '0'),
  finishStatus: int('finish_status', 2),
});
export type Delivery = RecordOf<typeof delivery>;

interface Server<S> {
  uploadRecordings(session: S): Promise<void>;
  send(session: S): Promise<Reply<Delivery>>;
  /** Tells those who want to know that the answers have arrived. */
  delivered(session: S, delivery: Delivery): void;
}

export class Uploads<S extends Session> {
  private readonly running = new Map<string, { session: S; outcome: Promise<Outcome> }>();

  constructor(private readonly server: Server<S>) {}

  /** The session of that identity, if its answers are on their way. */
  of(uniqueIdentify: string): S | undefined {
    return this.running.get(uniqueIdentify)?.session;
  }

  start(session: S): Promise<Outcome> {
    const { uniqueIdentify } = session;
    const underway = this.running.get(uniqueIdentify);
    if (underway) return underway.outcome;
    const { signal } = loginDataManager;
    const outcome = this.submit(session, signal)
      .catch((error): Outcome => {
        debugLog(error, 'error');
        return { next: 'leave', msg: failure };
      })
      // Whoever signs in next has nothing to do with it.
      .then((ended): Outcome => (signal.aborted ? { next: 'leave', msg: '' } : ended))
      .finally(() => this.running.delete(uniqueIdentify));
    this.running.set(uniqueIdentify, { session, outcome });
    return outcome;
  }

  private async submit(session: S, signal: AbortSignal): Promise<Outcome> {
    await this.server.uploadRecordings(session);
    // Another student may have signed in meanwhile, and would get these answers.
    signal.throwIfAborted();
    // Whoever hands in again after the app was closed sends no recording twice.
    await session.store();
    const reply = await this.server.send(session);
    if (!isSuccess(reply)) {
      const isWithdrawn = reply.code === withdrawn;
      // Whoever emptied the cache during the upload has deleted the answers, which are still needed.
      await (isWithdrawn ? session.file.delete() : session.store());
      const next = isWithdrawn || isTrouble(reply) ? 'leave' : 'refused';
      return { next, msg: wordsOf(reply) || failure };
    }
    await session.file.delete();
    // The lists may be the next student's by now.
    if (!signal.aborted) this.server.delivered(session, reply.data);
    return outcomeOf(session, reply.data);
  }
}

function outcomeOf({ moduleType }: Session, { scoreLevel, score, recordId }: Delivery): Outcome {
  const { isMentor } = questionModules[moduleType];
  if (isMentor && scoreLevel !== goodEnough) return { next: 'redo', score };
  if (recordId) return { next: 'report', recordId };
  return { next: 'leave', msg: '提交成功，可在历史记录中查看' };
}
