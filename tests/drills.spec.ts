/*
 * Plays a student who works through a numbered list of word drills, and checks what the list shows
 * afterwards. openDrills leads from the tabs to the list, while drills and done look its entries
 * up afresh at each check. The list first loads ten of its fourteen entries, and scrolling to the
 * last one brings the rest; the first two tests build on that border. The third changes the
 * student on the same device.
 */
import type { Page } from '@playwright/test';
import { button, expect, fillLogin, reply, signIn, signOut, tab, tapLogin, test } from './road.ts';

/** From a signed-in student to the drills of one kind. */
async function openDrills(page: Page) {
  await tab(page, '备考');
  await page.getByRole('button', { name: /听说专项/ }).click();
  await page.getByRole('button', { name: '单词朗读' }).click();
  await expect(drills(page).first()).toBeVisible();
}

const drills = (page: Page) => page.getByRole('main').last().getByRole('button', { name: /^\d\d/ });
const done = (page: Page) => drills(page).filter({ hasText: '已做' });

/** Gives a second for whatever the student prepares and says. */
const hurry = (page: Page) =>
  page.route('**/getOralDetails', async (route) => {
    const response = await route.fetch();
    // The reviver gets the items of an array first, under keys such as '0', and leaves them alone;
    // the array itself follows under its own name. A key ending in _time with [8, 5] thus becomes
    // [1, 1], its length kept.
    const json = JSON.parse(await response.text(), (key, value) => {
      if (!key.endsWith('_time')) return value;
      return Array.isArray(value) ? value.map(() => 1) : 1;
    });
    await route.fulfill({ response, json });
  });

test('three drills in a row are marked as done, also on a list that is opened later', async ({
  page,
  say,
}) => {
  test.setTimeout(180_000);
  await hurry(page);
  await signIn(page);
  await say({ file: 'server/content/papers/sounds/library-d521f7.mp3' });
  await openDrills(page);
  // Counting starts at zero, so this is drill 09, and the loop goes on to 10 and 11.
  await drills(page).nth(8).click();
  for (const topic of ['家人', '时间', '运动']) {
    await expect(page.getByRole('heading', { name: topic })).toBeVisible();
    await button(page, '练习模式').click();
    await expect(page.getByText('用时')).toBeVisible({ timeout: 60_000 });
    if (topic !== '运动') await button(page, '下一题').click();
  }
  await button(page, '查看解析').click();
  await expect(page.getByText('tennis').first()).toBeVisible();
  await page.goBack();
  await page.goBack();

  // The third one stands on a page that wasn't loaded when it was done.
  await expect(done(page)).toHaveText([/09.*家人/, /10.*时间/, /11.*运动/]);
  await expect(page.getByText('已做专项：3/14')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: '单词朗读 完成 3/14' }).click();
  await drills(page).last().scrollIntoViewIfNeeded();
  await expect(done(page)).toHaveCount(3);
});

test('a page of drills that was refused is asked for again; none is missing, none stands twice', async ({
  page,
  fault,
}) => {
  await signIn(page);
  await openDrills(page);
  // Set up only after the first ten have come, so that the refusal meets the request for the rest.
  const mend = await fault({ path: '/stu//stuspecial/queslist', reply: reply(5, '请稍后再试') });
  await drills(page).last().scrollIntoViewIfNeeded();
  await expect(page.getByText('请稍后再试')).toBeVisible();
  await expect(drills(page)).toHaveCount(10);
  await mend();
  await button(page, '加载失败，请重试').click();
  await expect(drills(page)).toHaveCount(14);
  // Gives '01' to '14'. toHaveText with an array wants as many entries in the same order, so a gap
  // or a repeated one fails.
  const numbers = Array.from({ length: 14 }, (_, at) => String(at + 1).padStart(2, '0'));
  await expect(drills(page)).toHaveText(numbers.map((number) => new RegExp(number)));
});

test('a drill that was left is marked, and only for the student who began it', async ({ page }) => {
  await signIn(page);
  await openDrills(page);
  await drills(page).first().click();
  await button(page, '练习模式').click();
  await expect(button(page, '跳过')).toBeVisible();
  await page.goBack();
  await button(page, '确认').click();
  await expect(drills(page).first()).toContainText('进行中');
  await page.goBack();
  await page.goBack();
  await signOut(page);
  await button(page, '清除').last().click();
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await openDrills(page);
  await expect(drills(page).first()).not.toContainText('进行中');
});
