/*
 * Signs students in and out and checks what the app shows, sends and leaves behind on the device.
 * Server trouble is staged through faults on single paths, or by holding a request back in the
 * browser until the test lets it go. Several tests let a second student follow the first on the
 * same page, where nothing of the first may turn up. For what is kept out of sight, a dump of the
 * browser's storage is searched.
 */
import type { Page, Route } from '@playwright/test';
import {
  agree,
  button,
  expect,
  fillLogin,
  reply,
  signIn,
  signOut,
  tab,
  tapLogin,
  test,
} from './road.ts';

/** What the browser keeps: a text for each entry, which begins with its name. */
const storage = (page: Page) =>
  page.evaluate(async () => {
    // Local storage and the page's markup come first, as one entry each. Every record of IndexedDB
    // follows as its key, a space and its value in JSON, so the part before the first space is the
    // key as long as that has no space itself.
    const entries = [JSON.stringify(localStorage), document.body.innerHTML];
    for (const { name = '' } of await indexedDB.databases()) {
      // Opened without a version, so that the database stays at the one the app gave it.
      const database = await new Promise<IDBDatabase>((resolve) => {
        const opening = indexedDB.open(name);
        opening.onsuccess = () => resolve(opening.result);
      });
      for (const store of database.objectStoreNames) {
        await new Promise((resolve) => {
          const reading = database.transaction(store).objectStore(store).openCursor();
          // Runs once for each record, since continue() fires it again, and a last time without a
          // cursor, which ends the wait for this store.
          reading.onsuccess = () => {
            const cursor = reading.result;
            if (!cursor) return resolve(undefined);
            entries.push(`${cursor.key} ${JSON.stringify(cursor.value)}`);
            cursor.continue();
          };
        });
      }
      // A connection left open would block the app if it wanted to delete or upgrade the database,
      // and the dump is taken repeatedly while the app is running.
      database.close();
    }
    return entries;
  });

test('a wrong password shows the server text and keeps what was typed', async ({ page }) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page, '13800000001', 'wrong1');
  await tapLogin(page);
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  // The field groups the digits by 3, 4 and 4: 13800000001 reads 138 0000 0001.
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
});

test('the key of the phone’s keyboard leads from field to field, and from the last one into the app', async ({
  page,
}) => {
  await page.goto('/');
  await agree(page);
  // Ticked before anything is typed, because the last Enter has to sign in without another tap.
  await page.getByRole('checkbox').check();
  await page.getByPlaceholder('请输入手机号').click();
  // Only the first field is clicked. The password goes wherever the first Enter has put the focus,
  // so it lands in its field only if the focus moved on.
  for (const text of ['13800000001', 'abc123']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('a message is shown once, however often the student taps, and the latest one follows', async ({
  page,
}) => {
  await page.goto('/');
  await agree(page);
  const message = page.getByRole('status');
  // None of the fields is filled yet, so each tap gives the same message.
  for (let tap = 0; tap < 5; tap += 1) await tapLogin(page);
  await expect(message).toHaveText('请输入手机号');
  await page.getByPlaceholder('请输入手机号').fill('138');
  // An unfinished number is refused too. The next tap comes at once with a full number, and its
  // message is the one that has to be seen.
  await tapLogin(page);
  await page.getByPlaceholder('请输入手机号').fill('13800000001');
  await tapLogin(page);
  await expect(message).toHaveText('请输入密码');
  // Nothing may be queued behind the last message.
  await expect(message).toHaveCount(0);
});

test('a sign-in that opens no session says so and leaves the page free', async ({
  page,
  fault,
}) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page);
  // One refusal with a text of the server's, then two replies that claim success but bring no
  // account: the list is absent in one and empty in the other.
  for (const [answer, text] of [
    [reply(2010204, '您的账号已在其他设备登录'), '您的账号已在其他设备登录'],
    [reply(0, '', { uid: '1001' }), '返回数据异常'],
    [reply(0, '', { uid: '1001', accounts: [] }), '返回数据异常'],
  ] as const) {
    const mend = await fault({ path: '/uc/session/login', reply: answer });
    await tapLogin(page);
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.getByText('登录中')).toHaveCount(0);
    // The next round may expect the very same text, so the old message has to be gone first, or it
    // would pass for the new one.
    await expect(page.getByText(text)).toHaveCount(0);
    await mend();
  }
  // Nothing is filled in again: the page must have kept the number and the password through all
  // three failures.
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('a remembered password signs in again and stands nowhere in the clear', async ({ page }) => {
  await signIn(page);
  await signOut(page);
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
  // The field shows a mask instead of the password.
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('******');
  const stored = (await storage(page)).join('\n');
  // "abc123" and its MD5.
  expect(stored).not.toContain('abc123');
  expect(stored).not.toContain('e99a18c428cb38d5f260853678922e03');

  // Another student types their own number, and has a password of their own.
  await page.getByPlaceholder('请输入手机号').fill('13800000005');
  // The mask belongs to the remembered number and goes as soon as the number is another.
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('');
  // The other number was typed but never signed in with, so the first student's pair comes back.
  await page.reload();
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('******');
  await page.getByRole('checkbox').check();
  // The mask is left untouched, so the app has to sign in with what it remembers.
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('once it was reset, the old password is offered no more', async ({ page, fault }) => {
  await signIn(page);
  await signOut(page);
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('******');
  await button(page, '忘记密码?').click();
  await page.getByPlaceholder('请输入验证码').fill('123456');
  // As an address book has it.
  await page.getByPlaceholder('请输入手机号').last().fill('+86 138-0000-0001');
  await page.getByPlaceholder('请设置新密码').fill('xyz789');
  // The success is staged; what counts is what the app does after it.
  await fault({ path: '/uc/account/resetpwd', reply: reply(0, '') });
  const reset = page.waitForRequest('**/uc/account/resetpwd');
  await button(page, '完成').click();
  // The name in front and the & behind pin the whole value down: neither the country code nor the
  // dashes may be sent.
  expect((await reset).postData()).toContain('phone=13800000001&');
  await button(page, '去登录').click();
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('');
  await page.reload();
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
  // Empty after a reload as well, so the password is gone from what is kept, and not just from the
  // field.
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('');
});

test('several accounts behind one password: the student chooses', async ({ page }) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page, '13800000002');
  await tapLogin(page);
  await page.getByRole('button', { name: '八年级1班' }).click();
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('周予安');
});

test('a list of schools that did not come is no area without schools, and can be asked for again', async ({
  page,
  fault,
}) => {
  await page.goto('/');
  await agree(page);
  await button(page, '实名登录').click();
  await button(page, '请选择所在地区').click();
  await button(page, '确定').click();
  // Fails once only, so the reload below gets the real list.
  await fault({ path: '/uc/school', times: 1, reply: { status: 500, body: '' } });
  await button(page, '请选择学校').click();
  await expect(page.getByText('服务器异常')).toBeVisible();
  // An empty list and a failed one must not look the same to the student.
  await expect(page.getByText('暂无学校')).toHaveCount(0);
  await button(page, '重新加载').click();
  await button(page, '青禾实验中学').click();
  await expect(button(page, '青禾实验中学')).toBeVisible();
});

test('signed in elsewhere gives exactly one dialog and ends the session', async ({
  page,
  fault,
}) => {
  await signIn(page);
  const elsewhere = reply(2010204, '您的账号已在其他设备登录');
  // Both requests are answered with the same refusal after the reload, and one dialog has to do
  // for both.
  for (const path of ['/stu/appConfig/module', '/stu/student/getuserinfo']) {
    await fault({ path, reply: elsewhere });
  }
  await page.reload();
  await expect(page.getByText('您的账号已在其他设备登录')).toHaveCount(1);
  // Going back must not close the dialog, since its button is tapped next.
  await page.goBack();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('快速登录')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who is signed out by the server reads why on the sign-in page', async ({ page, fault }) => {
  await signIn(page);
  await fault({ path: '/stu/mentor/getmentorlist', reply: reply(2010202, '该账号已注销') });
  await tab(page, '布置');
  // Shown once, and this time without a dialog to confirm: the sign-in page is there at once.
  await expect(page.getByText('该账号已注销')).toHaveCount(1);
  await expect(button(page, '登录')).toBeVisible();
});

test('who is signed out in the middle of a practice keeps the screen awake no longer', async ({
  page,
  fault,
}) => {
  await page.addInitScript(() => {
    // Keeps the balance of locks on the html element: one up for each request, one down for each
    // release. The attribute is missing until the first request, so the 0 at the end proves both
    // that a lock was taken and that it was given back.
    const count = (by: number) => {
      const { dataset } = document.documentElement;
      dataset.locks = String(Number(dataset.locks ?? 0) + by);
    };
    const request = async () => {
      count(1);
      return { release: async () => count(-1) };
    };
    Object.defineProperty(navigator, 'wakeLock', { value: { request } });
  });
  await signIn(page);
  const path = '/stu/practice/getdubbcorrelation';
  // The first student's practice is refused while it loads, with the code that ends the session.
  await fault({ path, reply: reply(2010202, '该账号已注销') });
  await button(page, /大大的影子/).click();
  await expect(button(page, '登录')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('data-locks', '0');
});

test('a late reply brings nothing of the last student to the next one', async ({ page, fault }) => {
  await signIn(page);
  // Only the first request for the profile is late; the next student's is answered normally.
  await fault({ path: '/stu/student/getuserinfo', times: 1, delay: 1500 });
  await tab(page, '我的');
  await signOut(page);
  await page.getByRole('button', { name: '清除' }).last().click();
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('许知行');
  // As long as the delay, and begun after it, so the late reply has surely come by the time the
  // old name is looked for.
  await page.waitForTimeout(1500);
  await expect(page.getByText('林小满')).toHaveCount(0);
});

test('a sign-out that is answered late leaves the next student signed in', async ({ page }) => {
  // The handler is the promise's own resolve, so the request is caught and left hanging, and the
  // test gets its route to answer later. Only the first sign-out is caught; the second one goes
  // through.
  const held = new Promise<Route>((resolve) => {
    void page.route('**/uc/session/logout', resolve, { times: 1 });
  });
  await signIn(page);
  await tab(page, '我的');
  await button(page, '设置').click();
  await button(page, '退出登录').click();
  await button(page, '确认').click();
  const late = await held;
  // Leaves the sign-out that is still waiting, so that it can be done again from the start.
  await page.goBack();
  await signOut(page);
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
  // Now the first sign-out succeeds, while another student is signed in. It must not end that
  // session.
  await late.fulfill(reply(0, ''));
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('许知行');
});

test('a login that the device has lost leaves no profile to the next student', async ({
  page,
  fault,
}) => {
  // A page that came over an unsafe connection keeps no secrets.
  await page.addInitScript(() => Object.defineProperty(crypto, 'subtle', { value: undefined }));
  await signIn(page);
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('林小满');
  // The sign-in page is expected after the reload, as the login could not be kept without the
  // browser's cryptography.
  await page.reload();
  // The second student's profile never comes, so a name in the banner could only be the first
  // one's.
  await fault({ path: '/stu/student/getuserinfo', drop: 'silence' });
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await tab(page, '我的');
  await expect(button(page, /设置/)).toBeVisible();
  await expect(page.getByRole('banner')).toBeEmpty();
});

test('on a shared phone a student leaves only what isn’t handed in yet, and the next one sees none of it', async ({
  page,
  say,
}) => {
  test.slow();
  const sentence = 'There is many people in the park.';
  // The names of the stored recordings: each entry's key, if it ends in .wav.
  const recordings = async () =>
    (await storage(page))
      .map((entry) => entry.split(' ')[0])
      .filter((name) => name?.endsWith('.wav'));

  await signIn(page);
  await button(page, 'AI对话').click();
  await say({ file: 'tests/speech/people-in-the-park.mp3' });
  await expect(button(page, '应答提示')).toBeVisible({ timeout: 30_000 });
  // The recording waits until the first-time hint has gone.
  await expect(page.getByText('首次对话')).toBeHidden({ timeout: 40_000 });
  await button(page, '点击录音').click();
  await expect(button(page, '发送')).toBeVisible();
  await page.waitForTimeout(4500);
  await button(page, '发送').click();
  await expect(page.getByText(sentence)).toBeVisible({ timeout: 40_000 });
  await page.goBack();

  // Sets each record_duration to 1100, however deep it lies in the reply, and leaves the rest as
  // the server sent it.
  await page.route(/getOralDetails|getsyncdetail/, async (route) => {
    const response = await route.fetch();
    const json = JSON.parse(await response.text(), (key, value) =>
      key === 'record_duration' ? 1100 : value,
    );
    await route.fulfill({ response, json });
  });
  await button(page, /单词识记/).click();
  await button(page, /^New Friends 单词/).click();
  // The button wakes up once the first word has been recorded.
  await expect(button(page, '下一词')).toBeEnabled({ timeout: 20_000 });
  await page.goBack();
  await button(page, '确认').click();
  await page.goBack();
  // One from the dialogue and one from the word exercise, which was left unfinished.
  expect(await recordings()).toHaveLength(2);

  await signOut(page);
  // Asked repeatedly, as the clearing may still be going on when the sign-in page appears. Exactly
  // one recording may stay, the one of the exercise that isn't handed in.
  await expect.poll(recordings).toEqual([expect.stringContaining('/exercise/audioCache/')]);
  // Texts under a cache folder are left out of the search; in all other entries neither the
  // student's name nor the spoken sentence may be found.
  const left = (await storage(page)).filter((entry) => !/^\S*\/cache\/\S*\.txt /.test(entry));
  for (const trace of ['林小满', sentence]) expect(left.join('\n')).not.toContain(trace);

  await button(page, '清除').last().click();
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await button(page, /单词识记/).click();
  await button(page, /^New Friends 单词/).click();
  await expect(page.getByText(/^1\/\d+$/)).toBeVisible();
  // The first student's recording of this word is still on the device, but must not be offered
  // here.
  await expect(button(page, '播放录音')).toHaveCount(0);
  await page.goBack();
  await button(page, '确认').click();
  await page.goBack();
  await button(page, 'AI对话').click();
  await expect(button(page, '应答提示')).toBeVisible({ timeout: 30_000 });
  await expect(page.getByText(sentence)).toHaveCount(0);
});
