/** The exam-preparation tab: exam sets, their filters, and the papers of a set. */
import { Hono } from 'hono';
import { gradeName, gradeOf, stages } from '../content/grades.ts';
import { type ExamSet, paperTypes, examSets as sets } from '../content/papers/index.ts';
import { headTeacher } from '../content/students.ts';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import { coverIn } from './resources.ts';
import { signedIn } from './session.ts';
import { latestAt, resultOf } from './submission.ts';

export const examSets = new Hono<Env>();

// Both methods share one handler, and params reads the fields for either.
examSets.on(['GET', 'POST'], '/stu/examcollection/getcollectionlist', signedIn, async (c) => {
  const { grade = '0', exam_type = '0', limit } = await params(c);
  const found = sets.filter(
    (set) =>
      (grade === '0' || String(set.grade) === grade) &&
      (exam_type === '0' || String(typeId(set)) === exam_type),
  );
  // A missing limit becomes NaN, and NaN and 0 both fall back to undefined, which makes slice
  // return the whole list.
  return ok(c, found.slice(0, Number(limit) || undefined).map(toSet(c)));
});

examSets.post('/stu/examcollection/getsummerlist', signedIn, (c) =>
  ok(c, sets.filter((set) => set.forSummer).map(toSet(c))),
);

// The place in the list is the type's id: the entry for all types takes 0, so the real types begin
// at 1, just as typeId counts them.
examSets.get('/stu/examcollection/getpapertype', signedIn, (c) =>
  ok(
    c,
    ['全部类型', ...paperTypes].map((name, paper_type) => ({ paper_type, name })),
  ),
);

examSets.get('/stu/category/grades', signedIn, (c) => {
  // Stage ids are used as bits, so one number can ask for several stages: 3 would take a stage
  // with id 1 as well as one with id 2.
  const section = Number(c.req.query('section') ?? -1);
  // -1 has every stage in it.
  const offered = stages.filter((stage) => stage.id & section);
  return ok(
    c,
    offered.map(({ id, name, grades }) => ({
      id,
      name,
      grade_list: grades.map((name) => ({
        class_id: gradeOf(name),
        name,
        selected: gradeOf(name) === c.var.student.grade,
      })),
    })),
  );
});

examSets.post('/stu/paper/getexamlist', signedIn, async (c) => {
  const { collection_id } = await params(c);
  const set = sets.find(({ id }) => String(id) === collection_id);
  if (!set) return refuse(c, '该试卷集已下架');
  const list = set.papers.map((paper, at) => ({
    id: paper.id,
    name: paper.name,
    ques_ids: paper.questions.map(({ id }) => id).join(','),
    ...written,
    orders: at + 1,
    is_pack: 1,
    r_id: paper.masterId,
    ...resultOf(latestAt(c, paper), paper),
  }));
  // Counted from the finished list, so it agrees with the is_submit the app sees on each paper.
  const finish = list.filter((paper) => paper.is_submit).length;
  return ok(c, { total: list.length, finish, list });
});

/**
 * Takes the request first and returns the function for map. last_do marks the one set saved as
 * this student's last.
 */
const toSet = (c: Request) => (set: ExamSet) => ({
  id: set.id,
  name: set.name,
  exam_ids: set.papers.map(({ id }) => id),
  pic: coverIn(c)(set.id),
  total: set.papers.length,
  exam_type: set.type,
  grade: gradeName(set.grade),
  book: set.book,
  last_do: c.var.state.saved.lastSets[c.var.student.uid] === set.id ? 1 : 0,
});

/**
 * Date.UTC counts months from 0, so 7 is August. Dividing by 1000 turns milliseconds into seconds.
 */
const writtenAt = Date.UTC(2026, 7, 20) / 1000;
/** Who wrote a paper, and when. */
const written = {
  status: 1,
  create_uid: headTeacher.id,
  create_time: writtenAt,
  update_uid: headTeacher.id,
  update_time: writtenAt,
};

/**
 * The first of paperTypes gives 1. A type that isn't among them gives 0, so its set shows up only
 * when no type is asked for.
 */
const typeId = (set: ExamSet) => paperTypes.indexOf(set.type) + 1;
