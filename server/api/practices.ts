/** The practices: the lists of the textbooks, the questions, and what students submitted. */
import { Hono } from 'hono';
import { books, type PlacedPractice, type Section } from '../content/books/index.ts';
import { clips } from '../content/clips/index.ts';
import { withAddresses } from '../content/media.ts';
import type { NumberedAnswer, Question } from '../content/papers/index.ts';
import { allPractices } from '../content/practices.ts';
import {
  judgePractice,
  practicePartsOf,
  practiceReportOf,
  practiceScoreOf,
} from '../practiceScoring.ts';
import { type Env, ok, pageOf, params, type Request, refuse } from '../replies.ts';
import { answersIn, type Judged, Malformed } from '../scoring.ts';
import type { PracticeRecord } from '../state/index.ts';
import { practiceMediaIn } from './resources.ts';
import { signedIn } from './session.ts';
import { submissionOf, submittedIn } from './submission.ts';

export const practices = new Hono<Env>();

// The unit is found before anything is saved, and ids are compared as strings, so a missing or
// malformed unit_id matches nothing and is refused.
practices.get('/stu/syncAi/getQuesList', signedIn, (c) => {
  const { unit_id, key } = c.req.query();
  const unit = books.flatMap(({ units }) => units).find(({ id }) => String(id) === unit_id);
  if (!unit) return refuse(c, '该单元已下架');
  const { state, student } = c.var;
  // Saving comes after the lookup, so an unknown id leaves the remembered unit as it was. The unit
  // list of the study tab reads this value to choose its selected unit.
  state.put('units', student.uid, unit.id);
  // A key that no section of the unit has is not refused: it gives an empty list with a total of
  // 0.
  const sections = unit.sections.filter(({ kind }) => kind === key);
  return ok(c, listOf(c, sections));
});

/** The practices under the titles of their sections, and how many the student has done. */
export function listOf(c: Request, sections: Section[]) {
  // Fetched once for the whole list, and relied on to be newest first by the search below.
  const records = practicesDoneBy(c);
  const list = sections.map(({ id, name, practices }) => ({
    id,
    name,
    list: practices.map((practice) => {
      // The first match is the latest submission, so a weaker second attempt replaces a better
      // first one on display: after 90 and then 59.5, the list shows 59.5. Without a record the
      // score field is left out altogether.
      const latest = records.find(({ practiceId }) => practiceId === practice.id);
      return {
        ques_sub_ids: practice.questions.map(({ id }) => id),
        topic: practice.name,
        section_name: name,
        is_submit: latest ? 1 : 0,
        ...(latest && { score: String(latest.score) }),
      };
    }),
  }));
  const items = list.flatMap((section) => section.list);
  // Counts practices, not submissions: two attempts at one of three practices give finish 1 and
  // total 3.
  const finish = items.filter((item) => item.is_submit).length;
  return { total: items.length, finish, list };
}

practices.get('/stu/practice/historyList', signedIn, (c) => {
  const { key, category_id, page } = c.req.query();
  // Returning an empty array drops a record, so this filters and maps in one pass. Records whose
  // practice is no longer in the content disappear here instead of failing.
  const entries = practicesDoneBy(c).flatMap((record) => {
    const practice = practiceOf(record);
    if (!practice || practice.section.kind !== key) return [];
    const { book, unit, section } = practice;
    // The category is optional: when it is missing or empty, records of all series pass.
    if (category_id && String(book.series.id) !== category_id) return [];
    // A clip is matched by the id of its practice. For other practices the cover, duration and
    // clip name are left out.
    const clip = clips.find(({ id }) => id === practice.id);
    return {
      name: practice.name,
      type: section.kind,
      finish_time: record.endTime,
      score: String(record.score),
      unit_name: unit.name,
      // Only teaching aids are divided into class hours.
      ...(section.kind === 'stu_edu_teach_sync' && { section_name: section.name }),
      practice_finish_id: record.id,
      ...(clip && { img_url: clip.cover, duration: clip.time, peiyin_name: clip.name }),
    };
  });
  // Filtering has to come before paging, otherwise a page could hold fewer than 15 entries while
  // more follow. Media addresses are filled in last, for the shown page alone.
  const shown = withMedia(c, pageOf(entries, page, 15));
  // A page that isn't full is taken as the last one. With exactly 30 matching entries page 2 is
  // still full, so the notice comes with the empty page 3.
  return ok(c, shown, shown.length < 15 ? '没有更多记录了' : undefined);
});

const detailPaths = ['/stu/practice/getOralDetails', '/stu/practice/getDubbDetails'];
practices.on('GET', detailPaths, signedIn, (c) => {
  // Ids that match no question are skipped, so the request is refused only when none of them is
  // known.
  const questions = questionsIn(c);
  return questions.length ? ok(c, detailOf(c, questions)) : refuse(c, '该练习已下架');
});

// Unlike the details above, a list without known questions is not refused here; the parts are then
// made from an empty list.
practices.get('/stu/practice/answerSheet', signedIn, (c) =>
  ok(c, { answers: practicePartsOf({ questions: questionsIn(c) }) }),
);

practices.post('/stu/practice/create', signedIn, async (c) => {
  const { answer_content = '' } = await params(c);
  // The app doesn't say which practice it was: the questions do.
  const [first] = answersIn(answer_content).keys();
  // Just the first answered question decides the practice, and the whole content is then judged
  // against that one. Without any answer the id is undefined, matches no question and ends in the
  // error below.
  const practice = allPractices.find(({ questions }) => questions.some(({ id }) => id === first));
  if (!practice) throw new Malformed('答案和练习对不上');
  const { state } = c.var;
  const judged = judgePractice(practice, answer_content);
  // The judged answers are stored along with the record, because the report is later built from
  // them and not from the raw content. The reply uses the score that the state hands back.
  const { id, score } = state.submit(
    'practices',
    { ...(await submissionOf(c)), practiceId: practice.id, score: practiceScoreOf(judged) },
    judged,
  );
  return ok(c, { question_record_id: id, score: String(score) });
});

// Looks among practice records alone. A record whose practice has left the content is refused in
// the same way as a record that doesn't exist.
practices.post('/stu/practice/practiceRecordans', signedIn, async (c) => {
  const record = await submittedIn(c, c.var.state.saved.practices);
  const practice = record && practiceOf(record);
  if (!practice) return refuse(c, '没有找到这份成绩单');
  const { book, unit, section } = practice;
  // The cast rests on the create route, which stores the result of judgePractice with each
  // practice it submits.
  const report = practiceReportOf(practice, c.var.state.answersOf(record) as Judged);
  return ok(c, {
    ...withMedia(c, report),
    is_submit: 1,
    time: record.duration,
    book_info: { book_id: book.id, unit_id: unit.id, section_id: section.id },
  });
});

/** The same with the addresses of all media. */
export const withMedia = <T>(c: Request, value: T) => withAddresses(value, practiceMediaIn(c)) as T;

/** Questions as the practice engine takes them. */
export const detailOf = (c: Request, questions: Question[]) => ({
  order_detail: questions.map(({ id, biz }) => ({ id, biz })),
  ques_detail: Object.fromEntries(
    questions.map(({ id, file }) => [id, { id, ques_id: id, ...withMedia(c, file) }]),
  ),
  ques_list: Object.fromEntries(
    questions.map(({ id, answers }) => [id, { little_ques_list: numbersOf(answers) }]),
  ),
});

/** Each sub-question has its number before it. */
const numbersOf = (answers: NumberedAnswer[]) =>
  Object.fromEntries(
    answers.map(({ id, number }) => [
      id,
      { show_index: `${number}. `, show_in_answer: true, show_in_analyse: true },
    ]),
  );

/** The questions whose ids a request lists, as in "[101, 102]". */
function questionsIn(c: Request): Question[] {
  // Takes each run of digits, so brackets, commas and spaces don't matter: "[101, 102]" gives
  // "101" and "102". A missing parameter gives no ids.
  const ids = c.req.query('ques_sub_ids')?.match(/\d+/g) ?? [];
  const questions = allPractices.flatMap((practice) => practice.questions);
  // The result keeps the order of the request, and an id listed twice gives its question twice.
  // Unknown ids vanish, since flatMap flattens the empty array.
  return ids.flatMap((wanted) => questions.find(({ id }) => String(id) === wanted) ?? []);
}

/**
 * Undefined when the content has no practice with the recorded id; callers must handle that before
 * they read the section or the book.
 */
const practiceOf = ({ practiceId }: PracticeRecord): PlacedPractice | undefined =>
  allPractices.find(({ id }) => id === practiceId);

/** What the student has submitted, newest first. */
export const practicesDoneBy = ({ var: { state, student } }: Request) =>
  state.submittedBy(student.uid, state.saved.practices);
