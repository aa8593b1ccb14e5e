/*
 * Records sentences in a real page while something goes wrong: a microphone that opens slowly or
 * falls silent, a speech model that doesn't load, an upload that is refused, a call or a reload
 * during scoring. What must be in place when the page loads, such as init scripts and routes, is
 * set up before the paper is opened. The outcome is read from the texts on the screen or, where
 * the score itself matters, from the body of the request that hands the paper in.
 */
import type { Page } from '@playwright/test';
import { changePaper, openSet, quick, start } from './papers.ts';
import { openList } from './practices.ts';
import { button, expect, reply, setFront, tab, test } from './road.ts';

const recording = (page: Page) => page.getByText('录音中');

/** Opens a paper of sentences to read, with some seconds for each. */
async function readSentence(page: Page, seconds = 30) {
  // The set is opened first, then its paper is cut down to the one kind of question, and only then
  // started, so that the run is short.
  await openSet(page);
  await changePaper(page, 3102, {
    only: ({ name }) => name === '句子跟读',
    edit: quick(seconds),
  });
  await start(page, '考试模式', 1);
}

test('back and on again while the microphone still opens: the next recording runs', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia;
    let openings = 0;
    // Counts the openings in the page's title, where the test can read them. Only the first is
    // held back for five seconds; the second goes through at once.
    mediaDevices.getUserMedia = async (wanted) => {
      document.title = `opening ${++openings}`;
      if (openings === 1) await new Promise((resolve) => setTimeout(resolve, 5000));
      return open(wanted);
    };
  });
  await readSentence(page);
  // The title changes before the wait begins, so "opening 1" means that the microphone is asked
  // for but not there yet. Going back and cancelling have to fit into the five seconds that
  // follow.
  await expect(page).toHaveTitle('opening 1', { timeout: 15_000 });
  await page.goBack();
  await page.getByRole('button', { name: '取消' }).click();
  await expect(recording(page)).toBeVisible({ timeout: 10_000 });
});

test('a microphone that falls silent for good ends the recording, and the next one works', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const Original = window.AudioContext;
    // Suspending a context stops its sound without an error, which is how a microphone goes quiet
    // for good.
    window.AudioContext = class extends Original {
      constructor(options?: AudioContextOptions) {
        super(options);
        // The recorder's own; the others belong to the test's microphone.
        if (options?.sampleRate) document.addEventListener('break', () => this.suspend());
      }
    };
  });
  await readSentence(page);
  await expect(recording(page)).toBeVisible({ timeout: 15_000 });
  // Sent only once, so a context that is built for the next recording keeps running.
  await page.evaluate(() => document.dispatchEvent(new Event('break')));
  await expect(page.getByText('麦克风已断开')).toBeVisible({ timeout: 10_000 });
  await page.getByRole('button', { name: '重新录音' }).click();
  await expect(recording(page)).toBeVisible({ timeout: 10_000 });
});

test('a part of the recogniser that never comes is asked for again, and the answer gets its score', async ({
  page,
}) => {
  test.slow();
  // A minute of waiting takes three seconds.
  const hurry = `{
    const wait = setTimeout;
    self.setTimeout = (work, ms, ...more) => wait(work, ms === 60_000 ? 3000 : ms, ...more);
  }`;
  // The same text runs in two places, because init scripts don't reach workers: here in the page,
  // below at the head of each worker's code. Its braces keep "wait" from clashing with names of
  // the worker.
  await page.addInitScript(hurry);
  await page.route('**/assets/worker-*.js', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: hurry + (await response.text()) });
  });
  let asked = 0;
  // Without an answer the first request stays open, and only the app's own waiting time can end
  // it.
  await page.route('**/en-us/sendump.0', (route) => {
    asked += 1;
    // The first one is never answered.
    if (asked > 1) return route.continue();
  });
  await readSentence(page, 2);
  await expect(button(page, '查看解析')).toBeVisible({ timeout: 90_000 });
  // Shows that the score came by way of a second request.
  expect(asked).toBeGreaterThan(1);
});

test('cut off before the engine has come, a paper goes on, and gets its scores when it is handed in', async ({
  page,
  say,
}) => {
  test.slow();
  const model = '**/speech-model-*/**';
  await page.route(model, (route) => route.abort());
  // Listens from the start and without a time limit, since the paper is handed in only after a
  // failed try and a second start.
  const submission = page.waitForRequest('**/stu/exam/create', { timeout: 0 });
  await openSet(page);
  await say({ file: 'server/content/papers/sounds/nice-to-meet-you-67bd7e.mp3' });
  await changePaper(page, 3102, { only: ({ name }) => name === '句子跟读', edit: quick(6) });
  await start(page, '考试模式', 1);
  await expect(page.getByText('提交失败')).toBeVisible({ timeout: 60_000 });
  await page.unroute(model);
  await start(page, '考试模式', 1);
  await button(page, '继续作答').click();
  // A request without these fields makes JSON.parse throw, and so fails the test.
  const sent = new URLSearchParams((await submission).postData() ?? '');
  const [{ answers }] = JSON.parse(sent.get('answer_content') ?? '');
  // The sentence was spoken while the model was blocked, so its score was made afterwards from the
  // kept recording.
  expect(answers[0].stu_score).toBeGreaterThan(60);
  await button(page, '查看解析').click();
  await expect(page.getByText('我的录音')).toHaveCount(2);
});

test('a question that is answered before the engine has come says so', async ({ page }) => {
  await page.route('**/speech-model-*/**', (route) => route.abort());
  await openList(page, /听力专练/);
  await button(page, 'Small but Fast').click();
  await button(page, '录音').click();
  await expect(button(page, '结束录音')).toBeVisible();
  await page.waitForTimeout(2500);
  await button(page, '结束录音').click();
  await expect(page.getByText('已完成')).toBeVisible();
});

test('an answer whose recording never reaches the server has its score in the analysis', async ({
  page,
  fault,
}) => {
  await fault({ path: '/common/storage/getPass', reply: reply(1, '存储服务不可用') });
  await readSentence(page, 2);
  await button(page, '查看解析').click({ timeout: 60_000 });
  await expect(page.getByText(/^考生得分/).first()).toBeVisible();
  // The lost upload may cost the student the playback, but not the answer.
  await expect(page.getByText('考生未作答')).toHaveCount(0);
  await expect(page.getByText('我的录音:')).toHaveCount(0);
});

test('who is called away, or loses the app, while an answer is scored needn’t say it again', async ({
  page,
  say,
}) => {
  test.slow();
  await readSentence(page, 6);
  await say({ file: 'server/content/papers/sounds/nice-to-meet-you-67bd7e.mp3' });
  // Returns as soon as the observer stands; the event itself comes later, at the moment the footer
  // says that scoring is on. Disconnecting first makes it happen once.
  const whileScoring = (event: 'call' | 'end') =>
    page.evaluate((event) => {
      const watch = new MutationObserver(() => {
        if (!document.querySelector('footer')?.textContent?.includes('评分中')) return;
        watch.disconnect();
        if (event === 'end') location.reload();
        Object.defineProperty(document, 'hidden', { value: true, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      });
      watch.observe(document, { subtree: true, childList: true, characterData: true });
    }, event);
  await whileScoring('call');
  await expect(button(page, '确认')).toBeVisible({ timeout: 30_000 });
  // The words change before the app is back in front, so a first sentence that was recorded again
  // would hear the wrong ones.
  await say({ file: 'server/content/papers/sounds/my-favourite-subject-is-873ead.mp3' });
  await setFront(page, true);
  await button(page, '取消').click();

  await whileScoring('end');
  await page.waitForEvent('load', { timeout: 30_000 });
  await tab(page, '备考');
  await button(page, /七年级听说起步/).click();
  await start(page, '考试模式', 1);
  const submission = page.waitForRequest('**/stu/exam/create');
  await button(page, '继续作答').click();
  const sent = new URLSearchParams((await submission).postData() ?? '');
  const [{ answers }] = JSON.parse(sent.get('answer_content') ?? '');
  const scores = answers.map((answer: { stu_score: number }) => answer.stu_score);
  // The lowest score decides: 85 and 40 give 40, and the test fails.
  expect(Math.min(...scores)).toBeGreaterThan(60);
});
