import { now, params, type Request } from '../replies.ts';
import { Malformed } from '../scoring.ts';

/** Whose submission a request is, when it came, and how long the student took. */
export async function submissionOf(c: Request) {
  const duration = Number((await params(c)).duration);
  if (!(duration >= 1)) throw new Malformed('作答时长有误');
  return {
    uid: c.var.student.uid,
    endTime: now(),
    duration: Math.round(duration),
  };
}
