/*
 * Takes papers from their list through practice or exam mode to the report, and disturbs them on
 * the way with kills, refusals, a lost network, a full device or a broken microphone. changePaper
 * alters a paper before it is opened, and say sets what the microphone hears before the sentence
 * is recorded. The outcome is read from the report, from the marks in the list or from the
 * requests that the page sent. Progress lies in the browser's storage, so it outlasts a reload and
 * reaches a new page of the same context.
 */
import type { Page } from '@playwright/test';
import { film, Picture } from '../server/content/media.ts';
import { installMicrophone, say as sayTo } from './microphone.ts';
import {
  changePaper,
  choose,
  openSet,
  openSetOfAllTypes,
  papers,
  type QuestionFile,
  quick,
  start,
} from './papers.ts';
import { hear, watchPlayers } from './players.ts';
import { button, expect, setFront, signIn, tab, test } from './road.ts';

const sounds = 'server/content/papers/sounds';
const nice = { file: `${sounds}/nice-to-meet-you-67bd7e.mp3` };
const favourite = { file: `${sounds}/my-favourite-subject-is-873ead.mp3` };

/** The second paper of the first set: words, two sentences, and a question with options. */
const warmUp = 3102;
/**
 * Builds the filter that changePaper takes: a question stays if its name is among the given ones.
 */
const only =
  (...names: string[]) =>
  ({ name }: { name: string }) =>
    names.includes(name);

const recording = (page: Page) => page.getByText('录音中');
const report = (page: Page) => page.getByRole('article').filter({ hasText: '用时' });

/** Taps until the recording ends: it takes two seconds at least. */
const endRecording = (page: Page) =>
  expect(async () => {
    if (await recording(page).isVisible()) {
      await button(page, '结束录音').dblclick({ timeout: 1000 });
    }
    await expect(recording(page)).toHaveCount(0, { timeout: 100 });
  }).toPass();

test('from the list to the history: what was said well is green, what was left out is red', async ({
  page,
  say,
}) => {
  await openSet(page);
  await changePaper(page, warmUp, { edit: quick(10), only: only('句子跟读', '听后选择') });
  await say(nice);
  await start(page, '练习模式', 1);
  await expect(page.getByText('说得不错')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('4. My favourite')).toBeVisible();
  // Cut after 1.4 s, before the last word is spoken; that is why 'music.' has to be red below.
  await say({ ...favourite, length: 1400 });
  await choose(button(page, /^B/));
  await expect(report(page)).toContainText('听后选择2分', { timeout: 20_000 });

  await button(page, '查看解析').click();
  const colour = (word: string) =>
    page.getByText(word, { exact: true }).evaluate((text) => getComputedStyle(text).color);
  await expect(page.getByText('music.')).toBeVisible();
  expect(await colour('meet')).toBe('rgb(11, 125, 68)');
  expect(await colour('music.')).toBe('rgb(200, 54, 60)');

  await page.goBack();
  await page.goBack();
  await expect(papers(page).nth(1)).toContainText('已做');
  await papers(page).nth(1).click();
  await button(page, /最近得分/).click();
  await button(page, /第1次/).click();
  await expect(report(page)).toContainText('听后选择2分');
});

test('retelling the story that was heard scores far above telling another one', async ({
  page,
  say,
}) => {
  await openSet(page);
  await changePaper(page, 3101, { edit: quick(6) });
  // What the microphone hears has to be set before the mode is tapped, as the paper then runs by
  // itself up to the score. The caller sees to it that the choice of modes is on the screen.
  const scoreOf = async (story: string) => {
    await say({ file: `${sounds}/${story}.mp3` });
    await button(page, '考试模式').click();
    const score = page.getByRole('strong').last();
    await expect(score).toBeVisible({ timeout: 20_000 });
    return Number(await score.innerText());
  };
  await papers(page).first().click();
  const right = await scoreOf('ben-found-a-white-3facce');
  await button(page, '再做一次').click();
  const other = await scoreOf('leo-loved-playing-the-ef6bb9');
  expect(right).toBeGreaterThanOrEqual(7);
  expect(other).toBeLessThanOrEqual(3);
});

test('an examination goes through all kinds of questions by itself, with sounds that are missing or broken', async ({
  page,
}) => {
  test.setTimeout(90_000);
  await openSet(page, '八年级期末听说模拟');
  // Each call of the edit takes a name from the end: first 320101.json, which is no sound, then
  // missing.mp3, and after that an empty name.
  const unplayable = ['missing.mp3', '320101.json'];
  // A later version of the server has a type that this app doesn't know.
  const types = { 2048: '2022' };
  await changePaper(page, 3201, { edit: quick(1, () => unplayable.pop() ?? ''), types });
  await start(page, '考试模式');
  const kind = (name: string) =>
    expect(page.getByRole('heading', { name })).toBeVisible({ timeout: 30_000 });
  await kind('听长对话选择');
  await expect(button(page, '跳过')).toHaveCount(0);
  await kind('句子朗读');
  await kind('段落朗读');
  await expect(page.getByText('该题型暂不支持～')).toBeVisible();
  // A tap that comes at once was meant for the question before.
  await page.waitForTimeout(600);
  await button(page, '跳过').click();
  await kind('角色扮演');
  await expect(report(page)).toBeVisible({ timeout: 30_000 });
});

test('a film runs again without its sound while the student speaks, for as long as it lasts', async ({
  page,
}) => {
  await openSetOfAllTypes(page);
  await changePaper(page, 3303, {
    only: only('视频模仿朗读'),
    edit: (file) => ({
      ...file,
      real_video: film('bus-to-the-zoo'),
      chap_info: [],
      prepare_time: [0],
      answer_time: 60,
      real_audio: '',
    }),
  });
  await start(page, '考试模式', 2);
  const state = () =>
    page.locator('video').evaluate(({ paused, muted }: HTMLVideoElement) => ({ paused, muted }));
  // The first run has its sound. Going back then asks whether to leave, and the film has to stand
  // still behind the question.
  await expect.poll(state).toEqual({ paused: false, muted: false });
  await page.goBack();
  expect(await state()).toMatchObject({ paused: true });
  await button(page, '取消').click();

  const isSpeaking = async () => {
    // By the third second of the recording the film must be running without sound, so its state is
    // read just once, without waiting for it to become right.
    await expect(page.getByText('录音中：3s')).toBeVisible({ timeout: 15_000 });
    expect(await state()).toEqual({ paused: false, muted: true });
  };
  await isSpeaking();
  // A call takes the microphone: nothing goes on that the student would speak to in vain.
  await setFront(page, false);
  await setFront(page, true);
  await expect.poll(state).toMatchObject({ paused: true });
  await expect(page.getByText('录音中')).toHaveCount(0);
  await button(page, '取消').click();
  // The recording that was broken off doesn't count: the seconds start again and have to reach
  // three once more.
  await isSpeaking();
  // No tap ends this recording. The report has to come by itself when the film is over, although
  // answer_time would allow 60 s.
  await expect(report(page)).toBeVisible();
});

test('the last look at what was heard: the answer sheet leads to each answer, and goes with the time', async ({
  page,
}) => {
  await openSetOfAllTypes(page);
  await changePaper(page, 3303, {
    only: only('A节 短对话', 'B节 短文和长对话'),
    // check_time stands behind the spread, so it wins over whatever quick sets. The eight seconds
    // have to suffice for everything up to the second look at the sheet.
    edit: (file) => ({ ...quick(0)(file), check_time: 8 }),
  });
  await start(page, '考试模式', 2);
  const sheet = button(page, '检查环节可点击此处进入答题卡切换题目');
  await sheet.click({ timeout: 15_000 });
  // The fourth conversation: numbers count through the whole paper.
  await page.getByRole('main').last().getByRole('button').nth(3).click();
  const twelvePounds = button(page, /^B ?£12/);
  await choose(twelvePounds);
  await expect(twelvePounds).toBeInViewport();
  await sheet.click();
  await expect(page.getByText('已完成(1)')).toBeVisible();
  // The sheet is still open and nothing is tapped: the end of the time alone has to bring the
  // report.
  await expect(report(page)).toContainText('A节 短对话', { timeout: 15_000 });
  await page.goBack();
  await expect(papers(page).nth(2)).toContainText('已做');
});

test('a picture on the whole screen closes with a tap, and makes way for the next one, which is missing', async ({
  page,
}) => {
  await openSetOfAllTypes(page);
  await changePaper(page, 3303, {
    only: only('看图说话'),
    // The two times tell the phases apart. The first picture has only 8 s, so the 59s awaited
    // below can only belong to the second one.
    edit: (file) => ({
      ...file,
      chap_info: [],
      desc_audio: '',
      prepare_main_pic_time: 8,
      prepare_sub_pic_time: 60,
      desc_sub_pic: ['missing.png'],
    }),
  });
  await start(page, '考试模式', 2);
  const picture = button(page, '全屏');
  const large = button(page, '关闭');
  await picture.click();
  await large.click();
  await picture.click();
  await expect(large).toBeVisible();
  await expect(page.getByText('59s')).toBeVisible({ timeout: 15_000 });
  await expect(large).toHaveCount(0);
  await expect(page.getByText('图片加载失败')).toBeVisible();
});

test('killed while recording the second sentence: the first one keeps its score', async ({
  page,
  context,
  say,
}) => {
  // Shared by both pages, so that the restarted app gets the same two sentences as the killed one.
  const sentences = { edit: quick(10), only: only('句子跟读') };
  await openSet(page);
  await changePaper(page, warmUp, sentences);
  await say(nice);
  await start(page, '考试模式', 1);
  await expect(page.getByText('4. My favourite')).toBeVisible({ timeout: 15_000 });
  await expect(recording(page)).toBeVisible();
  // This navigation never arrives, so it isn't awaited, and its rejection is swallowed. The next
  // line waits for the crash itself.
  void page.goto('chrome://crash').catch(() => {});
  await page.waitForEvent('crash');

  // A page of the same context shares the storage, and with it the progress. Changed requests and
  // the microphone belong to a single page, so both are set up again.
  const restarted = await context.newPage();
  await installMicrophone(restarted);
  await restarted.goto('/');
  // The same questions come in another pack.
  await changePaper(restarted, warmUp, sentences);
  await tab(restarted, '备考');
  await button(restarted, /七年级听说起步/).click();
  await expect(papers(restarted).nth(1)).toContainText('进行中');
  await start(restarted, '考试模式', 1);
  await sayTo(restarted, favourite);
  // Listens before the tap that lets the paper go on, and is awaited only after the report; the
  // submission would otherwise be over before anyone looked.
  const submission = restarted.waitForRequest('**/stu/exam/create');
  await button(restarted, '继续作答').click();
  await expect(restarted.getByText('4. My favourite')).toBeVisible();
  await expect(report(restarted)).toBeVisible({ timeout: 20_000 });

  // The body is a form with JSON in one of its fields. Only one question was kept, so the first
  // entry holds the answers to both sentences.
  const sent = new URLSearchParams((await submission).postData() ?? '');
  const [question] = JSON.parse(sent.get('answer_content') ?? '');
  const scores = question.answers.map((answer: { stu_score: number }) => answer.stu_score);
  // A first sentence lost in the crash would have no number here. The next check makes sure that
  // both were scored as well said, not just filled in.
  expect(scores).toEqual([expect.any(Number), expect.any(Number)]);
  expect(Math.min(...scores)).toBeGreaterThan(60);
  // Two preparations and recordings of 6 s, and what was left of the killed one.
  expect(Number(sent.get('duration'))).toBeGreaterThanOrEqual(12);
  expect(Number(sent.get('duration'))).toBeLessThanOrEqual(25);
});

test('a choice outlives a kill, and a progress file that was cut in half opens the paper afresh', async ({
  page,
}) => {
  await openSet(page);
  await changePaper(page, warmUp, { only: only('听后选择') });
  const chosen = button(page, /^C/);
  // Goes the whole way from a fresh load back into the question. It expects to be offered to
  // continue, also when the progress file has been cut.
  const reopen = async () => {
    await page.reload();
    await tab(page, '备考');
    await button(page, /七年级听说起步/).click();
    await start(page, '练习模式', 1);
    await button(page, '继续作答').click();
  };
  await start(page, '练习模式', 1);
  await choose(chosen);
  // Nobody tells a killed app that it ends.
  await page.evaluate(() =>
    window.addEventListener('visibilitychange', (event) => event.stopPropagation(), true),
  );
  // The listener on window catches the event before it gets down to the document, so a listener
  // there hears nothing of the reload. The choice must have been stored when it was tapped.
  await reopen();
  await expect(chosen).toHaveAttribute('aria-pressed', 'true');

  await page.goBack();
  await button(page, '确认').click();
  // The paper is closed first, so the cut hits the file that it left behind.
  await cutProgress(page);
  await reopen();
  await expect(chosen).toHaveAttribute('aria-pressed', 'false');
});

/** Leaves the first half of each progress file on the device. */
const cutProgress = (page: Page) =>
  page.evaluate(async () => {
    // Turns a request into a promise. It settles on success only, so a failed request shows as a
    // test that runs out of time.
    const result = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    // Without a version number the database opens as it is. The loop awaits nothing but requests
    // of this one transaction; waiting for something else in between would let it close, and the
    // next put would throw.
    const store = (await result(indexedDB.open('app')))
      .transaction('file', 'readwrite')
      .objectStore('file');
    for (const key of await result(store.getAllKeys())) {
      if (!String(key).includes('/topic/cache/')) continue;
      const text: string = await result(store.get(key));
      // Of 1000 characters the first 500 stay, under the same key, so the app finds a file that
      // breaks off in the middle.
      await result(store.put(text.slice(0, text.length / 2), key));
    }
  });

test('back, the background and double taps never give a second recording, page or submission', async ({
  page,
  say,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  // Compares whole paths; pathname has already dropped the query, so requests that differ only in
  // it count together.
  const count = (path: string) => asked.filter((each) => each === path).length;
  const sentence = page.getByText('3. Nice to meet you.');
  const finish = async () => {
    await expect(recording(page)).toBeVisible();
    await endRecording(page);
  };

  await openSet(page);
  await changePaper(page, warmUp, { edit: quick(20), only: only('句子跟读') });
  await papers(page).nth(1).dblclick();
  await button(page, '练习模式').dblclick();
  // Leaves in each of the three phases: while the seconds run down, while the recording is
  // prepared, and during it. Going to the background and then back gives two reasons to ask, yet
  // only one dialog may stand.
  for (const phase of ['1s', '准备中...', '录音中']) {
    await expect(page.getByText(phase)).toBeVisible();
    await setFront(page, false);
    await setFront(page, true);
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await expect(sentence).toBeVisible();
    await button(page, '取消').click();
  }
  // What isn't in its file yet when the student leaves the front is said again.
  await expect(recording(page)).toBeVisible();
  // A recording lasts two seconds at least, so an earlier tap wouldn't end it.
  await page.waitForTimeout(2100);
  // The tap and the leaving happen within one call in the page. Two separate steps of the test
  // could leave enough time between them for the recording to reach its file.
  await page.evaluate(() => {
    const end = [...document.querySelectorAll('button')].find((each) =>
      each.textContent?.includes('结束录音'),
    );
    end?.click();
    // A property on the document itself hides the one it inherits; being configurable, it can be
    // redefined later. The event waits for a timer, so it comes after the tap has been handled.
    Object.defineProperty(document, 'hidden', { value: true, configurable: true });
    setTimeout(() => document.dispatchEvent(new Event('visibilitychange')));
  });
  await setFront(page, true);
  await button(page, '取消').click();
  await expect(sentence).toBeVisible();
  await say(nice);
  await finish();
  await expect(page.getByText('4. My favourite')).toBeVisible();
  await finish();
  await expect(report(page)).toBeVisible();
  // One each, although the paper and the mode were tapped twice and the question was left several
  // times.
  expect(count('/stu/paper/getexampackinfo')).toBe(1);
  expect(count('/stu/practice/startAnswer')).toBe(1);
  expect(count('/stu/exam/create')).toBe(1);

  await button(page, '再做一次').dblclick();
  await page.goBack();
  await expect(report(page)).toBeVisible();
  await page.goBack();
  await expect(papers(page).nth(1)).toContainText('已做');
});

test('a bad pack says why, once, and leaves nothing behind that stops the next try', async ({
  page,
  context,
  origin,
}) => {
  const events: string[] = [];
  // Both this function and the script below have to be in place before the app is opened, since it
  // would otherwise start without a host to report to.
  await page.exposeFunction('told', (event: string) => events.push(event));
  await page.addInitScript(() => {
    const invoke = (_channel: string, _method: string, event: unknown) =>
      window.told(String(event));
    window.nativeHost = { channels: ['statistics'], invoke };
  });
  await openSet(page);
  await papers(page).nth(1).click();
  // Pairs each notice with the change that brings it about. The first three alter what the server
  // says about the pack, the last one puts a picture into it.
  const cases: [string, Parameters<typeof changePaper>[2]][] = [
    ['资源加载失败(md5不一致)', { exam: { pack_url_md5: '0'.repeat(32) } }],
    ['资源加载失败(下载失败)', { exam: { pack_url: '/resource/packs/gone' } }],
    ['资源加载失败(key为空)', { exam: { key: 'bm8ga2V5' } }],
    [
      '资源加载失败(解压失败)',
      { edit: (file) => ({ ...file, picture: new Picture('../pictures/rest.svg') }) },
    ],
  ];
  for (const [message, changes] of cases) {
    await changePaper(page, warmUp, changes);
    await button(page, '练习模式').click();
    await expect(page.getByText(message)).toBeVisible();
    await expect(page.getByText(message)).toHaveCount(0);
    // When the expected notice is gone, no second one may follow, neither about the pack nor about
    // its data.
    await expect(page.getByText(/资源加载失败|答题数据/)).toHaveCount(0);
    // Takes the changed answers away, so that the next case starts from the real paper and not
    // from the previous change.
    await page.unrouteAll();
  }
  // Four packs have failed by now, but the failure is reported once.
  expect(events.filter((event) => event.startsWith('rd_failure_all_api'))).toHaveLength(1);

  let fetched = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/packs/changed')) fetched += 1;
  });
  // Leaves out real_text and keeps the rest: the pack arrives and unpacks, but its questions can't
  // be read.
  await changePaper(page, warmUp, { edit: ({ real_text, ...file }) => file });
  // The numbers are running totals of downloads. The second try fetches the pack once more; the
  // third and fourth have to manage without another download.
  for (const times of [1, 2, 2, 2]) {
    await button(page, '练习模式').click();
    await expect(page.getByText('答题数据解析有误')).toBeVisible();
    await expect(page.getByText('答题数据解析有误')).toHaveCount(0);
    expect(fetched).toBe(times);
  }
  await page.unrouteAll();

  const device = await context.newCDPSession(page);
  // Leaves the app 100,000 bytes. The same command without a size, further down, lifts the limit,
  // and the paper then has to open without a reload.
  await device.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 100_000 });
  await button(page, '练习模式').click();
  await expect(page.getByText('手机存储空间不足')).toBeVisible();
  await device.send('Storage.overrideQuotaForOrigin', { origin });
  await expect(page.getByText('手机存储空间不足')).toHaveCount(0);
  await button(page, '练习模式').click();
  await expect(page.getByRole('heading', { name: '单词朗读' })).toBeVisible();
});

test('a refused submission keeps all answers, and the second try sends the same ones', async ({
  page,
  fault,
  say,
}) => {
  await openSet(page);
  await changePaper(page, warmUp, { edit: quick(6), only: only('句子跟读') });
  await say(nice);
  const sent: (string | null)[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/stu/exam/create')) sent.push(request.postData());
  });
  const mend = await fault({ path: '/stu/exam/create', reply: { status: 500, body: '' } });
  await start(page, '考试模式', 1);
  await expect(papers(page).nth(1)).toContainText('进行中', { timeout: 20_000 });
  await mend();
  await start(page, '考试模式', 1);
  await button(page, '继续作答').click();
  await expect(report(page)).toBeVisible();
  // Compares the list with its own first entry twice: there must be exactly two submissions, and
  // their bodies must be equal.
  expect(sent).toEqual([sent[0], sent[0]]);
});

test('without a network or room on the device, the paper goes on, and the recordings are heard later', async ({
  page,
  context,
}) => {
  await watchPlayers(page);
  await openSet(page);
  // A fresh browser needs a moment to load what scores the answers.
  const edit = (file: QuestionFile) => ({ ...quick(2)(file), prepare_time: [8] });
  await changePaper(page, warmUp, { edit, only: only('句子跟读') });
  await start(page, '考试模式', 1);
  await expect(page.getByText('1s')).toBeVisible();
  // Cut off in the last second of the preparation: what the question needs has had time to load,
  // and recording, scoring and handing in all happen offline.
  await context.setOffline(true);
  // The tone that tells when to speak.
  await hear(page, 0.1);
  await expect(papers(page).nth(1)).toContainText('进行中', { timeout: 20_000 });
  await context.setOffline(false);
  await start(page, '考试模式', 1);
  await button(page, '继续作答').click();
  await button(page, '查看解析').click();
  // One for each sentence, though both were recorded without a network.
  await expect(page.getByText('我的录音')).toHaveCount(2);

  await page.goBack();
  await button(page, '再做一次').click();
  // From here on each write to the database throws, until the page is loaded anew. The notice has
  // to go away, and the paper must still reach its report.
  await page.evaluate(() => {
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  });
  await button(page, '考试模式').click();
  await expect(page.getByText('手机存储空间不足，作答进度无法保存')).toBeVisible();
  await expect(page.getByText('手机存储空间不足，作答进度无法保存')).toHaveCount(0);
  await expect(report(page)).toBeVisible({ timeout: 20_000 });
});

test('a microphone that is refused or missing closes no way out', async ({ page }) => {
  const answerWith = (state: PermissionState) =>
    page.evaluate((state) => {
      navigator.permissions.query = async () => ({ state }) as PermissionStatus;
    }, state);
  // The permission has to read 'prompt' first, so that the app isn't stopped by a stored answer
  // and meets the error of getUserMedia itself. Both replacements last until the page is loaded
  // anew.
  const breakMicrophone = async (error: string) => {
    await answerWith('prompt');
    await page.evaluate((error) => {
      navigator.mediaDevices.getUserMedia = async () => {
        throw new DOMException('', error);
      };
    }, error);
  };
  await openSet(page);
  await changePaper(page, warmUp, { edit: quick(), only: only('句子跟读') });
  await breakMicrophone('NotAllowedError');
  await start(page, '考试模式', 1);
  await expect(page.getByText('用户权限获取失败，请同意权限后再进入～')).toBeVisible();
  await expect(papers(page).nth(1)).toContainText('进行中');

  // Who allows it in the settings comes back to the question.
  await answerWith('denied');
  await start(page, '考试模式', 1);
  await button(page, '继续作答').click();
  await button(page, '去设置').click();
  await answerWith('granted');
  await expect(page.getByText('请检查网络后重试')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await button(page, '确认').click();

  await breakMicrophone('NotFoundError');
  await start(page, '考试模式', 1);
  await button(page, '继续作答').click();
  await expect(page.getByText(/没有找到麦克风/)).toBeVisible();
  // Trying again without a microphone must show the same message and leave the way back open.
  await button(page, '重新录音').click();
  await expect(page.getByText(/没有找到麦克风/)).toBeVisible();
  await page.goBack();
  await button(page, '确认').click();
  await expect(papers(page).nth(1)).toContainText('进行中');
});

test('an examination of the teacher begins with a test of the microphone', async ({
  page,
  say,
}) => {
  await signIn(page);
  await page.route('**/mentor/getexaminfo?*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // Overwrites just these two fields and keeps the rest of the server's answer. The route has to
    // stand before the homework is opened.
    Object.assign(json.data, { answer_mode: 2, answer_sheet: false });
    await route.fulfill({ response, json });
  });
  await say(favourite);
  await tab(page, '布置');
  await button(page, /周末听说/).click();
  await button(page, '开始作答（考试模式）').click();
  await expect(button(page, '声音测试')).toBeVisible();
  // Before that, a tap is taken for the second one on the page before.
  await page.waitForTimeout(600);
  await button(page, '声音测试').dblclick();
  await expect(recording(page)).toBeVisible({ timeout: 15_000 });
  await setFront(page, false);
  await setFront(page, true);
  // Unlike in a question, coming back to the microphone test asks nothing: the recording is simply
  // there again.
  await expect(recording(page)).toBeVisible();
  await endRecording(page);
  await button(page, '清晰，完成测试').dblclick({ timeout: 20_000 });
  await expect(page.getByRole('heading', { name: '听选图片' })).toBeVisible();
  await expect(button(page, '跳过')).toHaveCount(0);
});
