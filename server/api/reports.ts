/** Submitted papers: their report cards, answers and history. */
import { Hono } from 'hono';
import { papers } from '../content/papers/index.ts';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import { type Judged, reportOf } from '../scoring.ts';
import type { Attempt } from '../state.ts';
import { signedIn } from './session.ts';

export const reports = new Hono<Env>();

reports.post('/stu/exam/recordans', signedIn, async (c) => {
  const attempt = await attemptIn(c);
  const paper = papers.find(({ id }) => id === attempt?.paperId);
  if (!attempt || !paper) return refuse(c, '没有找到这份成绩单');
  return ok(c, {
    ...reportOf(paper, c.var.state.answersOf(attempt) as Judged),
    is_submit: 1,
    time: attempt.duration,
    paper_sub_id: paper.id,
    finish_status: 2,
    collection_id: attempt.collectionId,
  });
});

reports.post('/stu/exam/answer', signedIn, async (c) => {
  const attempt = await attemptIn(c);
  if (!attempt) return refuse(c, '没有找到这份作答');
  return ok(c, { answer_content: c.var.state.answersOf(attempt) });
});

reports.post('/stu/exam/history', signedIn, async (c) => {
  const { master_id } = await params(c);
  const paper = papers.find(({ masterId }) => String(masterId) === master_id);
  const attempts = paper ? c.var.state.attemptsAt(paper.id, c.var.student.uid) : [];
  return ok(c, {
    total: attempts.length,
    data: attempts.map(({ id, endTime, score }) => ({
      practice_record_id: id,
      master_id: paper?.masterId,
      end_time: endTime,
      score: String(score),
      is_exam: false,
      finish_status: 2,
    })),
  });
});

/** The record that a request asks for, if it is the student's own. */
async function attemptIn(c: Request): Promise<Attempt | undefined> {
  const { master_record_id } = await params(c);
  return c.var.state.saved.attempts.find(
    ({ id, uid }) => String(id) === master_record_id && uid === c.var.student.uid,
  );
}
