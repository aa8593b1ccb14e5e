/*
 * Checks that taps, clicks and back steps take effect once, and on the page they were meant for.
 * The tests create timing that a normal click hides: a stopped clock between touches, two clicks
 * in one browser task, and back steps with no history behind them. Each then looks at what the
 * page or the network shows.
 */
import type { Locator } from '@playwright/test';
import { papers } from './papers.ts';
import { agree, expect, fillLogin, reply, signIn, tab, tapLogin, test } from './road.ts';

/**
 * Gives a fixed point rather than a locator, so later taps hit whatever lies there by then.
 * `boundingBox` gives null for an element that isn't visible.
 */
const middle = async (target: Locator) => {
  const box = await target.boundingBox();
  if (!box) throw new Error('nothing to tap');
  return [box.x + box.width / 2, box.y + box.height / 2] as const;
};

test('the second tap of a slow double tap opens nothing on the page that has come up', async ({
  page,
}) => {
  await signIn(page);
  await tab(page, '备考');
  const spot = await middle(page.getByRole('button', { name: '七年级听说起步' }).first());
  // With the clock stopped, the page's time moves only through `runFor`, however slow the machine
  // is.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await page.touchscreen.tap(...spot);
  await expect(papers(page).first()).toBeVisible();
  // The second tap comes 400 ms after the new page and must be ignored. After another 600 ms the
  // same spot counts again, and the third tap opens a paper.
  await page.clock.runFor(400);
  await page.touchscreen.tap(...spot);
  await page.clock.runFor(600);
  await expect(page.getByText('已做套卷')).toBeVisible();
  await page.touchscreen.tap(...spot);
  await expect(page.getByRole('button', { name: '练习模式' })).toBeVisible();
});

test('two clicks at once send one request', async ({ page }) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/uc/session/login')) sent.push(request.url());
  });
  await page.goto('/');
  await agree(page);
  await fillLogin(page);
  // Both clicks happen within one call in the page, so no answer can arrive between them. Two
  // Playwright clicks would leave a gap.
  await page.getByRole('button', { name: '登录', exact: true }).evaluate((button) => {
    (button as HTMLElement).click();
    (button as HTMLElement).click();
  });
  await expect(page.getByRole('navigation')).toBeVisible();
  expect(sent).toHaveLength(1);
});

test('a student without any tab can ask for them again, or sign out', async ({ page, fault }) => {
  // Without `times` the empty list stays, so asking again leads back to the same button.
  await fault({
    path: '/stu/appConfig/module',
    reply: reply(0, '', { module: { tab_module: [] } }),
  });
  await page.goto('/');
  await agree(page);
  await fillLogin(page);
  await tapLogin(page);
  const again = page.getByRole('button', { name: '点击重试' });
  await again.click();
  await expect(again).toBeVisible();
  await page.getByRole('button', { name: '退出登录' }).click();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
});

test('the back key closes a page also after steps back that led nowhere', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await agree(page);
  await expect(page.getByPlaceholder('请输入密码')).toBeVisible();
  // Nothing lies before the app in a tab that it has opened in.
  const opening = context.waitForEvent('page');
  await page.evaluate(() => void window.open('/', '', 'noopener'));
  const own = await opening;
  const forgotten = own.getByRole('button', { name: '忘记密码?' });
  await expect(forgotten).toBeVisible({ timeout: 30_000 });
  // These steps find no earlier entry. They mustn't spoil the back step that later closes the
  // password page.
  for (let step = 0; step < 3; step += 1) await own.goBack();
  await forgotten.click();
  await expect(own.getByPlaceholder('请设置新密码')).toBeVisible();
  await own.goBack();
  await expect(own.getByPlaceholder('请设置新密码')).toBeHidden();
});
