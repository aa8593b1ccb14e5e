import type { Fault } from '../server/faults.ts';
import { agree, expect, fillLogin, reply, signIn, tab, tapLogin, test } from './road.ts';

const api = /\/(stu|uc|common)\//;

test('nothing is asked of the server before consent, and a double tap starts everything once', async ({
  page,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    if (api.test(request.url())) asked.push(new URL(request.url()).pathname);
  });
  await page.goto('/');
  await expect(page.getByText('个人隐私保护指引')).toBeVisible();
  await page.waitForTimeout(300);
  expect(asked).toEqual([]);
  await page.getByRole('button', { name: '同意并使用' }).dblclick();
  await expect(page.getByText('快速登录')).toBeVisible();
  expect(asked).toEqual(['/stu/index/flash']);
});

test('refusing ends the app, and the next start asks again', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '不同意并退出' }).click();
  await expect(page.getByText('应用已退出')).toBeVisible();
  await page.reload();
  await expect(page.getByText('个人隐私保护指引')).toBeVisible();
});

test('a restart asks nothing and goes straight to the tabs', async ({ page }) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByRole('navigation')).toBeVisible();
  await tab(page, '我的');
  await expect(page.getByText('林小满')).toBeVisible();
});

test('a splash picture counts down and can be skipped', async ({ page, fault }) => {
  const data = { url: '/service/avatar.svg', time: 3 };
  await fault({ path: '/stu/index/flash', reply: reply(0, '', data) });
  await page.goto('/');
  await agree(page);
  await expect(page.getByRole('button', { name: '跳过2s' })).toBeVisible();
  await page.getByRole('button', { name: /跳过/ }).click();
  await expect(page.getByText('快速登录')).toBeVisible();
});

test.describe('the configuration', () => {
  const path = '/stu/appConfig/module';

  test('refused: the message, and a retry that works', async ({ page, fault }) => {
    await fault({ path, times: 1, reply: reply(7, '配置暂时不可用') });
    await page.goto('/');
    await agree(page);
    await fillLogin(page);
    await tapLogin(page);
    await expect(page.getByText('配置暂时不可用')).toBeVisible();
    await expect(page.getByText('内容获取失败，请重试')).toBeVisible();
    await page.getByRole('button', { name: '点击重试' }).click();
    await expect(page.getByRole('navigation')).toBeVisible();
  });

  const cases: [string, string[], string[]][] = [
    ['spoken', ['study', 'spoken', 'user_center'], ['学习', '口语家教', '我的']],
    ['unknown keys', ['paper', 'nonsense', 'user_center'], ['备考', '我的']],
  ];
  for (const [name, tab_module, labels] of cases) {
    test(`decides the tabs and their order: ${name}`, async ({ page, fault }) => {
      await fault({ path, reply: reply(0, '', { module: { tab_module } }) });
      await signIn(page);
      const shown = page.getByRole('navigation').getByRole('button');
      await expect(shown).toHaveCount(labels.length);
      for (const [at, label] of labels.entries()) {
        await expect(shown.nth(at)).toHaveAccessibleName(label);
      }
    });
  }

  const broken: [string, Omit<Fault, 'path'>, string][] = [
    [
      'an HTML error page',
      { reply: { status: 404, type: 'text/html', body: '<title>页面不存在</title>' } },
      '页面不存在',
    ],
    ['a bad gateway', { reply: { status: 502, body: 'oops' } }, '遇到一些问题，服务器异常'],
    ['a closed connection', { drop: 'close' }, '网络异常，请检查网络设置后重试'],
    [
      'a reply that is no JSON',
      { reply: { type: 'text/plain', body: 'hello' } },
      '遇到一些问题，数据转换异常',
    ],
    ['a missing key', { reply: reply(0, '', { module: {} }) }, '遇到一些问题，数据转换异常'],
    ['silence', { drop: 'silence' }, '遇到一些问题，数据接收超时'],
  ];
  for (const [name, fails, text] of broken) {
    test(`broken by ${name}: a fixed text and a way on`, async ({ page, fault }) => {
      const mend = await fault({ path, ...fails });
      await page.goto('/');
      await agree(page);
      await fillLogin(page);
      await tapLogin(page);
      await expect(page.getByText(text)).toBeVisible({ timeout: 20_000 });
      await mend();
      await page.getByRole('button', { name: '点击重试' }).click();
      await expect(page.getByRole('navigation')).toBeVisible();
    });
  }
});
