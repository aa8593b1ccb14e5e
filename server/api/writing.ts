/** Essays that students photograph or type, and have corrected. */
import { Hono } from 'hono';
import { ownProcess } from '../ownProcess/index.ts';
import { type Env, now, ok, pageOf, params, patiently, type Request, refuse } from '../replies.ts';
import type { Essay } from '../state/essays.ts';
import type { Student } from '../state/index.ts';
import { uploadAt } from '../storage.ts';
import type { Correction } from '../teacher/correctEssay.ts';
import type { Level } from '../teacher/expected.ts';
import { signedIn } from './session.ts';

export const writing = new Hono<Env>();

const { readPhoto } = ownProcess<typeof import('../language/photo.ts')>(
  new URL('../language/photo.ts', import.meta.url),
);

/** Reads a photo. The app itself says what an empty text means. */
writing.post('/stu/writing/getResult', signedIn, async (c) => {
  const { pic_path } = await params(c);
  const file = uploadAt(c, pic_path);
  if (!file) return refuse(c, '没有收到照片');
  const reading = readPhoto(file).then(
    (text) => ok(c, text),
    (error) => {
      console.error(error);
      return refuse(c, '照片无法打开');
    },
  );
  return patiently(c, reading);
});

writing.post('/stu/writing/addUserRecord', signedIn, async (c) => {
  const { content = '', tag_id } = await params(c);
  const { state, student } = c.var;
  const level = bands[tag_id ?? ''] ?? levelOf(student);
  const [latest] = essaysOf(c);
  // The app hands in again when the reply was lost on the way.
  const isKnown = latest?.text === content && latest.level === level;
  const essay = isKnown
    ? latest
    : state.essays.add({ uid: student.uid, text: content, level, time: now() });
  // The app asks for the correction next.
  void correctionOf(c, essay);
  return ok(c, { id: essay.id });
});

writing.post('/stu/writing/getUserRecordInfo', signedIn, async (c) => {
  const { id } = await params(c);
  const essay = essaysOf(c).find((each) => String(each.id) === id);
  if (!essay) return refuse(c, '没有找到这篇作文');
  const corrected = correctionOf(c, essay).then((result) => ok(c, { content: essay.text, result }));
  return patiently(c, corrected);
});

const pageSize = 15;

writing.get('/stu/writing/getUserRecordList', signedIn, (c) => {
  const essays = pageOf(essaysOf(c), c.req.query('page'), pageSize);
  const data = essays.map(({ id, text, time, correction }) => ({
    id,
    content: text.slice(0, 100),
    finish_status: correction ? 2 : 1,
    score: correction ? outOf(correction) : '',
    create_time: time,
  }));
  return ok(c, { data }, data.length < pageSize ? '没有更多数据了' : undefined);
});

const outOf = ({ grading }: Correction) => `${grading.score}/${grading.total_score}`;

const essaysOf = ({ var: { state, student } }: Request): Essay[] => state.essays.of(student.uid);

/** Nothing if it fails: the app then shows the essay without a correction, and can ask again. */
const correctionOf = ({ var: { state } }: Request, essay: Essay) =>
  state.essays.correctionOf(essay).catch(console.error);

/** The national tests, as the app names them. */
const bands: Record<string, Level> = { 1367: 'bandFour', 1368: 'bandSix' };

/** By the school stage. */
const levels: Record<number, Level> = { 1: 'primary', 2: 'junior', 4: 'senior', 8: 'bandFour' };

const levelOf = ({ studySection }: Student) => levels[studySection] ?? 'junior';
