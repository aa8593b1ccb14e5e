/** The clips for dubbing: what there is, what fits to each other, and the choice of the study tab. */
import { Hono } from 'hono';
import { type Clip, clips, tags } from '../content/clips/index.ts';
import { gradeName, stageOf, stages } from '../content/grades.ts';
import { type Env, ok, type Request } from '../replies.ts';
import { practicesDoneBy, withMedia } from './practices.ts';
import { signedIn } from './session.ts';

export const dubbing = new Hono<Env>();

/** The filters: the student's own stage comes first. */
dubbing.get('/stu/practice/composetype', signedIn, (c) => {
  const grades = [...new Set(clips.map(({ grade }) => grade))].sort((one, other) => one - other);
  const offered = stages
    .map(({ id, name }) => ({
      id,
      name,
      grade_list: grades
        .filter((grade) => stageOf(grade) === id)
        .map((grade) => ({ id: grade, name: gradeName(grade) })),
    }))
    .filter((stage) => stage.grade_list.length);
  const own = stageOf(c.var.student.grade);
  return ok(c, {
    study_section: offered.sort((one, other) => Number(other.id === own) - Number(one.id === own)),
    type_list: tags.map((name, at) => ({ id: at + 1, name })),
  });
});

const pageSize = 16;

dubbing.get('/stu/practice/composelist', signedIn, (c) => {
  const { study_section, grade_id = '0', tag_id = '0', id = '0' } = c.req.query();
  const found = clips.filter(
    (clip) =>
      String(stageOf(clip.grade)) === study_section &&
      (grade_id === '0' || String(clip.grade) === grade_id) &&
      (tag_id === '0' || clip.tags.includes(tags[Number(tag_id) - 1] ?? '')),
  );
  return ok(c, found.slice(placeAfter(found, id)).slice(0, pageSize).map(toClip(c)));
});

/** So few that the next ones are others. */
const batchSize = 2;

/** The next clips for the study tab; after the last one it begins again. */
dubbing.get('/stu/practice/changedubbbatch', signedIn, (c) => {
  const start = placeAfter(clips, c.req.query('id'));
  const next = [...clips.slice(start), ...clips.slice(0, start)];
  return ok(c, next.slice(0, batchSize).map(toClip(c)));
});

/** Clips of the same kind come first, then those of the nearest grades. */
dubbing.get('/stu/practice/getdubbcorrelation', signedIn, (c) => {
  const { type_id, grade_id, ques_id } = c.req.query();
  const kind = tags[Number(type_id) - 1] ?? '';
  const distance = ({ grade, tags }: Clip) =>
    Math.abs(grade - Number(grade_id)) + (tags.includes(kind) ? 0 : 100);
  const others = clips.filter(({ id }) => String(id) !== ques_id);
  return ok(c, others.sort((one, other) => distance(one) - distance(other)).map(toClip(c)));
});

function toClip(c: Request) {
  const done = new Set(practicesDoneBy(c).map(({ practiceId }) => practiceId));
  return ({ id, book, name, cover, time }: Clip) =>
    withMedia(c, {
      id,
      book_id: book.id,
      ques_id: id,
      name,
      img_url: cover,
      duration: time,
      is_submit: done.has(id) ? 1 : 0,
    });
}

const placeAfter = (list: Clip[], id: string | undefined) =>
  list.findIndex((clip) => String(clip.id) === id) + 1;
