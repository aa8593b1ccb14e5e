/** What students hand in, and what lists say of it. */
import type { Paper } from '../content/papers/index.ts';
import { now, params, type Request } from '../replies.ts';
import { Malformed } from '../scoring.ts';
import type { Submission } from '../state/index.ts';

/** Whose submission a request is, when it was begun and came, and how long the student took. */
export async function submissionOf(c: Request) {
  const given = await params(c);
  const duration = Number(given.duration);
  if (!(duration >= 1)) throw new Malformed('答题时间有误');
  return {
    uid: c.var.student.uid,
    startTime: Number(given.start_time) || 0,
    endTime: now(),
    duration: Math.round(duration),
  };
}

/** The one of some submissions that a request asks for, if it is the student's own. */
export async function submittedIn<T extends Submission>(c: Request, list: T[]) {
  const { practice_finish_id, master_record_id = practice_finish_id } = await params(c);
  return list.find(({ id, uid }) => String(id) === master_record_id && uid === c.var.student.uid);
}

/** The student's latest attempt at a paper. */
export const latestAt = ({ var: { state, student } }: Request, { id }: Paper) =>
  state.attemptsAt(id, student.uid)[0];

/** What lists say of a submission: each paper has full marks of its own, a practice always has 100. */
export const pointsOf = ({ score }: Submission, paper?: Paper) =>
  paper ? `${score}/${paper.marks}` : score;

/** Whether something was submitted, and how it went the last time. */
export const resultOf = (latest: Submission | undefined, paper?: Paper) =>
  latest ? { is_submit: 1, score: pointsOf(latest, paper), finish_status: 2 } : { is_submit: 0 };
