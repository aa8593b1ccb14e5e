/**
 * Homework, which either engine of the app runs. Their requests mostly have paths of their own; where
 * they share one, the work of the homework decides.
 */
import { Hono } from 'hono';
import type { PlacedPractice } from '../content/books/index.ts';
import { allHomework, type Homework } from '../content/homework.ts';
import {
  judgePractice,
  practicePartsOf,
  practiceReportOf,
  practiceScoreOf,
} from '../practiceScoring.ts';
import { type Env, ok, pageOf, params, patiently, type Request, refuse } from '../replies.ts';
import { schoolTime, timeText } from '../schoolTime.ts';
import { type Judged, judge, partsOf, reportOf, totalOf } from '../scoring.ts';
import type { HomeworkRecord } from '../state/index.ts';
import { packInfo, preparation } from './papers.ts';
import { detailOf, withMedia } from './practices.ts';
import { signedIn } from './session.ts';
import { pointsOf, submissionOf, submittedIn } from './submission.ts';

/**
 * Both getmentorlist and getindexmentorlist refuse a student without a class before they look
 * anything up, so the app can tell "no class" from "nothing left to do".
 */
export const homework = new Hono<Env>();

homework.get('/stu/mentor/getmentorlist', signedIn, (c) => {
  if (!c.var.student.classNo) return noClass(c);
  return ok(c, pageOf(openHomeworkOf(c), c.req.query('page'), 10));
});

homework.get('/stu/mentor/getindexmentorlist', signedIn, (c) => {
  if (!c.var.student.classNo) return noClass(c);
  const open = openHomeworkOf(c);
  // `num` counts all open homework while `info` holds the first page only. A `limit` that is
  // missing, 0 or not a number becomes 1: with 4 open and no limit, the reply says 4 and shows
  // one.
  return ok(c, { num: open.length, info: pageOf(open, '1', Number(c.req.query('limit')) || 1) });
});

/** What the exam engine shows before a homework is begun. */
homework.get('/stu/mentor/getexaminfo', signedIn, async (c) => {
  const given = await homeworkIn(c);
  // An unknown id, homework of another class and homework without a paper all end in the same
  // refusal.
  if (!given?.paper) return withdrawn(c);
  const { name, paper } = given;
  // The name of the homework replaces that of its paper. Without a record yet, the second argument
  // is undefined and the reply has no `record` field.
  return ok(c, preparation({ ...paper, name }, recordsAt(c, given)[0]));
});

homework.post('/stu/mentor/getexampackinfo', signedIn, async (c) => {
  const given = await homeworkIn(c);
  return given?.paper ? ok(c, packInfo(c, given.paper)) : withdrawn(c);
});

/** In the computer room, the order of the questions names their files. */
homework.post('/stu/schoolExam/getExamInfo', signedIn, async (c) => {
  const given = await homeworkIn(c);
  if (!given?.paper) return withdrawn(c);
  const info = packInfo(c, given.paper);
  // Entries are copied, and the order stays that of the paper's questions. A question with the id
  // 12 gets the file "12.json".
  const named = info.order_detail.map((order) => ({ ...order, file: `${order.id}.json` }));
  return ok(c, { ...info, order_detail: named });
});

/** What the practice engine shows before a homework is begun. */
homework.get('/stu/mentor/getsyncinfo', signedIn, async (c) => {
  const given = await homeworkIn(c);
  if (!given?.practices) return withdrawn(c);
  const { name, passMark, practices } = given;
  // `ques` leaves out questions without answers, because flatMap drops the empty array, while
  // `ques_sub_ids` names every question. The description stays empty when there is no pass mark.
  return ok(c, {
    info: {
      name,
      title: `共${practices.length}项练习`,
      desc: passMark ? `达到${passMark}分即为完成，未达标需重新练习` : '',
    },
    ques_list: practices.map((practice) => ({
      title: practice.section.name,
      topic_title: practice.name,
      ques: practice.questions.flatMap(({ biz, answers }) =>
        answers.length ? { topic_title: contentsOf(biz, answers.length), topicType: biz } : [],
      ),
    })),
    ques_sub_ids: questionsOf(practices).map(({ id }) => id),
  });
});

/** What the types ask for, but for texts. */
const contents: Record<string, [task: string, unit: string]> = {
  1023: ['听录音选择', '题'],
  1036: ['听录音填空', '空'],
  2016: ['跟读', '词'],
  2022: ['跟读', '项'],
  2023: ['配音', '句'],
  2042: ['听后回答', '题'],
  3000: ['听写', '词'],
};

function contentsOf(biz: string, count: number): string {
  // Types missing from the table count as sentences to read after. Type 1036 with 5 answers gives
  // 听录音填空5空, an unlisted type with 5 gives 跟读5句.
  const [task, unit] = contents[biz] ?? ['跟读', '句'];
  return `${task}${count}${unit}`;
}

homework.get('/stu/mentor/getsyncdetail', signedIn, async (c) => {
  const given = await homeworkIn(c);
  return given?.practices ? ok(c, detailOf(c, questionsOf(given.practices))) : withdrawn(c);
});

/** The exam engine writes the path with two slashes. */
const sheetPaths = ['/stu/mentor/sheet', '/stu//mentor/sheet'];
homework.on(['GET', 'POST'], sheetPaths, signedIn, async (c) => {
  const given = await homeworkIn(c);
  return given ? ok(c, { answers: engineOf(given).parts() }) : withdrawn(c);
});

homework.post('/stu/mentor/create', signedIn, async (c) => {
  const given = await homeworkIn(c);
  // The promise of `submit` is handed over without being awaited, so the judging is already under
  // way when `patiently` takes it.
  return given ? patiently(c, submit(c, given)) : withdrawn(c);
});

/**
 * Judges the answers, has essays marked if there is a paper, and then stores the record. The
 * marking is awaited before `scoreOf` reads `judged`, so the score must not be worked out earlier.
 */
async function submit(c: Request, given: Homework) {
  const { answer_content = '' } = await params(c);
  const { state, student } = c.var;
  const submission = await submissionOf(c);
  const engine = engineOf(given);
  const judged = engine.judge(answer_content);
  if (given.paper) await state.essays.mark(given.paper, judged, student.uid);
  const record = state.submit(
    'homework',
    { ...submission, homeId: given.id, score: engine.scoreOf(judged) },
    judged,
  );
  // The records are read after `state.submit`, so this attempt counts too. With a pass mark of 60,
  // a 75 followed by a 40 still gives level 2; a 40 alone gives 1.
  return ok(c, {
    home_study_id: record.id,
    score: String(record.score),
    // Anything but 2 sends the student back.
    score_level: isPassed(given, recordsOf(c)) ? 2 : 1,
  });
}

const reportPaths = [
  '/stu/mentor/recordans',
  '/stu/mentor/syncRecordans',
  '/stu/schoolExam/recordAns',
  '/stu/classRoom/recordAns',
];
homework.on('POST', reportPaths, signedIn, async (c) => {
  // The record is looked up first and leads to its homework through `homeId`. If either is missing
  // there is no engine to ask, and the request is refused.
  const record = await submittedIn(c, c.var.state.saved.homework);
  const given = allHomework.find(({ id }) => id === record?.homeId);
  if (!record || !given) return refuse(c, '没有找到这份成绩单');
  // The report is not stored. It is built anew from the kept judgement, by the same engine that
  // judged the answers, which is why the cast to its type holds.
  const report = engineOf(given).report(c.var.state.answersOf(record) as Judged);
  // The parts of a lesson say what they were taken from.
  const answers = report.answers.map((part) => ({ ...part, from: given.paper?.name ?? '' }));
  return ok(c, {
    ...withMedia(c, { ...report, answers }),
    is_submit: 1,
    time: record.duration,
  });
});

/**
 * Makes a handler for one kind of history. Each record is judged by itself and those after it,
 * which reads the list as newest first. With a pass mark of 60 and the scores 50, 80, 40, the
 * first two entries are 'new' and the last is 'sentBack'.
 */
const historyOf = (isListed: (type: Homework['type']) => boolean) => (c: Request) => {
  const entries = recordsOf(c).flatMap((record, at, records) => {
    const given = allHomework.find(({ id }) => id === record.homeId);
    // Dropping records here, before `pageOf`, keeps the pages full and the total right for the
    // type asked for.
    if (!given || !isListed(given.type)) return [];
    const state = isPassed(given, records.slice(at)) ? 'new' : 'sentBack';
    return historyEntryOf(given, record, state);
  });
  return ok(c, pageOf(entries, c.req.query('page'), 10));
};

/**
 * Types with a history route of their own. The general history leaves them out, so a new route of
 * this kind needs its type added here.
 */
const ownHistories = ['class_room', 'mentor_school_exam'];
homework.get(
  '/stu/mentor/getmentorHistoryList',
  signedIn,
  historyOf((type) => !ownHistories.includes(type)),
);
homework.get(
  '/stu/classRoom/getHistoryList',
  signedIn,
  historyOf((type) => type === 'class_room'),
);
homework.get(
  '/stu/schoolExam/getHistoryList',
  signedIn,
  historyOf((type) => type === 'mentor_school_exam'),
);

const historyEntryOf = (given: Homework, record: HomeworkRecord, state: keyof typeof states) => ({
  name: given.name,
  type: given.type,
  hw_type: 'daily',
  home_id: given.id,
  hw_study_id: record.id,
  hw_state: states[state],
  finish_time: record.endTime,
  score: pointsOf(record, given.paper),
  is_submit: 1,
  pc_type: 'exam',
  teaching_time: timeText(record.endTime),
});

/** How the engine that runs a homework counts. */
function engineOf({ paper, practices }: Homework) {
  // The paper decides: homework that has one is counted by the exam engine, all other homework by
  // the practice engine. Both branches return the same four functions, so callers need not know
  // which engine they hold.
  if (paper) {
    return {
      judge: (content: string) => judge(paper, content),
      scoreOf: totalOf,
      parts: () => partsOf(paper),
      report: (judged: Judged) => reportOf(paper, judged),
    };
  }
  // The practices of a homework are joined into one, so a single judgement, score and report cover
  // them together.
  const practice = { questions: questionsOf(practices) };
  return {
    judge: (content: string) => judgePractice(practice, content),
    scoreOf: practiceScoreOf,
    parts: () => practicePartsOf(practice),
    report: (judged: Judged) => practiceReportOf(practice, judged),
  };
}

const questionsOf = (practices: PlacedPractice[]) =>
  practices.flatMap(({ questions }) => questions);

/** Whoever has once reached the pass mark can practise on without losing that. */
const isPassed = ({ id, passMark = 0 }: Homework, records: HomeworkRecord[]) =>
  records.some(({ homeId, score }) => homeId === id && score >= passMark);

/**
 * Requests find homework through this filter by class, so an id from another class is as unknown
 * as one that does not exist.
 */
const homeworkOf = ({ var: { student } }: Request) =>
  allHomework.filter(({ classNo }) => classNo === student.classNo);

/** What the student still has to do. */
const openHomeworkOf = (c: Request) =>
  homeworkOf(c).flatMap((given) => {
    // Untouched homework keeps its given state, passed homework leaves the list, and the rest is
    // sent back. With a pass mark of 60, a best score of 45 gives `hw_state` 3. Without a pass
    // mark the bar is 0, so one submission is enough.
    const records = recordsAt(c, given);
    if (!records.length) return entryOf(given, given.state);
    return isPassed(given, records) ? [] : entryOf(given, 'sentBack');
  });

const states = { new: 1, late: 2, sentBack: 3 };

/**
 * `left_time` is in whole seconds and turns negative once the homework is overdue: 90,500 ms left
 * gives 91. Homework that states nothing else counts as 'new'.
 */
const entryOf = ({ id, name, type, dueIn }: Homework, state: keyof typeof states = 'new') => ({
  home_id: id,
  name,
  type,
  hw_type: 'daily',
  hw_state: states[state],
  left_time: Math.round((schoolTime(dueIn, 21) - Date.now()) / 1000),
});

const recordsOf = ({ var: { state, student } }: Request) =>
  state.submittedBy(student.uid, state.saved.homework);

const recordsAt = (c: Request, { id }: Homework) =>
  recordsOf(c).filter(({ homeId }) => homeId === id);

/** The homework that a request is about, if it was given to the student. */
async function homeworkIn(c: Request): Promise<Homework | undefined> {
  const { home_id } = await params(c);
  // Parameters arrive as text, so the id is compared as text. A missing `home_id` matches nothing.
  return homeworkOf(c).find(({ id }) => String(id) === home_id);
}

const noClass = (c: Request) => refuse(c, '你还没有加入班级', 3000000);
const withdrawn = (c: Request) => refuse(c, '该作业已被老师撤回', 6011001);
