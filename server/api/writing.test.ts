/*
 * Runs the essay endpoints from photo to correction, calling the server in-process over a
 * temporary data folder. Small helpers wrap one endpoint each, and all go through `ask`, which
 * sends the shared `token`. `signIn` replaces that token, so what a request sees depends on who
 * signed in last. The tests share the folder and the server too, and the first one swaps the
 * server for a new one over the same folder.
 */
import { copyFileSync, mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { beforeAll, expect, test, vi } from 'vitest';
import { md5Hex } from '@/base/md5';
import { createServer } from '../app.ts';
import type { Correction } from '../teacher/correctEssay.ts';

const folder = mkdtempSync(join(tmpdir(), 'writing-'));
const uploads = join(folder, 'storage', 'upload');
/**
 * Can be reassigned, since the first test starts a second server to stand for a restart.
 */
let server = createServer({ data: folder });
let token: string;

/**
 * With a form the request is a POST, without one a GET.
 */
async function ask<T>(path: string, form?: Record<string, string>) {
  const headers = { 'Author-Token': token };
  const body = new URLSearchParams(form);
  const reply = await server.request(path, form ? { method: 'POST', body, headers } : { headers });
  return (await reply.json()) as { code: number; msg: string; data: T };
}

async function signIn(account: string) {
  const form = { account, pwd: md5Hex('abc123'), login_type: 'mixed' };
  token = (await ask<{ token: string }>('/uc/session/login', form)).data.token;
}

const read = (name: string) =>
  ask<string>('/stu/writing/getResult', { pic_path: `http://localhost/storage/upload/${name}` });

/**
 * The tag "-1" names none of the national tests, so the level is taken from the student's school
 * stage.
 */
const submit = async (content: string) => {
  const essay = { content, tag_id: '-1' };
  return String((await ask<{ id: number }>('/stu/writing/addUserRecord', essay)).data.id);
};

const correctionOf = (id: string) =>
  ask<{ content: string; result: Correction }>('/stu/writing/getUserRecordInfo', { id });

const records = () =>
  ask<{ data: { id: number; finish_status: number; score: string }[] }>(
    '/stu/writing/getUserRecordList?page=1',
  );

// The upload folder must exist before the tests copy photos into it, and `ask` needs a token from
// the start.
beforeAll(async () => {
  mkdirSync(uploads, { recursive: true });
  await signIn('13800000001');
});

test('a photographed essay is read, corrected, and comes back in the history', async () => {
  const photo = fileURLToPath(new URL('../../tests/essay.jpg', import.meta.url));
  copyFileSync(photo, join(uploads, 'a1.jpg'));
  const { data: text } = await read('a1.jpg');
  expect(text.split('\n')).toHaveLength(4);
  expect(text).toContain('She have long black hair and big eyes.');

  const id = await submit(text);
  // The student has missed the reply.
  expect(await submit(text)).toBe(id);
  // The array must match in length, so this also shows that handing in twice left one record. Its
  // status is 1 because `addUserRecord` replies without waiting for the correction.
  expect((await records()).data.data).toMatchObject([{ finish_status: 1 }]);
  // Waits until the essay is corrected, which is what turns the status from 1 to 2 below.
  const { data } = await correctionOf(id);
  expect(data.content).toBe(text);
  expect(data.result.polish.opt_article).toContain('She has long black hair');
  expect(Number(data.result.grading.score)).toBeGreaterThan(14);

  // Nobody else sees it, and it is still there when the server starts again.
  server = createServer({ data: folder });
  // Still sends the token from the old server, so the sign-in has to outlast the restart as well
  // as the essay.
  const [record] = (await records()).data.data;
  expect(record).toMatchObject({
    id: Number(id),
    finish_status: 2,
    score: `${data.result.grading.score}/20`,
  });
  await signIn('13800000007');
  expect((await records()).data.data).toEqual([]);
  // Essays are looked up among the student's own, so another student's id is refused as if it
  // didn't exist.
  expect((await correctionOf(id)).code).toBe(1);
});

test('a page that lies upside down is read as well', async () => {
  const photo = fileURLToPath(new URL('../../tests/essay.jpg', import.meta.url));
  await sharp(photo).rotate(180).toFile(join(uploads, 'a4.jpg'));
  expect((await read('a4.jpg')).data).toContain('She have long black hair and big eyes.');
});

test('only photos of the storage are read, and one without a text has none', async () => {
  const people = fileURLToPath(new URL('../content/films/spilt-tea.jpg', import.meta.url));
  copyFileSync(people, join(uploads, 'a2.jpg'));
  writeFileSync(join(uploads, 'a3.jpg'), 'no picture');
  // The handler logs a photo that can't be opened; this keeps the expected error out of the test's
  // output.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // A photo without text is a success with an empty string, unlike a file that is no picture,
  // which is refused.
  expect(await read('a2.jpg')).toMatchObject({ code: 0, data: '' });
  expect(await read('a3.jpg')).toMatchObject({ code: 1, msg: '照片无法打开' });
  // The path climbs out of the upload folder to the top of the data folder, and is refused before
  // anything tries to read it as a photo.
  expect(await read('../../state.json')).toMatchObject({ code: 1, msg: '没有收到照片' });
});
