/*
 * Follows the app from its first load to the tabs: consent, the splash picture, the configuration
 * that decides the tabs, and code that is loaded only when a page needs it. Trouble comes from two
 * sides: faults make the practice server answer wrongly, while routes cut requests off in the
 * browser. Most tests then lift the trouble and check that the app recovers without being started
 * again. The page fixture adds a check of its own, since an error in the console fails the test as
 * well.
 */
import { readdirSync } from 'node:fs';
import type { Fault } from '../server/faults.ts';
import {
  agree,
  button,
  expect,
  fillLogin,
  reply,
  showAll,
  signIn,
  tab,
  tapLogin,
  test,
} from './road.ts';

/**
 * Types only: the function itself is put on the window by exposeFunction.
 */
declare global {
  interface Window {
    told(call: string): Promise<void>;
  }
}

/**
 * The app's calls to the server, as opposed to its code and pictures. Without the g flag the
 * expression keeps no position between two tests of a URL.
 */
const api = /\/(stu|uc|common)\//;

test('before consent nothing is asked of the server nor told to a plug-in, and a double tap starts everything once', async ({
  page,
}) => {
  // Takes requests and plug-in calls alike, so one empty list proves that neither happened.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (api.test(request.url())) asked.push(new URL(request.url()).pathname);
  });
  await page.exposeFunction('told', (call: string) => asked.push(call));
  await page.addInitScript(() => {
    window.nativeHost = {
      channels: ['push', 'statistics', 'share', 'crash'],
      invoke: (channel, method) => window.told(`${channel} ${method}`),
    };
  });
  await page.goto('/');
  await expect(page.getByText('个人隐私保护指引')).toBeVisible();
  // Gives a call that comes too early the time to show itself.
  await page.waitForTimeout(300);
  expect(asked).toEqual([]);
  await page.getByRole('button', { name: '同意并使用' }).dblclick();
  await expect(page.getByText('快速登录')).toBeVisible();
  // Sorted, because the order of arrival isn't fixed. Each entry stands once, so a second start
  // from the double tap would make the list too long.
  expect(asked.sort()).toEqual([
    '/stu/index/flash',
    'crash start',
    'push setAPNsForProduction',
    'push setCustomNotification',
    'push updatePrivacyPermissionStatus',
    'share restoreScene',
    'share submitPolicyGrantResult',
    'statistics initCommon',
  ]);
});

test('something turns until the app has come; when it is lost on the way, a tap tries again', async ({
  page,
}) => {
  const file = /assets\/index-.*js/;
  await page.route(file, (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText('网络不通，应用打不开')).toBeVisible();
  await page.unroute(file);
  // Matches the style sheet as well as the script. Each file is let through only after the sign of
  // loading has been seen, which proves that it was there before the app's code.
  await page.route(/assets\/index-/, async (route) => {
    await expect(page.locator('.starting')).toBeVisible();
    await route.continue();
  });
  await page.getByText('网络不通，应用打不开').click();
  await expect(page.getByText('个人隐私保护指引')).toBeVisible();
  await expect(page.locator('.starting')).toBeHidden();
});

test('what a page says of its look holds against the styles that all pages share', async ({
  page,
}) => {
  await signIn(page);
  // Style sheets without an address, such as inline ones, are dropped.
  const files = await page.evaluate(() =>
    [...document.styleSheets].flatMap(({ href }) => href ?? []),
  );
  expect(files.length).toBeGreaterThan(1);
  // Of two rules with equal weight the later one wins, so the shared styles have to come first for
  // a page's own to hold.
  expect(files[0]).toContain('/index-');
});

test('an older web view gets what it lacks before anything else runs', async ({ page }) => {
  await page.addInitScript(() => {
    // Each name leads to the object it is taken from: canParse from URL, findLast from the
    // prototype of arrays.
    const newer = {
      structuredClone: window,
      canParse: URL,
      hasOwn: Object,
      any: AbortSignal,
      findLast: Array.prototype,
      toSorted: Array.prototype,
    };
    for (const [name, of] of Object.entries(newer)) Reflect.deleteProperty(of, name);
  });
  // Signing in is enough of a test: a call to something that is still lacking would stop it or
  // leave an error in the console.
  await signIn(page);
});

test('refusing ends the app, and the next start asks again', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '不同意并退出' }).click();
  await expect(page.getByText('应用已退出')).toBeVisible();
  await page.getByRole('button', { name: '重新打开' }).click();
  await expect(page.getByText('个人隐私保护指引')).toBeVisible();
});

test('a restart asks nothing and goes straight to the tabs', async ({ page }) => {
  await signIn(page);
  await page.reload();
  await expect(page.getByRole('navigation')).toBeVisible();
  await tab(page, '我的');
  await expect(page.getByRole('banner')).toHaveText('林小满');
});

test('a splash picture counts down and can be skipped; one that is missing holds nobody up', async ({
  page,
  fault,
}) => {
  const data = { url: '/service/gone.svg', time: 30 };
  // The picture doesn't exist, and its 30 seconds must not be waited for.
  const mend = await fault({ path: '/stu/index/flash', reply: reply(0, '', data) });
  await page.goto('/');
  await agree(page);
  await expect(page.getByText('快速登录')).toBeVisible();
  await mend();
  // The first fault had turned the data into text already, so changing the object here affects
  // only the next one.
  Object.assign(data, { url: '/service/avatars/1.svg', time: 3 });
  await fault({ path: '/stu/index/flash', reply: reply(0, '', data) });
  await page.reload();
  // The countdown starts at 3, so 2 shows that it is running. The wait for the button catches that
  // second as it passes.
  await expect(page.getByRole('button', { name: '跳过2s' })).toBeVisible();
  await page.getByRole('button', { name: /跳过/ }).click();
  await expect(page.getByText('快速登录')).toBeVisible();
});

const configuration = '/stu/appConfig/module';

test('the configuration decides the tabs and their order', async ({ page, fault }) => {
  // The tutor's tab is raised in the middle, with a picture in place of its name.
  const cases = [
    { tab_module: ['study', 'spoken', 'user_center'], labels: ['学习', '', '我的'] },
    { tab_module: ['spoken', 'paper', 'user_center'], labels: ['口语家教', '备考', '我的'] },
    { tab_module: ['paper', 'nonsense', 'user_center'], labels: ['备考', '我的'] },
    { tab_module: ['practice', 'user_center'], labels: ['练习', '我的'] },
  ];
  await signIn(page);
  for (const { tab_module, labels } of cases) {
    const module = { tab_module };
    const mend = await fault({ path: configuration, reply: reply(0, '', { module }) });
    await page.reload();
    // A list of texts checks number and order too. With paper, nonsense and user_center only two
    // tabs may appear, as the unknown name is passed over.
    await expect(page.getByRole('navigation').getByRole('button')).toHaveText(labels);
    await mend();
  }
  // The page still shows the last case, whose practice tab holds this button.
  await page.getByRole('button', { name: '趣味配音' }).click();
  await expect(page.getByRole('heading', { name: '趣味配音' })).toBeVisible();
});

/**
 * Each row has the name of its step, the fault without its path, and the text the student should
 * read. A refusal shows the server's own message and an HTML page its title; the other rows expect
 * texts of the app.
 */
const broken: [name: string, Omit<Fault, 'path'>, text: string][] = [
  ['a refusal', { reply: reply(7, '配置暂时不可用') }, '配置暂时不可用'],
  [
    'an HTML error page',
    { reply: { status: 404, type: 'text/html', body: '<title>页面不存在</title>' } },
    '页面不存在',
  ],
  ['a bad gateway', { reply: { status: 502, body: 'oops' } }, '遇到一些问题，服务器异常'],
  ['a closed connection', { drop: 'close' }, '网络异常，请检查网络设置后重试'],
  ['a reply that is no JSON', { reply: { type: 'text/plain', body: 'hello' } }, '加载失败'],
  ['a missing key', { reply: reply(0, '', { module: { main_module: [] } }) }, '加载失败'],
  ['silence', { drop: 'silence' }, '遇到一些问题，数据接收超时'],
];

test('however the server breaks at the start: a fixed text, and a retry that works', async ({
  page,
  fault,
}) => {
  await page.goto('/');
  await agree(page);
  await fillLogin(page);
  // The first failure follows the sign-in itself. After that the student stands on the page with
  // the retry button, so from the second round on that button is the way to ask again.
  let retry = () => tapLogin(page);
  for (const [name, fails, text] of broken) {
    await test.step(name, async () => {
      const mend = await fault({ path: configuration, ...fails });
      await retry();
      // Long enough for silence, where the app has to give up by itself before it can say
      // anything.
      await expect(page.getByText(text)).toBeVisible({ timeout: 20_000 });
      await expect(page.getByText('内容获取失败，请重试')).toBeVisible();
      await mend();
      retry = () => page.getByRole('button', { name: '点击重试' }).click();
    });
  }
  // The last fault is lifted, so the same button now has to lead to the tabs.
  await retry();
  await expect(page.getByRole('navigation')).toBeVisible();
});

test('without a network every tab says so, and a tap brings it back', async ({ page }) => {
  await signIn(page);
  for (const [name, content] of [
    ['布置', 'Unit 1 短文跟读'],
    ['备考', /共\d+套/],
  ] as const) {
    // Only the calls to the server are cut; the code of the tab can still be loaded.
    await page.route(api, (route) => route.abort('connectionreset'));
    await tab(page, name);
    const again = page.getByRole('button', { name: '重新加载' });
    await expect(again).toBeVisible();
    await page.unroute(api);
    await again.click();
    await expect(page.getByText(content).first()).toBeVisible();
  }
});

test('a tab or a page whose code is out of reach says so in its place, and loads there', async ({
  page,
}) => {
  // An older web view never asks again for a module that failed: none may be asked for too early.
  const failedModules: string[] = [];
  // Collects failed requests that the browser made to run a script. A file fetched as plain data
  // is of another type and isn't counted.
  page.on('requestfailed', (request) => {
    if (request.resourceType() === 'script') failedModules.push(request.url());
  });
  // The code of the two places visited below: the list of papers and the page behind the phonetics
  // section.
  const missing = /assets\/(PapersList|UnitChooser).*js$/;
  await page.route(missing, (route) => route.abort());
  await signIn(page);
  const trouble = page.getByText('网络不通，页面打不开');
  await showAll(page, '音标专练');
  await expect(trouble).toBeVisible();
  await button(page, '返回').click();
  await tab(page, '备考');
  await expect(trouble).toBeVisible();

  await page.unroute(missing);
  // Loads the tab where it stands, without a new start of the app.
  await button(page, '重新加载').click();
  await expect(page.getByText(/共\d+套/).first()).toBeVisible();
  await tab(page, '学习');
  await showAll(page, '音标专练');
  await expect(page.getByText('中元音')).toBeVisible();
  // Both files were refused above, yet none of those requests may have been one to run a module:
  // the app has to find out by fetching first.
  expect(failedModules).toEqual([]);
});

test('a page that was cut off while its code came stands there once the network is back', async ({
  page,
  context,
}) => {
  await signIn(page);
  // Tells the two requests for the same file apart.
  let requests = 0;
  await page.route(/assets\/UnitChooser.*js$/, async (route) => {
    requests += 1;
    // The first one fetches the file, the second one runs it.
    if (requests !== 2) return route.continue();
    // Offline before the request fails, so the page finds itself without a network at the moment
    // it notices.
    await context.setOffline(true);
    await route.abort();
  });
  await showAll(page, '音标专练');
  await expect(page.getByText('网络不通，页面打不开')).toBeVisible();
  // No tap follows: the page has to come back by itself.
  await context.setOffline(false);
  await expect(page.getByText('中元音')).toBeVisible();
});

test('code that never arrives is given up, and comes when it is asked for again', async ({
  page,
  fault,
}) => {
  // The build puts a changing part into the file's name, so it is looked up in the built app,
  // which has to exist before the test runs.
  const code = readdirSync('dist/assets').find((name) => /^UnitChooser.*js$/.test(name));
  await signIn(page);
  await fault({ path: `/assets/${code}`, drop: 'silence', times: 1 });
  // From here on the page's timers run on the test's clock. It has to be in place before the code
  // is asked for, or the waiting time would run on the real one.
  await page.clock.install();
  const asked = page.waitForRequest(`**/${code}`);
  await showAll(page, '音标专练');
  // Only once the request is out can the minute below count as waiting for it.
  await asked;
  await page.clock.runFor(60_000);
  // The silence was meant for one request, so the second gets the file.
  await button(page, '重新加载').click();
  await expect(page.getByText('中元音')).toBeVisible();
});
