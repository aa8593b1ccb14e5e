import { agree, expect, fillLogin, reply, signIn, signOut, tab, tapLogin, test } from './road.ts';

test('a wrong password shows the server text and keeps what was typed', async ({ page }) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page, '13800000001', 'wrong1');
  await tapLogin(page);
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
});

test('a sign-in that opens no session says so and leaves the page free', async ({
  page,
  fault,
}) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page);
  for (const [answer, text] of [
    [reply(2010204, '您的账号已在其他设备登录'), '您的账号已在其他设备登录'],
    [reply(0, '', { uid: '1001' }), '返回数据异常'],
    [reply(0, '', { uid: '1001', accounts: [] }), '返回数据异常'],
  ] as const) {
    const mend = await fault({ path: '/uc/session/login', reply: answer });
    await tapLogin(page);
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.getByText('登录中')).toHaveCount(0);
    await expect(page.getByText(text)).toHaveCount(0);
    await mend();
  }
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('a remembered password signs in again and stands nowhere in the clear', async ({ page }) => {
  await signIn(page);
  await signOut(page);
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('138 0000 0001');
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('******');
  const stored = await page.evaluate(async () => {
    const texts = [JSON.stringify(localStorage), document.body.innerHTML];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((resolve) => {
        const opening = indexedDB.open(name);
        opening.onsuccess = () => resolve(opening.result);
      });
      for (const store of database.objectStoreNames) {
        const values = await new Promise<unknown[]>((resolve) => {
          const all = database.transaction(store).objectStore(store).getAll();
          all.onsuccess = () => resolve(all.result);
        });
        texts.push(JSON.stringify(values));
      }
    }
    return texts.join('\n');
  });
  // "abc123" and its MD5.
  expect(stored).not.toContain('abc123');
  expect(stored).not.toContain('e99a18c428cb38d5f260853678922e03');

  await page.getByRole('checkbox').check();
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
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

test('signed in elsewhere gives exactly one dialog and ends the session', async ({
  page,
  fault,
}) => {
  await signIn(page);
  const elsewhere = reply(2010204, '您的账号已在其他设备登录');
  for (const path of ['/stu/appConfig/module', '/stu/student/getuserinfo']) {
    await fault({ path, reply: elsewhere });
  }
  await page.reload();
  await expect(page.getByText('您的账号已在其他设备登录')).toHaveCount(1);
  await page.goBack();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('快速登录')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a late reply brings nothing of the last student to the next one', async ({ page, fault }) => {
  await signIn(page);
  await fault({ path: '/stu/student/getuserinfo', times: 1, delay: 1500 });
  await tab(page, '我的');
  await signOut(page);
  await page.getByRole('button', { name: '清除' }).last().click();
  await fillLogin(page, '13800000005');
  await tapLogin(page);
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('许知行');
  await page.waitForTimeout(1500);
  await expect(page.getByText('林小满')).toHaveCount(0);
});
