/*
 * Covers what students change about themselves: name, password, class, eye protection, and
 * consent. Each test signs in, goes to the profile or a dialog through `tap`, and then checks that
 * the change holds elsewhere, such as in the banner, at the next login or after a reload. Several
 * tests lose an answer on purpose, to see that the student can go on from there.
 */
import type { Page } from '@playwright/test';
import { agree, expect, fillLogin, signIn, tab, tapLogin, test } from './road.ts';

/**
 * Takes the last match, as several buttons may fit. A string also matches part of a name,
 * regardless of case.
 */
const tap = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();
const back = (page: Page) => tap(page, '返回');

test('a new name shows at once, and a new password is the only one that opens the app', async ({
  page,
  fault,
}) => {
  await signIn(page, '13800000006');
  await tab(page, '我的');
  await tap(page, '个人信息');
  await tap(page, /^姓名/);
  await page.getByRole('textbox', { name: '姓名' }).fill('沈北辰');
  // Who doesn't want to wait for the server can save it again.
  await fault({ path: '/stu/student/update', times: 1, drop: 'silence' });
  await tap(page, '保存');
  await expect(page.getByText('加载中')).toBeVisible();
  await page.goBack();
  await tap(page, '保存');
  await expect(page.getByRole('button', { name: '姓名 沈北辰' })).toBeVisible();
  await back(page);
  await expect(page.getByRole('banner')).toHaveText('沈北辰');

  await tap(page, '设置');
  await tap(page, '修改密码');
  // Fills both fields for the new password alike, so a refusal never comes from a mismatch between
  // them.
  const change = async (current: string, next: string) => {
    await page.getByPlaceholder('请输入原密码').fill(current);
    await page.getByPlaceholder('请输入新密码').fill(next);
    await page.getByPlaceholder('请再次输入新密码').fill(next);
    await tap(page, '确认修改');
  };
  // The current password is right here, so the refusal is about the new one, which has letters but
  // no digits. The next call turns this round: a good new password with a wrong current one.
  await change('abc123', 'abcdef');
  await expect(page.getByText('密码格式错误')).toBeVisible();
  await change('wrong1', 'xyz789');
  await expect(page.getByText('原密码错误')).toBeVisible();
  await change('abc123', 'xyz789');
  await tap(page, '知道了');
  // The change has led back to the login. The old password is tried first, as a successful login
  // would leave this form.
  await fillLogin(page, '13800000006', 'abc123');
  await tapLogin(page);
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await fillLogin(page, '13800000006', 'xyz789');
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('a class number leads into the class', async ({ page }) => {
  await signIn(page, '13800000005');
  await tab(page, '我的');
  await tap(page, /^个人信息/);
  await tap(page, /^班级/);
  const number = page.getByRole('textbox', { name: '班级ID' });
  // No class has the number 99; the search can be repeated in the same field.
  await number.fill('99');
  await tap(page, '搜索');
  await expect(page.getByText('未搜索到班级')).toBeVisible();
  await number.fill('80801');
  await tap(page, '搜索');
  await tap(page, '确认加入');
  await expect(page.getByText('如需更改班级，请联系班级老师')).toBeVisible();
  await back(page);
  await expect(page.getByRole('button', { name: '班级 八年级1班' })).toBeVisible();
});

test('who turns back while joining a class can join it all the same', async ({ page, fault }) => {
  await signIn(page, '13800000005');
  const number = page.getByRole('textbox', { name: '班级ID' });
  await number.fill('80801');
  await tap(page, '加入班级');
  await fault({ path: '/stu/student/bindclassno', drop: 'silence', times: 1 });
  const sent = page.waitForRequest('**/bindclassno');
  await tap(page, '确认加入');
  // Stepping back only after the request has left makes this a joining under way, not one that
  // never began.
  await sent;
  await page.goBack();
  await tap(page, '确认加入');
  await expect(page.getByText('加入成功')).toBeVisible();
  await expect(number).toBeHidden();
});

test('who has joined a class without hearing of it finds it in the profile', async ({ page }) => {
  await signIn(page, '13800000005');
  await tab(page, '我的');
  await tap(page, /^个人信息/);
  await tap(page, /^班级/);
  await page.getByRole('textbox', { name: '班级ID' }).fill('80801');
  await tap(page, '搜索');
  await page.route('**/bindclassno', async (route) => {
    // The server gets the request and carries out the joining, but the page sees only a failed
    // connection. The class shown afterwards has to be learned from the server.
    await route.fetch();
    await route.abort();
  });
  await tap(page, '确认加入');
  await expect(page.getByText('网络异常，请检查网络设置后重试')).toBeVisible();
  await back(page);
  await expect(page.getByRole('button', { name: '班级 八年级1班' })).toBeVisible();
});

test('eye protection tints the whole app, also after a restart', async ({ page }) => {
  const cover = page.locator('[class*=eyeCover]');
  await signIn(page);
  // Counts elements instead of asking for visibility: without eye protection there is no cover in
  // the page at all.
  await expect(cover).toHaveCount(0);
  await tab(page, '我的');
  await tap(page, '护眼模式');
  await page.getByRole('switch').click();
  await expect(page.getByRole('navigation')).toBeVisible();
  await expect(cover).toBeVisible();
  await page.reload();
  await expect(cover).toBeVisible();
});

test('students take along what the app knows of them, also from a page that may not use the clipboard', async ({
  page,
  context,
}) => {
  await signIn(page);
  await tab(page, '我的');
  await tap(page, '设置');
  await tap(page, '隐私保护');
  await tap(page, '个人信息浏览与导出');
  await tap(page, '复制个人信息');
  await expect(page.getByText('复制成功')).toBeVisible();
  // Reading is allowed only after the copy has succeeded, so the app had to copy without this
  // permission. It serves the test's own look at the clipboard.
  await context.grantPermissions(['clipboard-read']);
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('姓名: 林小满\n');
});

test('a withdrawn consent ends the app, and the next start asks again', async ({ page }) => {
  await signIn(page);
  await tab(page, '我的');
  await tap(page, '设置');
  await tap(page, '隐私保护');
  await tap(page, /^隐私政策/);
  await tap(page, '撤回');
  await tap(page, '确认');
  await expect(page.getByText('应用已退出')).toBeVisible();
  // The reload stands for the next start. Agreeing is enough to reach the navigation, so
  // withdrawing the consent didn't sign the student out.
  await page.reload();
  await agree(page);
  await expect(page.getByRole('navigation')).toBeVisible();
});
