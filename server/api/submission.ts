import { now, params, type Request } from '../replies.ts';
import { Malformed } from '../scoring.ts';

/** Whose submission a request is, when it was begun and came, and how long the student took. */
export async function submissionOf(c: Request) {
  const given = await params(c);
  const duration = Number(given.duration);
  if (!(duration >= 1)) throw new Malformed('作答时长有误');
  return {
    uid: c.var.student.uid,
    startTime: Number(given.start_time) || 0,
    endTime: now(),
    duration: Math.round(duration),
  };
}
