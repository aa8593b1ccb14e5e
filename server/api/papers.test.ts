/*
 * Runs the exam papers through the app's own loading, answering and report code against a server
 * held in memory. `load` asks for the pack, lets the app's worker open it, registers its folder
 * and parses the questions; the tests then store, answer, submit and read them back. The server,
 * its data and the signed-in token are shared by the whole file, so attempts add up and the order
 * of the tests matters. Global `self` and `fetch` are replaced each time a pack is opened.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeAll, describe, expect, it, vi } from 'vitest';
import { answerContentOf, fillAnswers } from '@/answering/submission';
import { takeUp } from '@/answering/takeUp';
import { files } from '@/platform/files';
import { evaluateResult, submittedResult } from '@/speech';
import type { PackNews, PackRequest } from '@/topic/loading/packWorker';
import { paperDetail } from '@/topic/loading/paperDetail';
import { parsePaper } from '@/topic/loading/parsePaper';
import type { TopicBaseItem } from '@/topic/model/records';
import { reportCard } from '@/topic/model/report';
import { typeOf } from '@/topic/types';
import { readSettings } from '../../settings/index.ts';
import { createServer } from '../app.ts';
import { mediaIn } from '../content/media.ts';
import { type Paper, papers } from '../content/papers/index.ts';
import { samplePassword } from '../content/students.ts';
import { md5 } from '../md5.ts';
import { packOf } from '../packs.ts';
import { giveAnswer, writtenLoosely } from '../testing/server.ts';

/**
 * A new temporary folder for each run keeps attempts of earlier runs out of the counts below.
 */
const server = createServer({ data: mkdtempSync(join(tmpdir(), 'practice-')) });
/**
 * Every `call` sends this token, and `signIn` replaces it. Whoever signs in last stays signed in
 * for the tests that follow.
 */
let token = '';

/** The reply of the practice server to the student who is signed in. */
async function call(path: string, params: Record<string, unknown> = {}) {
  // Hono answers without a port being opened. The parameters go out as a form, so numbers reach
  // the server as text.
  const reply = await server.request(path, {
    method: 'POST',
    headers: { 'Author-Token': token },
    body: new URLSearchParams(params as Record<string, string>),
  });
  return reply.json();
}

/** Does what the app's worker does with a pack. */
async function openPack(
  request: PackRequest,
  fetch: (url: string) => Promise<Response> = async (url) => server.request(url),
): Promise<PackNews> {
  // Progress news is passed over; the first other message, success or failure, settles the
  // promise. The executor runs at once, so `self` is in place before the worker module is
  // imported.
  const reply = new Promise<PackNews>((resolve) => {
    const postMessage = (news: PackNews) => 'progress' in news || resolve(news);
    vi.stubGlobal('self', { postMessage });
  });
  vi.stubGlobal('fetch', fetch);
  // Without the reset, a second import would return the cached module. Its code would not run
  // again, the new `self` would get no `onmessage`, and the reply would never come.
  vi.resetModules();
  await import('@/topic/loading/packWorker');
  self.onmessage?.({ data: request } as MessageEvent);
  return reply;
}

async function signIn(account: string) {
  const { data } = await call('/uc/session/login', {
    login_type: 'mixed',
    account,
    pwd: md5(samplePassword),
  });
  token = data.token;
}

// Signing in comes before all tests, as the routes they call need a token.
beforeAll(async () => {
  await files.open();
  await signIn('13800000001');
});

/** Loads a paper the way the app does, with the app's own code. */
async function load({ id }: Paper, written = <T>(data: T) => data) {
  // `written` can rewrite the data as another server might send it. It is applied to the reply and
  // to each question file, and by default changes nothing.
  const reply = await call('/stu/paper/getexampackinfo', { id });
  const detail = paperDetail.read(written(reply.data));
  const { packUrl = '', packUrlMd5 = '', key = '' } = detail.exam ?? {};
  const folder = `/support/${packUrlMd5}`;
  const opened = await openPack({
    url: packUrl,
    md5: packUrlMd5,
    wrappedKey: key,
    publicKey: readSettings().packPublicKey,
    folder,
  });
  // Throwing the worker's own news shows in the test output why a pack did not open.
  if (!('index' in opened)) throw new Error(JSON.stringify(opened));
  files.addFolder(folder, opened.index);
  // A file that is missing from the folder becomes an empty text, on which JSON.parse throws, so
  // an incomplete pack cannot pass unnoticed.
  const itemList = await parsePaper(detail, 'paper', async ({ id }) =>
    written(JSON.parse((await files.text(`${folder}/${id}.json`)) ?? '')),
  );
  return { folder, itemList };
}

it('opens a pack whose text is broken into lines', async () => {
  const { body, key } = packOf(papers[0] as Paper);
  // Puts a line break after every 76 characters; a shorter rest at the end gets none. The checksum
  // below is taken from the broken text, since that is what the worker receives.
  const text = Buffer.from(body).toString().replace(/.{76}/g, '$&\r\n');
  const request = {
    url: '',
    md5: md5(text),
    wrappedKey: key,
    publicKey: readSettings().packPublicKey,
    folder: '/support/lines',
  };
  // The replaced fetch ignores the address, so the empty `url` does no harm.
  expect(await openPack(request, async () => new Response(text))).toHaveProperty('index');
});

interface Sent {
  user_answer: { ques_id: string; answer: unknown };
}
const slotsOf = (item: TopicBaseItem) => typeOf(item.biz).slots(item);

describe.each(papers.map((paper) => [paper.name, paper] as const))('%s', (_, paper) => {
  it('opens in the app, with all its sounds and pictures', async () => {
    const { folder, itemList } = await load(paper);
    expect(itemList.map(({ topicId }) => topicId)).toEqual(paper.questions.map(({ id }) => id));
    for (const { file } of mediaIn(paper.questions)) {
      expect(files.isFile(`${folder}/${file}`), `run npm run sounds: no ${file}`).toBe(true);
    }
    // The server may write numbers and maps otherwise.
    expect((await load(paper, writtenLoosely)).itemList).toEqual(itemList);
  });

  it('can be left in any step and taken up there, with all that its questions hold', async () => {
    const { itemList } = await load(paper);
    for (const fresh of itemList) {
      const { type, item: codec, steps, slots } = typeOf(fresh.biz);
      const store = (item: TopicBaseItem) => JSON.stringify(codec.write(item));
      // Writing and reading an untouched question must lose nothing. Only then do the comparisons
      // below say something about the answers.
      expect(codec.read(JSON.parse(store(fresh)))).toEqual(fresh);
      // `giveAnswer` is the reviver of JSON.parse, so the answers are put in while the stored text
      // is read, whatever the type of the question.
      const item = codec.read(JSON.parse(store(fresh), giveAnswer));
      const before = steps?.(item, itemList) ?? [];
      // The first step that shows anything has to be the very first one. For a type without steps
      // both sides are undefined.
      expect(before.find(({ show }) => show) ?? before[0], `${type} begins blank`).toBe(before[0]);
      // The added undefined stands for the state after the last step. Three steps give four rounds
      // with `curIndex` from 1 to 4, and a type without steps still gets one round.
      for (const [at, step] of [...before, undefined].entries()) {
        step?.enter?.();
        item.curIndex = at + 1;
        // Stored after `enter`, which may change the question, so this is what a student who
        // leaves during the step would find.
        const left = store(item);
        const again = takeUp(codec.read(JSON.parse(store(fresh))), codec.read(JSON.parse(left)));
        expect(again, `${type}, step ${at + 1}`).toEqual(item);
        const after = steps?.(again, itemList) ?? [];
        expect(JSON.stringify(after), `${type}, step ${at + 1}`).toBe(JSON.stringify(before));
        after[at]?.enter?.();
        // Entering the same step a second time must leave the question as it was stored, or each
        // return would alter it.
        expect(store(again), `${type}, step ${at + 1}`).toBe(left);
        expect(slots(again).every((slot) => slot.isFinished())).toBe(true);
      }
    }
  });

  it('gives full marks for right answers, and gives them back for the analysis', async () => {
    const { itemList } = await load(paper);
    const perfect = submittedResult(evaluateResult.create({ from: 'test', score: 100 }));
    // No essay is the right one.
    const known = paper.questions.filter(({ biz }) => typeOf(biz).type !== 'writing');
    const keys = known.flatMap((question) => question.answers);
    // The sheet is made from unanswered questions by the app's own code, so its shape is real and
    // only the answers have to be filled in.
    const sheet: { answers: Sent[] }[] = JSON.parse(answerContentOf(itemList, slotsOf));
    for (const { user_answer } of sheet.flatMap(({ answers }) => answers)) {
      // A right choice 'B' is sent as ['B'], blanks as the first accepted text of each, and
      // everything else, essays included, as the perfect speech result.
      const { right, blanks } = keys.find(({ id }) => id === user_answer.ques_id) ?? {};
      user_answer.answer = right ? [right] : (blanks?.map(([text]) => text) ?? perfect);
    }
    const answer_content = JSON.stringify(sheet);
    const sent = await call('/stu/exam/create', { id: paper.id, answer_content, duration: 65 });
    const record = { master_record_id: sent.data.exam_paper_record_id };

    const report = reportCard.read((await call('/stu/exam/recordans', record)).data);
    // `score` adds up the marks of all questions but the writing ones, while `allScore` is that of
    // the whole paper. The two differ as soon as a paper has an essay with marks.
    expect(report).toMatchObject({
      score: String(known.reduce((sum, { marks }) => sum + marks, 0)),
      allScore: String(paper.marks),
      correct: keys.length,
      lost: 0,
      time: 65,
    });

    const written = paper.questions
      .flatMap(({ answers }) => answers)
      .filter(({ blanks, essay }) => blanks ?? essay);
    // Loaded again so that the slots start empty, and whatever is finished afterwards came from
    // the server.
    const fresh = await load(paper);
    const { answer_content: answers } = (await call('/stu/exam/answer', record)).data;
    fillAnswers(fresh.itemList, answers, slotsOf);
    for (const slot of fresh.itemList.flatMap(slotsOf)) {
      // What was written comes back with the judgement only.
      const isWritten = written.some(({ id }) => id === slot.id);
      // Choices and spoken answers must be finished after filling; blanks and essays must not.
      expect(slot.isFinished()).toBe(!isWritten);
    }
  });
});

it('keeps the attempts of a paper for its student alone', async () => {
  const [paper] = papers as [Paper];
  const history = async () => (await call('/stu/exam/history', { master_id: paper.masterId })).data;
  const before = (await history()).total;
  const sent = await call('/stu/exam/create', { id: paper.id, answer_content: '[]', duration: 1 });
  const record = { master_record_id: sent.data.exam_paper_record_id };
  // An empty sheet still counts as an attempt and scores 0. `toMatchObject` compares the length of
  // arrays, so exactly one earlier attempt is needed: the one from the full marks test above. This
  // test cannot run alone.
  expect(await history()).toMatchObject({ total: before + 1, data: [{ score: '0/10' }, {}] });
  // The second student must see an empty history and be refused the record of the first, even with
  // its right id.
  await signIn('yinuo');
  expect((await history()).total).toBe(0);
  expect((await call('/stu/exam/recordans', record)).code).not.toBe(0);
  expect((await call('/stu/exam/answer', record)).code).not.toBe(0);
});

it('counts an attempt once, also for a student who has missed the reply', async () => {
  // Needs a paper that begins with a choice, because `handIn` answers the first part of the first
  // question with a letter.
  const paper = papers.find(({ questions: [first] }) => first?.answers[0]?.right) as Paper;
  const [{ id, answers }] = paper.questions as [Paper['questions'][number]];
  const handIn = async (answer: string, start_time: number) => {
    const user_answer = { ques_id: answers[0]?.id, answer: [answer] };
    const answer_content = JSON.stringify([{ model_id: id, answers: [{ user_answer }] }]);
    const attempt = { id: paper.id, answer_content, duration: 9, start_time };
    return (await call('/stu/exam/create', attempt)).data.exam_paper_record_id;
  };
  const first = await handIn('A', 1);
  // The same `start_time` marks the same attempt: the id stays, while the later answer 'B'
  // replaces 'A', as the next lines check.
  expect(await handIn('B', 1)).toBe(first);
  const { data } = await call('/stu/exam/answer', { master_record_id: first });
  expect(data.answer_content[id].answers[0].user_answer.answer).toEqual(['B']);
  // Whoever begins anew may give the same answers.
  expect(await handIn('B', 2)).toBe(first + 1);
});
