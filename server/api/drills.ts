/** The drills: what there is of each kind of question, and each drill up to its submission. */
import { Hono } from 'hono';
import { drills as all, type Drill, kinds } from '../content/drills/index.ts';
import { mediaIn } from '../content/media.ts';
import { paperTypes } from '../content/papers/index.ts';
import { questionFile } from '../packs.ts';
import {
  type Env,
  ok,
  originOf,
  pageOf,
  params,
  patiently,
  type Request,
  refuse,
} from '../replies.ts';
import { answersIn, partsOf } from '../scoring.ts';
import { numberingOf, preparation, submitPaper } from './papers.ts';
import { signedIn } from './session.ts';
import { latestAt, pointsOf, resultOf } from './submission.ts';

export const drills = new Hono<Env>();

drills.post('/stu/stuspecial/list', signedIn, async (c) => {
  const { special_type: skills, ...filter } = await c.req.json();
  const offered = offeredFor(filter).filter(({ skill }) => skills.includes(skill));
  // A kind's number is its place in kinds plus one, and ofKind turns it back: 3 leads to kinds[2].
  // The numbers are given before empty kinds are dropped below, otherwise the later kinds would
  // move up and open the wrong lists.
  const collections = kinds.map((module_name, at) => {
    const list = offered.filter(({ name }) => name === module_name);
    return { model_type: at + 1, module_name, ...countOf(c, list) };
  });
  return ok(
    c,
    collections.filter(({ total }) => total),
  );
});

/** The app writes the path with two slashes. */
drills.post('/stu//stuspecial/queslist', signedIn, async (c) => {
  const asked = await params(c);
  const offered = ofKind(asked);
  // Counts cover all drills of the kind, while the latest result is looked up just for the ten of
  // the page asked for.
  const list = pageOf(offered, asked.page, 10).map((drill) => ({
    ...idsOf(drill),
    exam_collection_id: drill.originId,
    paper_name: drill.origin,
    ...resultOf(latestAt(c, drill), drill),
  }));
  return ok(c, { ...countOf(c, offered), list });
});

drills.post('/stu/stuspecial/getNextQues', signedIn, async (c) => {
  const asked = await params(c);
  const offered = ofKind(asked);
  // The search goes by masterId, which the app knows as ques_id. If none fits, findIndex gives -1
  // and the next drill is the first one; after the last there is no next, which is refused.
  const at = offered.findIndex(({ masterId }) => String(masterId) === asked.ques_id);
  const next = offered[at + 1];
  if (!next) return refuse(c, '已经是最后一题了');
  return ok(c, { ...idsOf(next), collection_id: next.originId });
});

drills.get('/stu/stuspecial/getQuesInfo', signedIn, async (c) => {
  const drill = await drillIn(c);
  return drill ? ok(c, preparation(drill, latestAt(c, drill))) : withdrawn(c);
});

drills.post('/stu/practice/getOralDetails', signedIn, async (c) => {
  const drill = await drillIn(c);
  if (!drill) return withdrawn(c);
  // Media files are named relative to the questions folder; the app gets full addresses, built on
  // the origin of its own request.
  const addressOf = ({ file }: { file: string }) => `${originOf(c)}/resource/questions/${file}`;
  // order_detail sets the sequence, and ques_detail is keyed by the same question ids, so the app
  // can look up each question in turn.
  return ok(c, {
    order_detail: drill.questions.map(({ biz, id }) => ({ biz, id })),
    ques_list: numberingOf(drill),
    ques_detail: Object.fromEntries(
      drill.questions.map((question) => [
        question.id,
        { ...questionFile(question), resources_list: mediaIn(question).map(addressOf) },
      ]),
    ),
  });
});

drills.post('/stu/stuspecial/answerSheet', signedIn, async (c) => {
  const drill = await drillIn(c);
  return drill ? ok(c, { answers: partsOf(drill) }) : withdrawn(c);
});

/** Practices are submitted here too. */
drills.post('/stu/practice/create', signedIn, async (c, next) => {
  const { practice_type, answer_content = '' } = await params(c);
  // Other practice types are left to the next handler registered for the same path.
  if (practice_type !== 'stu_special') return next();
  // The app doesn't say which drill it was: the question does.
  const [first] = answersIn(answer_content).keys();
  // With no answers there is no first id, so no drill is found and the reply is the one for a
  // withdrawn drill.
  const drill = all.find(({ questions }) => questions.some(({ id }) => id === first));
  return drill ? patiently(c, submit(c, drill)) : withdrawn(c);
});

/**
 * The attempt has to be stored first, because its id goes back to the app as the key to the
 * report.
 */
async function submit(c: Request, drill: Drill) {
  const attempt = await submitPaper(c, drill);
  // The list of drills shows the points.
  const stu_score = pointsOf(attempt, drill);
  return ok(c, { question_record_id: attempt.id, stu_score, finish_status: 2 });
}

/**
 * The values are compared as text, so they must arrive as strings. A drill that has no grade
 * passes for whichever grade is asked. A paper_type counts from 1: 2 picks paperTypes[1].
 */
interface Filter {
  grade?: string;
  paper_type?: string;
}

/** 0 stands for every grade, and for every type. */
const offeredFor = ({ grade = '0', paper_type = '0' }: Filter) =>
  all.filter(
    (drill) =>
      (grade === '0' || !drill.grade || String(drill.grade) === grade) &&
      (paper_type === '0' || drill.type === paperTypes[Number(paper_type) - 1]),
  );

/**
 * Without a model_type the index is NaN, no name matches and the list is empty.
 */
const ofKind = ({ model_type, ...filter }: Filter & { model_type?: string }) =>
  offeredFor(filter).filter(({ name }) => name === kinds[Number(model_type) - 1]);

/**
 * One attempt is enough for a drill to count as finished, whatever its points.
 */
const countOf = (c: Request, list: Drill[]) => ({
  total: list.length,
  finish: list.filter((drill) => latestAt(c, drill)).length,
});

const idsOf = ({ masterId, id }: Drill) => ({ ques_id: masterId, ques_sub_id: id });

/**
 * Some requests name a single id, others a list written as text. A single 12 becomes "[12]", so
 * both forms are compared alike. A list of two ids matches no drill, nor does a request with
 * neither field.
 */
async function drillIn(c: Request): Promise<Drill | undefined> {
  const { ques_sub_id, ques_sub_ids = `[${ques_sub_id}]` } = await params(c);
  return all.find(({ id }) => ques_sub_ids === `[${id}]`);
}

const withdrawn = (c: Request) => refuse(c, '该题目已下架', 6011001);
