/** Submitted papers and drills: their report cards, answers and history. */
import { Hono } from 'hono';
import { drills } from '../content/drills/index.ts';
import { papers } from '../content/papers/index.ts';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import { type Judged, reportOf } from '../scoring.ts';
import type { Attempt } from '../state/index.ts';
import { signedIn } from './session.ts';
import { pointsOf } from './submission.ts';

export const reports = new Hono<Env>();

const all = [...papers, ...drills];

const reportPaths = ['/stu/exam/recordans', '/stu/stuspecial/recordAns'];
reports.on('POST', reportPaths, signedIn, async (c) => {
  const attempt = await attemptIn(c);
  const paper = all.find(({ id }) => id === attempt?.paperId);
  if (!attempt || !paper) return refuse(c, '没有找到这份成绩单');
  return ok(c, {
    ...reportOf(paper, c.var.state.answersOf(attempt) as Judged),
    is_submit: 1,
    time: attempt.duration,
    // A paper is loaded again under the first of these, a drill under the second.
    paper_sub_id: paper.id,
    ques_sub_ids: [paper.id],
    finish_status: 2,
    collection_id: attempt.collectionId,
  });
});

reports.post('/stu/exam/answer', signedIn, async (c) => {
  const attempt = await attemptIn(c);
  if (!attempt) return refuse(c, '没有找到这份作答');
  return ok(c, { answer_content: c.var.state.answersOf(attempt) });
});

const historyPaths = ['/stu/exam/history', '/stu/stuspecial/history'];
reports.on('POST', historyPaths, signedIn, async (c) => {
  const { master_id, ques_id = master_id } = await params(c);
  const paper = all.find(({ masterId }) => String(masterId) === ques_id);
  const attempts = paper ? c.var.state.attemptsAt(paper.id, c.var.student.uid) : [];
  return ok(c, {
    total: attempts.length,
    data: attempts.map((attempt) => ({
      practice_record_id: attempt.id,
      master_id: paper?.masterId,
      end_time: attempt.endTime,
      score: pointsOf(attempt, paper),
      is_exam: false,
      finish_status: 2,
    })),
  });
});

/** The record that a request asks for, if it is the student's own. */
async function attemptIn(c: Request): Promise<Attempt | undefined> {
  const { practice_finish_id, master_record_id = practice_finish_id } = await params(c);
  return c.var.state.saved.attempts.find(
    ({ id, uid }) => String(id) === master_record_id && uid === c.var.student.uid,
  );
}
