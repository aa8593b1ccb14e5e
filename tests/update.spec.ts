/*
 * Tests how an update is offered, downloaded and checked, and when it may interrupt. The server of
 * these tests demands a forced update; `fault` turns that into an optional one or spoils the
 * package. The first test goes from broken downloads to a good one and then to a newer package.
 * The second holds back the answer to the version check and releases it in the middle of a
 * session.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { md5 } from '../server/md5.ts';
import { openSet, start } from './papers.ts';
import { button, expect, reply, signIn, tab, test } from './road.ts';

test.use({ server: { update: 'forced' } });

const check = '/common/version/getversion';
const apk = '/releases/student.apk';
const offer = (page: Page) => page.getByRole('dialog', { name: '发现新版本' });

/** Taps the button, and gives what the browser saves. */
async function upgrade(page: Page): Promise<string> {
  // Listening starts before the tap, or a quick download could be missed.
  const saved = page.waitForEvent('download');
  await button(page, /立即升级|下载中/).click();
  return readFile(await (await saved).path(), 'utf8');
}

test('nobody gets around a forced update, and only the package that the server named is installed', async ({
  page,
  origin,
  fault,
}) => {
  const dialog = offer(page);
  // Holding the check back for 20 seconds lets `signIn` finish before the dialog can cover the
  // page.
  let mend = await fault({ path: check, delay: 20_000 });
  await signIn(page);
  await mend();

  // It opens above the start, and stays above the page that comes next.
  await fault({ path: '/stu/appConfig/module', delay: 6000 });
  await page.reload();
  await expect(dialog).toBeVisible();
  await expect(page.getByRole('navigation')).toBeAttached();
  // A step back and a click beside the dialog would close an ordinary one; neither may close this
  // one, and it offers no close button.
  await page.goBack();
  await page.mouse.click(195, 20);
  await expect(dialog).toBeVisible();
  await expect(button(page, '关闭')).toHaveCount(0);

  // Three tries follow: a broken connection, a package with other content, and the published one.
  // Each fault is lifted before the next try, so that the error shown belongs to its own cause.
  mend = await fault({ path: apk, drop: 'close' });
  await button(page, '立即升级').click();
  await expect(page.getByText('网络异常，请检查网络设置后重试')).toBeVisible();
  await mend();
  mend = await fault({ path: apk, reply: { body: 'another package' } });
  await button(page, '立即升级').click();
  await expect(page.getByText('安装包校验失败，请重新下载')).toBeVisible();
  await mend();
  const published = await (await fetch(origin + apk)).text();
  expect(await upgrade(page)).toBe(published);

  // An optional update finds the package of an earlier one on the device.
  const newer = { version: '9.0.0', desc: '', package_url: apk, package_md5: md5('newer') };
  await fault({ path: check, reply: reply(0, '', { ...newer, is_update: 1, is_force: 0 }) });
  // The new content is served once. A second download would bring the published package instead,
  // so getting 'newer' twice shows that the kept file was used.
  await fault({ path: apk, times: 1, reply: { body: 'newer' } });
  await page.reload();
  await expect(dialog).toContainText('V9.0.0');
  expect(await upgrade(page)).toBe('newer');
  // What is there already isn't fetched again.
  expect(await upgrade(page)).toBe('newer');
  await page.goBack();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('an offer that comes during a question waits until the session is over; a forced one pauses it', async ({
  page,
  fault,
}) => {
  // Nothing is downloaded in this test, so the checksum is not put to use.
  const optional = { version: '9.0.0', desc: '', package_url: apk, package_md5: 'any' };
  const mend = await fault({
    path: check,
    reply: reply(0, '', { ...optional, is_update: 1, is_force: 0 }),
  });
  // Holds the `resolve` of the check that is waiting. Until a request is held, calling it does
  // nothing, so each `release` comes after the request has been seen.
  let answer = () => {};
  await page.route(`**${check}?*`, async (route) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.continue();
  });
  const release = async () => {
    // The wait for the response is set up before the request is let go, so that the answer can't
    // slip by.
    const answered = page.waitForResponse(`**${check}?*`);
    answer();
    await answered;
  };
  const leaving = page.getByText('确定退出本次作答吗');

  const asked = page.waitForRequest(`**${check}?*`);
  await openSet(page);
  await asked;
  await start(page);
  await expect(button(page, '跳过')).toBeVisible();
  await release();
  // A check for something hidden passes at once, so half a second is left for a wrongly opened
  // dialog to appear.
  await page.waitForTimeout(500);
  await expect(offer(page)).toBeHidden();
  await page.goBack();
  await button(page, '确认').click();
  await expect(offer(page)).toBeVisible();

  // With the fault lifted, the check brings the forced update again.
  await mend();
  const askedAgain = page.waitForRequest(`**${check}?*`);
  await page.reload();
  await askedAgain;
  await expect(page.getByRole('navigation')).toBeVisible();
  await tab(page, '备考');
  await page.getByRole('button', { name: '七年级听说起步' }).first().click();
  await start(page);
  await button(page, '继续作答').click();
  await expect(button(page, '跳过')).toBeVisible();
  await release();
  await expect(offer(page)).toBeVisible();
  // The question about leaving shows that the session was paused beneath the offer, not just
  // covered by it.
  await expect(leaving).toBeAttached();
});
