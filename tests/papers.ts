/** The way to the exam papers, and papers that differ from the server's own. */
import type { Locator, Page } from '@playwright/test';
import { papers as known, type Paper, type Question } from '../server/content/papers/index.ts';
import { packOf } from '../server/packs.ts';
import { expect, signIn, tab } from './road.ts';

/** From a fresh browser to the papers of an exam set. */
export async function openSet(page: Page, name = '七年级听说起步') {
  await signIn(page);
  await tab(page, '备考');
  await page.getByRole('button', { name }).first().click();
  await expect(page.getByText('已做套卷')).toBeVisible();
}

/** From a fresh browser to the set that has the paper with a question of every type. */
export async function openSetOfAllTypes(page: Page) {
  await signIn(page);
  await toSetOfAllTypes(page);
}

/** The same for a student who is signed in. */
export async function toSetOfAllTypes(page: Page) {
  await tab(page, '备考');
  await page.getByRole('button', { name: '查看全部', exact: true }).click();
  await page.getByRole('button', { name: '九年级中考听说模拟' }).click();
}

/** The papers of the set that is open. */
export const papers = (page: Page) => page.getByRole('listitem').getByRole('button');

export async function start(page: Page, mode: '练习模式' | '考试模式' = '练习模式', at = 0) {
  await papers(page).nth(at).click();
  await page.getByRole('button', { name: mode }).click();
}

/** Taps an option until the tap counts: in its first half second, a question takes none. */
export const choose = (option: Locator) =>
  expect(async () => {
    await option.click({ timeout: 1000 });
    await expect(option).toHaveAttribute('aria-pressed', 'true', { timeout: 100 });
  }).toPass();

export type QuestionFile = Record<string, unknown>;

/** Question files without sounds, with `speak` seconds for answers and one for everything else. */
export const quick =
  (speak = 1, soundOf = (_name: string) => '') =>
  (file: QuestionFile): QuestionFile =>
    JSON.parse(JSON.stringify(file), (key, value) => {
      const seconds = key.endsWith('answer_time') ? speak : 1;
      if (key.endsWith('_time')) return Array.isArray(value) ? value.map(() => seconds) : seconds;
      return typeof value === 'string' && value.endsWith('.mp3') ? soundOf(value) : value;
    });

interface Changes {
  /** Changes the question files, and the entries of their sub-questions. */
  edit?: (file: QuestionFile) => QuestionFile;
  /** Types that questions have instead of their own. */
  types?: Record<string, string>;
  /** Which questions the paper has; all unless given. */
  only?: (question: Question) => boolean;
  /** Changes what the server says of the pack. */
  exam?: Record<string, unknown>;
}

let packs = 0;

/**
 * Gives the app a paper with other questions than the server's own. The server still judges the
 * answers: what the paper lacks counts as not answered.
 */
export async function changePaper(page: Page, id: number, changes: Changes): Promise<void> {
  const { edit = (file) => file, types = {}, only = () => true, exam } = changes;
  const paper = known.find((each) => each.id === id) as Paper;
  const questions = paper.questions.filter(only);
  const edited = questions.map((question) => ({
    ...question,
    file: edit(question.file),
    answers: question.answers.map((answer) => ({
      ...answer,
      file: answer.file && edit(answer.file),
    })),
  }));
  packs += 1;
  const { body, md5, key } = packOf({ ...paper, id: -packs, questions: edited });
  // The computer room has a request of its own, and names the files.
  await page.route(/getexampackinfo$|schoolExam.getExamInfo$/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.order_detail = questions.map(({ biz, id }) => ({
      biz: types[biz] ?? biz,
      id,
      file: `${id}.json`,
    }));
    const address = new URL('/resource/packs/changed', page.url()).href;
    Object.assign(json.data.exam, { pack_url: address, pack_url_md5: md5, key }, exam);
    await route.fulfill({ response, json });
  });
  await page.route('**/packs/changed', (route) => route.fulfill({ body: Buffer.from(body) }));
}
