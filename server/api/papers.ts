/** One paper, from its preparation page to its submission. */
import { Hono } from 'hono';
import { papers as all, marksOf, type Paper, type Question } from '../content/papers/index.ts';
import { packOf } from '../packs.ts';
import { type Env, ok, originOf, params, patiently, type Request, refuse } from '../replies.ts';
import { inParts, judge, partsOf, totalOf } from '../scoring.ts';
import { splitAudio } from '../splitAudio.ts';
import type { Attempt, Submission } from '../state/index.ts';
import { signedIn } from './session.ts';
import { latestAt, resultOf, submissionOf } from './submission.ts';

/**
 * Routes here find their paper through `paperIn` and answer with `withdrawn` if there is none.
 */
export const papers = new Hono<Env>();

papers.get('/stu/paper/getexaminfo', signedIn, async (c) => {
  const paper = await paperIn(c);
  if (!paper) return withdrawn(c);
  return ok(c, preparation(paper, latestAt(c, paper)));
});

papers.post('/stu/paper/getexampackinfo', signedIn, async (c) => {
  const paper = await paperIn(c);
  return paper ? ok(c, packInfo(c, paper)) : withdrawn(c);
});

papers.get('/stu/practice/startAnswer', signedIn, (c) => {
  const { state, student } = c.var;
  // The sounds have a handler for this path too, which calls next() for ids that are not theirs.
  // This one always replies, so the sounds must be mounted first to be asked at all. A missing or
  // unreadable `collection_id` is kept as 0.
  state.put('lastSets', student.uid, Number(c.req.query('collection_id')) || 0);
  return ok(c);
});

papers.post('/stu/paper/answerSheet', signedIn, async (c) => {
  const paper = await paperIn(c);
  return paper ? ok(c, { answers: partsOf(paper) }) : withdrawn(c);
});

papers.post('/stu/exam/create', signedIn, async (c) => {
  const paper = await paperIn(c);
  return paper ? patiently(c, submit(c, paper)) : withdrawn(c);
});

async function submit(c: Request, paper: Paper) {
  const { id, score } = await submitPaper(c, paper);
  // A paper has no pass mark, so the level is 2 whatever the score.
  return ok(c, { exam_paper_record_id: id, score: String(score), score_level: 2 });
}

/** Judges what a request hands in, and keeps it. */
export async function submitPaper(c: Request, paper: Paper): Promise<Attempt> {
  // The order matters: the answers are judged, the essays marked, and only then is the total taken
  // and stored with the judgement. Taking `totalOf` before the awaited marking would miss what it
  // adds to `judged`. Outside a collection, `collectionId` is 0.
  const { answer_content = '', collection_id } = await params(c);
  const { state, student } = c.var;
  const submission = await submissionOf(c);
  const judged = judge(paper, answer_content);
  await state.essays.mark(paper, judged, student.uid);
  return state.submit(
    'attempts',
    {
      ...submission,
      paperId: paper.id,
      collectionId: Number(collection_id) || 0,
      score: totalOf(judged),
    },
    judged,
  );
}

papers.post('/stu/listen/getSplitAudioTime', signedIn, async (c) => {
  // The body is read as JSON here, not through `params` as in the other routes.
  const { payload } = await c.req.json();
  return ok(c, splitAudio(payload));
});

async function paperIn(c: Request): Promise<Paper | undefined> {
  const { id } = await params(c);
  // The id arrives as text and is compared as text; without one, nothing is found.
  return all.find((paper) => String(paper.id) === id);
}

const withdrawn = (c: Request) => refuse(c, '该试卷已下架', 6011001);

/** What the preparation page shows. */
export const preparation = (paper: Paper, latest: Submission | undefined) => ({
  exam: { name: paper.name, score: paper.marks, difficult_factor: paper.difficulty },
  ...(latest && { record: resultOf(latest, paper) }),
  ques_list: paper.groups.map(({ title, questions }) => ({
    title,
    topic_title: `共${questions.flatMap(({ answers }) => answers).length}小题，${marksOf(questions)}分`,
    ques: inParts(questions).map((part) => ({
      topic_title: `${part[0].name}（${marksOf(part)}分）`,
      topicType: part[0].biz,
    })),
  })),
  answer_mode: 1,
  answer_num: 9999,
  answer_sheet: paper.answerSheet ?? false,
});

/** The pack of a paper, the order of its questions, and how they are numbered. */
export function packInfo(c: Request, paper: Paper) {
  // Checksum and key come from the same `packOf` call as each other, and the app needs both to
  // open the pack. The address is built on the origin of the request, so it fits however the
  // server was reached.
  const { md5, key } = packOf(paper);
  return {
    exam: {
      id: paper.id,
      pack_url: `${originOf(c)}/resource/packs/${paper.id}`,
      pack_url_md5: md5,
      key,
    },
    order_detail: paper.questions.map(({ biz, id }) => ({ biz, id })),
    ques_list: numberingOf(paper),
  };
}

/** The numbers of all questions, by the ids of their tasks. */
export const numberingOf = ({ groups }: Paper) =>
  Object.fromEntries(
    groups.flatMap(({ questions }) =>
      questions.map((question, at) => [question.id, numbering(question, at + 1)]),
    ),
  );

/**
 * `index_in_group` starts at 1 in each group, while `show_index` uses the number of the answer
 * itself. The second question of a group, whose answer has number 7, gets 2 and "7. ". Without a
 * file the key is always "0", so such a question has room for one answer only.
 */
const numbering = ({ answers }: Question, indexInGroup: number) => ({
  is_vip: false,
  prompt_tone: 0,
  index_in_group: indexInGroup,
  little_ques_list: Object.fromEntries(
    answers.map(({ id, number, numberAudio, file }) => [
      // A question without sub-questions has its number under "0".
      file ? id : '0',
      {
        show_index: `${number}. `,
        show_in_answer: true,
        show_in_analyse: true,
        number_audio: numberAudio ?? '',
      },
    ]),
  ),
});
