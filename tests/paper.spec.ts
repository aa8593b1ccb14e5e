/*
 * Follows a student through exam papers: leaving and resuming, refused starts, slow answers and
 * pages that don't load. The tests reach a paper through `openSet` or `openSetOfAllTypes` and open
 * it with `start`, which taps the paper and then its mode. Faults are set just before the step
 * that they shall hit, and lifted where a later step needs the real server again.
 */
import { openSet, openSetOfAllTypes, papers, start } from './papers.ts';
import { button, expect, reply, signIn, tab, test } from './road.ts';

test('a paper that was left goes on where it was, or begins again', async ({ page }) => {
  await openSet(page);
  await start(page);
  const skip = page.getByRole('button', { name: '跳过' });
  const tip = page.getByRole('main').last();
  await expect(skip).toBeVisible();
  const first = await tip.innerText();
  // One tap may not move the paper on at once, so this taps until the text differs from the first.
  // That can skip more than one step, which is why `later` is read only after the loop.
  await expect(async () => {
    await skip.click();
    expect(await tip.innerText()).not.toBe(first);
  }).toPass();
  const later = await tip.innerText();

  // Back alone doesn't leave a paper; it asks first. The mark in the list shows that the paper
  // counts as begun, which the choice between going on and starting again depends on.
  const leave = async () => {
    await page.goBack();
    await page.getByRole('button', { name: '确认' }).click();
    await expect(papers(page).first()).toContainText('进行中');
  };
  await leave();
  await start(page);
  await page.getByRole('button', { name: '继续作答' }).click();
  // The text is read once below, without retries, so the paper must be on the screen before that.
  await expect(skip).toBeVisible();
  expect(await tip.innerText()).toBe(later);
  await leave();
  await start(page);
  await page.getByRole('button', { name: '重新作答' }).click();
  await expect(skip).toBeVisible();
  expect(await tip.innerText()).toBe(first);
});

test('the list of all sets marks the one that was worked on last', async ({ page }) => {
  await openSetOfAllTypes(page);
  await start(page);
  await expect(button(page, '跳过')).toBeVisible();
  await page.goBack();
  await button(page, '确认').click();
  await expect(papers(page).first()).toContainText('进行中');
  await page.goBack();
  await expect(button(page, /九年级中考听说模拟.*上次做过/)).toBeVisible();
});

test('back ends a loading and nothing else; what comes late opens nothing', async ({
  page,
  fault,
}) => {
  await openSet(page);
  // The delay keeps the loading on the screen long enough for back to meet it.
  await fault({ path: '/stu/paper/getexampackinfo', delay: 1000 });
  await start(page);
  await expect(page.getByText('加载中')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('加载中')).toHaveCount(0);
  await expect(page.getByRole('button', { name: '练习模式' })).toBeVisible();
  await page.goBack();
  // Outlasts the delayed answer. Without this wait, the checks below would pass before the late
  // answer could open anything.
  await page.waitForTimeout(2500);
  await expect(page.getByText('已做套卷')).toBeVisible();
  await expect(papers(page).getByText('进行中')).toHaveCount(0);
});

test('a refused start says why and stays; a withdrawn paper closes', async ({ page, fault }) => {
  await openSet(page);
  const mend = await fault({ path: '/stu/practice/startAnswer', reply: reply(9, '今日练习已满') });
  await start(page);
  await expect(page.getByText('今日练习已满')).toBeVisible();
  await expect(page.getByRole('button', { name: '练习模式' })).toBeVisible();
  await mend();

  await page.goBack();
  // The short limit matters: the message must go with the page that it belongs to, not linger
  // until it would fade anyway.
  await expect(page.getByText('今日练习已满')).toHaveCount(0, { timeout: 1000 });
  await fault({ path: '/stu/paper/getexaminfo', reply: reply(6011001, '试卷已撤回') });
  await papers(page).first().click();
  // A count of exactly 1 also fails when the message is shown twice.
  await expect(page.getByText('试卷已撤回')).toHaveCount(1);
  await expect(page.getByText('已做套卷')).toBeVisible();
  await expect(page.getByText('试卷已撤回')).toHaveCount(0);
});

test('a paper whose pages cannot be loaded says so and stays shut; the next try opens it', async ({
  page,
}) => {
  await openSet(page);
  await papers(page).first().click();
  const begin = button(page, '练习模式');
  // Only the style sheet of the paper's pages is hit, so the rest of the app keeps working. The
  // pattern relies on the built file keeping `StepPage` in its name.
  const missing = /StepPage.*css$/;
  await page.route(missing, (route) => route.abort());
  await begin.click();
  await expect(page.getByText('网络异常，请检查网络后重试')).toBeVisible();
  // The network is back, but the server has a newer version of the app.
  await page.route(missing, (route) => route.fulfill({ status: 404 }));
  await begin.click();
  await expect(page.getByText('页面打不开，请重新打开应用')).toBeVisible();
  // Lifts both routes at once, the 404 and the abort beneath it. The last tap then has to load the
  // file anew, so an earlier failure must not be remembered.
  await page.unroute(missing);
  await begin.click();
  await expect(button(page, '跳过')).toBeVisible();
});

test('the list always belongs to the grade that is shown', async ({ page, fault }) => {
  await signIn(page);
  await tab(page, '备考');
  await page.getByRole('button', { name: '查看全部' }).click();
  // `shown` is the grade that the button names at the moment, so each call must start from the
  // grade that the call before chose.
  const choose = async (shown: string, grade: string) => {
    await page.getByRole('button', { name: shown, exact: true }).click();
    await page.getByRole('dialog').getByRole('button', { name: grade }).click();
  };
  // Only the first request is slowed. The answer for 七年级 therefore comes after the one for 八年级,
  // and must not replace it.
  await fault({ path: '/stu/examcollection/getcollectionlist', times: 1, delay: 1500 });
  await choose('全部年级', '七年级');
  await choose('七年级', '八年级');
  await page.waitForTimeout(2000);
  const sets = page.getByRole('button', { name: /共\d+套/ });
  // This also proves that the list isn't empty; an empty one would pass the count of 0 below.
  await expect(sets.first()).toContainText('八年级');
  await expect(sets.filter({ hasNotText: '八年级' })).toHaveCount(0);
});
