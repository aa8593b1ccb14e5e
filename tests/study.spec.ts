/*
 * Walks a student through learning pages in the browser: homework that arrives late, a reading
 * left and resumed, a vocabulary page behind a consent question, and a long history. Where a case
 * needs particular data, `fault` or `page.route` replaces the answer for one path, and it has to
 * be in place before the step that makes the app ask. Arrays such as `opened` and `asked` live in
 * the test's process, where handlers fill them for comparison with what the page shows.
 */
import { button, expect, reply, setFront, signIn, tab, test } from './road.ts';

test('who comes back to the app, or to the tab, finds the homework that was given meanwhile', async ({
  page,
  fault,
}) => {
  const give = (name: string) => {
    const given = { name, home_id: 99, left_time: 3600 };
    return fault({ path: '/stu/mentor/getmentorlist', times: 1, reply: reply(0, '', [given]) });
  };
  await signIn(page);
  await tab(page, '布置');
  await expect(button(page, /Unit 1 短文跟读/)).toBeVisible();
  // The homework is given while the page is in the background, so the request made on returning to
  // the front is the one that has to find it.
  await setFront(page, false);
  await give('今天的作业');
  await setFront(page, true);
  await expect(button(page, /今天的作业/)).toBeVisible();

  await tab(page, '学习');
  await give('刚布置的作业');
  await button(page, /份练习待完成/).click();
  await expect(button(page, /刚布置的作业/)).toBeVisible();
});

test('a quality textbook is chosen and begun, and opens again where it was left', async ({
  page,
}) => {
  await signIn(page);
  await button(page, '诗歌精选').click();
  await expect(page.getByText('太阳下山以后')).toBeVisible();
  await button(page, '切换书本').click();
  await button(page, '八年级').click();
  await button(page, '小东西').click();
  await button(page, 'One Peach').click();
  // The button that ends a recording proves that the practice has begun; it may take up to 30
  // seconds to come.
  await expect(button(page, '结束录音')).toBeVisible({ timeout: 30_000 });
  await page.goBack();
  await button(page, '确认').click();
  // The way leads out of the book and in again, so the mark of a begun practice has to outlast the
  // page it was begun on.
  await button(page, '返回，诗歌精选').click();
  await button(page, '诗歌精选').click();
  await expect(button(page, /^One Peach.*进行中/)).toBeVisible();
});

test('a student without a textbook has books to read, and practices that need none', async ({
  page,
}) => {
  await signIn(page, '13800000006');
  // An array makes `toHaveText` check number and order too: exactly these four labels. `\d` stands
  // for one digit, so a shelf of ten books would drop out of the match.
  await expect(page.getByText(/^（共\d本）$/)).toHaveText([
    '（共4本）',
    '（共7本）',
    '（共2本）',
    '（共4本）',
  ]);
  await button(page, '前往学习').nth(1).click();
  await expect(page.getByRole('heading', { name: '经典阅读' })).toBeVisible();
  await button(page, '返回，经典阅读').click();
  await tab(page, '练习');
  await button(page, '趣味配音').click();
  await expect(button(page, '历史配音')).toBeVisible();
});

test('the vocabulary page opens only for a student who wants recommendations', async ({
  page,
  fault,
}) => {
  const opened: string[] = [];
  // The init script runs inside the page and can't reach `opened`; this exposed function carries
  // each product back to the test. Both must be set before `signIn` loads the app.
  await page.exposeFunction('told', (product: string) => opened.push(product));
  await page.addInitScript(() => {
    window.nativeHost = {
      channels: ['web_vocabulary'],
      invoke: (_channel, _method, page) => window.told((page as { product: string }).product),
    };
  });
  const vocabulary = {
    key: 'vocabulary',
    text: '背单词',
    jump_data: { router: '/other/vocabulary' },
  };
  const exams = { key: 'exam', text: '模考', jump_data: { router: '/paper/main' } };
  await fault({ path: '/stu/index/indexsync', reply: reply(0, '', [vocabulary, exams]) });
  await signIn(page);
  // The first round refuses, the second agrees. The check at the top of the second round shows
  // that the refusal opened nothing.
  for (const answer of ['关闭', '同意开启']) {
    expect(opened).toEqual([]);
    await button(page, '背单词').click();
    await button(page, answer).click();
  }
  await expect.poll(() => opened).toEqual(['brenmark']);
  // Consent is asked for once: this tap opens the page without an answer in between.
  await button(page, '背单词').click();
  await expect.poll(() => opened).toHaveLength(2);
  await button(page, '模考').click();
  await expect(page.getByRole('navigation').locator('[aria-current]')).toHaveText('备考');
});

test('in a browser the words of a textbook are practised on a page of the server', async ({
  page,
}) => {
  await signIn(page);
  await button(page, '词汇专练').click();
  await button(page, '同意开启').click();
  const trainer = page.frameLocator('iframe');
  await trainer.getByRole('button', { name: '八年级上册' }).click();
  const meanings = trainer.getByRole('main').getByRole('button', { name: /\w+\. / });
  await expect(meanings).toHaveCount(4);
  await meanings.first().click();
  // The first meaning may be right or wrong, but one choice is marked right either way. That is
  // why the status below may read 0 or 1 of 18.
  await expect(trainer.locator('[data-right=true]')).toHaveCount(1);
  await trainer.getByRole('button', { name: '下一个' }).click();
  await expect(trainer.getByRole('status')).toHaveText(/^已掌握 [01] \/ 18$/);
  await expect(trainer.locator('[data-right]')).toHaveCount(0);
});

test('a history of two hundred practices comes page by page, each once', async ({ page }) => {
  const asked: number[] = [];
  // Newest first: each record ends 5000 seconds before the one in front of it.
  const records = Array.from({ length: 200 }, (_, at) => ({
    name: `练习${at + 1}`,
    finish_time: 1_800_000_000 - at * 5000,
    score: 80,
    practice_finish_id: at + 1,
  }));
  await page.route('**/stu/practice/historyList?*', (route) => {
    const number = Number(new URL(route.request().url()).searchParams.get('page'));
    asked.push(number);
    // Page 1 gives records 0 to 14; page 14 asks for 195 to 209 and gets the last five, as `slice`
    // stops at the end.
    const shown = records.slice((number - 1) * 15, number * 15);
    return route.fulfill({ contentType: 'application/json', ...reply(0, '到底了', shown) });
  });
  await signIn(page);
  await button(page, '诗歌精选').click();
  await button(page, '历史记录').click();
  await expect(page.getByText('练习15', { exact: true })).toBeVisible();
  expect(asked).toEqual([1]);
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(200, 500);
  // Each scroll may load just one more page, so scrolling is repeated until the closing text
  // shows. The short timeout keeps the rounds quick.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('到底了')).toBeVisible({ timeout: 100 });
  }).toPass();
  // 200 records at 15 a page make 13 full pages and one of five: 14 requests, in order, none
  // repeated.
  expect(asked).toEqual(Array.from({ length: 14 }, (_, at) => at + 1));
  const names = await page.locator('b', { hasText: '练习' }).allInnerTexts();
  expect(names).toEqual(records.map(({ name }) => name));
});
