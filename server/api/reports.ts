/** The report cards and the history of papers and drills, and the answers of all that was submitted. */
import { Hono } from 'hono';
import { drills } from '../content/drills/index.ts';
import { papers } from '../content/papers/index.ts';
import { type Env, ok, params, refuse } from '../replies.ts';
import { type Judged, reportOf } from '../scoring.ts';
import { signedIn } from './session.ts';
import { pointsOf, submittedIn } from './submission.ts';

export const reports = new Hono<Env>();

/**
 * Papers and drills are searched as one list, which lets both kinds share the routes below. Papers
 * come first, so they win if ids coincide.
 */
const all = [...papers, ...drills];

const reportPaths = ['/stu/exam/recordans', '/stu/stuspecial/recordAns'];
// Finds the attempt first and then its paper. Either one missing leads to the same refusal, and
// the stored judged answers are turned into a report on each request.
reports.on('POST', reportPaths, signedIn, async (c) => {
  const attempt = await submittedIn(c, c.var.state.saved.attempts);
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

const answerPaths = [
  '/stu/exam/answer',
  '/stu/practice/answer',
  '/stu/mentor/answer',
  '/stu/schoolExam/answer',
];
reports.on('POST', answerPaths, signedIn, async (c) => {
  // One route serves all three kinds of submission, whichever path was called. The answers go out
  // as they were stored, without being judged again.
  const { attempts, practices, homework } = c.var.state.saved;
  const submitted = await submittedIn(c, [...attempts, ...practices, ...homework]);
  if (!submitted) return refuse(c, '没有找到这份作答');
  return ok(c, { answer_content: c.var.state.answersOf(submitted) });
});

const historyPaths = ['/stu/exam/history', '/stu/stuspecial/history'];
reports.on('POST', historyPaths, signedIn, async (c) => {
  // The id may come under either name; ques_id wins, and master_id steps in when it is absent.
  // Both are compared with masterId, not with the paper's own id.
  const { master_id, ques_id = master_id } = await params(c);
  const paper = all.find(({ masterId }) => String(masterId) === ques_id);
  // An unknown paper gives an empty history with a total of 0 instead of a refusal. Attempts
  // therefore exist only when the paper does.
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
