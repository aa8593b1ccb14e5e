/** The teaching aids: the student's book, its units, and what each of them holds. */
import { Hono } from 'hono';
import { type Aid, type AidUnit, aids, type Item, itemsOf } from '../content/aids/index.ts';
import { stageOf } from '../content/grades.ts';
import { picture } from '../content/media.ts';
import { type Env, ok, params, type Request, refuse } from '../replies.ts';
import { practicesDoneBy } from './practices.ts';
import { coverIn, practiceMediaIn } from './resources.ts';
import { signedIn } from './session.ts';
import { latestAt, resultOf } from './submission.ts';

export const teachingAids = new Hono<Env>();

teachingAids.get('/stu/teach/categoryList', signedIn, (c) => {
  const section = Number(c.req.query('study_section') ?? 0);
  const grade = Number(c.req.query('grade_id') ?? 0);
  const chosen = c.var.state.saved.aids[c.var.student.uid];
  // Looked up among all the aids, not those offered, so `current_book` is sent even when the
  // filter leaves it out of `book_list`. Without a saved choice, or with one that is no longer in
  // `aids`, it is undefined: no book is marked and `current_book` is left out.
  const current = aids.find(({ id }) => id === chosen?.book);
  // 0 stands for any section or grade, -1 for a student whose section isn't known.
  const offered = aids.filter(
    (aid) => (section < 1 || stageOf(aid.grade) === section) && (!grade || aid.grade === grade),
  );
  return ok(c, {
    book_list: offered.map((aid) => ({ ...toBook(c, aid), current_select: aid === current })),
    ...(current && {
      current_book: {
        ...toBook(c, current),
        section: stageOf(current.grade),
        // A book that was found without a grade has one of its own.
        grade_id: chosen?.grade || current.grade,
      },
    }),
  });
});

/** The settings of other parts of the app go on to them. */
teachingAids.post('/uc/account/setSetting', signedIn, async (c, next) => {
  const { key, value = '' } = await params(c);
  // The tutor handles the same path and refuses keys it doesn't know, so this router has to be
  // mounted before it and pass on whatever isn't its own.
  if (key !== 'stu_teach_book_info') return next();
  const { stu_teach_book: book, stu_teach_grade: grade } = JSON.parse(value);
  if (!aids.some(({ id }) => id === book)) return refuse(c, '该教辅已下架');
  const { state, student } = c.var;
  // A missing or unreadable grade is saved as 0, which makes the list above fall back to the grade
  // of the book.
  state.put('aids', student.uid, { book, grade: Number(grade) || 0 });
  return ok(c, []);
});

// Units are numbered by their place in the book, in at least two digits: the first is "01", the
// tenth "10".
teachingAids.post('/stu/teach/index', signedIn, async (c) => {
  const { book_id } = await params(c);
  const aid = aids.find(({ id }) => String(id) === book_id);
  if (!aid) return refuse(c, '该教辅已下架');
  return ok(
    c,
    aid.units.map((unit, at) => ({
      id: unit.id,
      name: unit.name,
      index: String(at + 1).padStart(2, '0'),
      total: totalsOf(unit),
    })),
  );
});

// Gives the items of the unit itself, but only the ids of its lessons; what those hold comes from
// `getSections`.
teachingAids.get('/stu/teach/getUnitInfo', signedIn, (c) => {
  const unit = unitIn(c);
  if (!unit) return refuse(c, '该单元已下架');
  return ok(c, {
    list: unit.items.map(toItem(c)),
    section_ids: unit.hours.map(({ id }) => id),
  });
});

teachingAids.get('/stu/teach/getSections', signedIn, (c) => {
  // An unknown unit gives an empty list here, where `getUnitInfo` refuses.
  const hours = unitIn(c)?.hours ?? [];
  const list = hours.map(({ id, name, items }) => ({ id, name, list: items.map(toItem(c)) }));
  return ok(c, { list });
});

/**
 * Searches the units of all books, as the request names no book. Unit ids must therefore differ
 * between books, or the first match wins. The query holds text, so the id is compared as text.
 */
const unitIn = (c: Request): AidUnit | undefined =>
  aids.flatMap(({ units }) => units).find(({ id }) => String(id) === c.req.query('unit_id'));

const toBook = (c: Request, { id, series, name, press }: Aid) => ({
  id,
  category_name: series,
  name,
  book_pic: coverIn(c)(id),
  press,
});

/** How much there is of each kind; what a unit doesn't have isn't named. */
function totalsOf(unit: AidUnit) {
  const items = itemsOf(unit);
  const count = (type: Item['type']) => items.filter((item) => item.type === type).length;
  // `section` counts the lessons, the others count items by type. A unit with 3 lessons, 2
  // exercises and 1 recording gives section 3, sync 2 and audio 1, with no entry for exams.
  return [
    { type: 'section', num: unit.hours.length },
    { type: 'sync', num: count('sync') },
    { type: 'exam', num: count('exam') },
    { type: 'audio', num: count('audio') },
  ].filter(({ num }) => num);
}

/**
 * Works in two steps so that the student's finished practices are fetched once for a list and not
 * again for each item. The result is meant to be handed to `map`.
 */
function toItem(c: Request) {
  const done = practicesDoneBy(c);
  return (item: Item) => {
    const { type } = item;
    if (type === 'audio') {
      const { id, name, sound, length } = item;
      const mediaOf = practiceMediaIn(c);
      const pic = mediaOf(picture('practise-listening'));
      return { type, id, name, source_url: mediaOf(sound), duration: length, pic };
    }
    // The result comes from the latest attempt at the paper, and the score is text with the
    // paper's own marks, such as "45/60". Without an attempt only `is_submit: 0` is added.
    if (type === 'exam') {
      const { paper, collectionId } = item;
      return {
        type,
        id: paper.id,
        name: paper.name,
        r_id: paper.masterId,
        parent_id: collectionId,
        total_points: paper.marks,
        ...resultOf(latestAt(c, paper), paper),
      };
    }
    // What is left is an exercise. No paper is passed to `resultOf`, so the score stays a bare
    // number out of 100.
    const { id, name, questions } = item.practice;
    return {
      type,
      id,
      name,
      topic: name,
      ques_sub_ids: questions.map((question) => question.id),
      total_points: 100,
      ...resultOf(done.find(({ practiceId }) => practiceId === id)),
    };
  };
}
