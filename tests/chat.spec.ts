/*
 * Tests the spoken conversation with the coach, from the first question to the end of a talk,
 * including lost replies, reloads and a missing microphone. Tests start signed in, with the opened
 * microphone tracks on record; openChat then brings up a fresh conversation, say supplies the
 * speech, and answer records and sends it. Turns are mostly checked by counting messages: the
 * coach's opening is one, and a complete turn adds two. Many taps are double on purpose, since a
 * second tap must not act again.
 */
import type { Page } from '@playwright/test';
import { sounding, watchPlayers } from './players.ts';
import { button, expect, reply, setFront, signIn, test } from './road.ts';

declare global {
  interface Window {
    /** What the app has opened of the microphone. */
    heard: MediaStreamTrack[];
  }
}

test.beforeEach(async ({ page }) => {
  // Must come before signIn loads the app, so that the app gets the wrapped getUserMedia. The
  // wrapper returns the stream unchanged and notes its tracks.
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia;
    window.heard = [];
    mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      window.heard.push(...stream.getTracks());
      return stream;
    };
  });
  await watchPlayers(page);
  await signIn(page);
});

/**
 * Tracks stay in the list after they end, so only live ones are counted. Zero means that the
 * microphone has been released.
 */
const openMicrophones = (page: Page) =>
  page.evaluate(() => window.heard.filter(({ readyState }) => readyState === 'live').length);

/** From the study tab into the conversation about the unit, up to the coach's first question. */
async function openChat(page: Page) {
  await button(page, 'AI对话').click();
  await expect(button(page, '应答提示')).toBeVisible({ timeout: 30_000 });
  // Another test may have talked about it before.
  const anew = button(page, '重新开启对话');
  // isVisible answers at once without waiting. That is enough here because the hint button above
  // has already appeared.
  if (!(await anew.isVisible())) return;
  await anew.click();
  // Waiting for this button to go keeps the check below from being met by the hint button of the
  // old conversation.
  await expect(anew).toBeHidden();
  await expect(button(page, '应答提示')).toBeVisible();
}

/** What the student makes up. No text of the server has it. */
const sentences = {
  park: { text: 'There is many people in the park.', file: 'tests/speech/people-in-the-park.mp3' },
  friend: { text: 'He is funny and he runs fast.', file: 'tests/speech/funny-and-fast.mp3' },
};

async function startRecording(page: Page) {
  // Two taps at one place within half a second are one.
  await page.waitForTimeout(500);
  // The double tap must start one recording and not end it again; the send button shows that it is
  // running.
  await button(page, '点击录音').dblclick();
  await expect(button(page, '发送')).toBeVisible();
}

/** A busy machine takes its time to understand. */
const patient = { timeout: 40_000 };

async function answer(page: Page) {
  // Recording waits until this notice has gone.
  await expect(page.getByText('首次对话')).toBeHidden(patient);
  await startRecording(page);
  // Leaves time for the sentence to be spoken before it is sent.
  await page.waitForTimeout(4500);
  await button(page, '发送').dblclick();
}

/**
 * Takes the last main element, for when the document holds more than one page.
 */
const messages = (page: Page) => page.getByRole('main').last().getByRole('listitem');

test('a turn: spoken, scored, answered, taken back and spoken again', async ({ page, say }) => {
  test.slow();
  await openChat(page);
  await say(sentences.park);
  await answer(page);
  // The index counts from zero: 0 is the coach's opening, 1 the student's sentence and 2 the
  // coach's answer, which makes the three messages expected below.
  await expect(messages(page).nth(1)).toContainText(sentences.park.text, patient);
  await expect(messages(page)).toHaveCount(3);
  await expect(button(page, '应答提示')).toBeVisible();

  await button(page, /改进建议/).click();
  // The student said "There is many people", so this corrected sentence can't be confused with the
  // message itself.
  await expect(page.getByText('There are many people in the park.')).toBeVisible(patient);
  await button(page, '关闭').last().click();

  await button(page, '撤销重录').dblclick();
  // Taking a turn back removes the sentence and its answer, so the opening alone is left.
  await expect(messages(page)).toHaveCount(1);
  await say(sentences.friend);
  await answer(page);
  await expect(messages(page).nth(1)).toContainText(sentences.friend.text, patient);
  await expect(messages(page)).toHaveCount(3);

  // The reload drops what the page held in memory; the conversation has to come back from what was
  // stored.
  await page.reload();
  await button(page, 'AI对话').click();
  await expect(button(page, '继续上次练习')).toBeVisible();
  await expect(messages(page)).toHaveCount(3);
  await expect(messages(page).nth(1)).toContainText(sentences.friend.text);
});

test('who leaves while the coach thinks finds the answer afterwards', async ({
  page,
  say,
  fault,
}) => {
  test.slow();
  await openChat(page);
  await say(sentences.friend);
  const mend = await fault({ path: '/stu/chatRecord/getReply', drop: 'silence' });
  await answer(page);
  await expect(page.getByText('教练思考中')).toBeVisible(patient);
  // The reload comes before the mending, so the answer can't still reach the page that was waiting
  // for it.
  await page.reload();
  await mend();
  await button(page, 'AI对话').click();
  await button(page, '继续上次练习').dblclick();
  await expect(button(page, '应答提示')).toBeVisible();
  await expect(messages(page)).toHaveCount(3);
});

test('a turn that fails and is tapped twice stays one turn', async ({ page, say, fault }) => {
  test.slow();
  await openChat(page);
  await button(page, '应答提示').dblclick();
  await expect(page.getByRole('dialog')).toBeVisible();
  // One step back must close the dialog. Had the double tap opened two, one would still be
  // visible.
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();

  // The server has the sentence, but the app never hears of it.
  await say(sentences.friend);
  const mend = await fault({ path: '/stu/chatRecord/create', drop: 'close' });
  await answer(page);
  await expect(page.getByText('发送失败，请重试')).toBeVisible(patient);
  await button(page, '撤销重录').dblclick();
  // The sentence that failed here disappears, although the server has it.
  await expect(messages(page)).toHaveCount(1);
  await mend();

  // A reply that is finished but brings no content, which the app must show as a failure to load.
  const silence = reply(0, '', { is_finish: true });
  const helpCoach = await fault({ path: '/stu/chatRecord/getReply', reply: silence });
  await answer(page);
  await expect(page.getByText('加载失败，请重试')).toBeVisible(patient);
  await helpCoach();
  await button(page, '重试').dblclick();
  await expect(button(page, '应答提示')).toBeVisible();
  // Three messages show that the retry fetched the answer without adding the sentence a second
  // time.
  await expect(messages(page)).toHaveCount(3);

  // Who comes back before the tab knows of the conversation finds it all the same.
  await page.goBack();
  await button(page, /AI对话/).click();
  await button(page, '继续上次练习').dblclick();
  await expect(button(page, '点击录音')).toBeVisible();
  await expect(messages(page)).toHaveCount(3);
});

test('who covers or leaves the page is no longer listened to, and hears nothing', async ({
  page,
}) => {
  const back = () => page.goBack();
  await openChat(page);
  await expect.poll(() => sounding(page)).not.toEqual([]);
  await back();
  await expect.poll(() => sounding(page)).toEqual([]);
  await openChat(page);
  // Three ways to leave: covering the page with another, sending the app to the background, and
  // going back. The last has no way to return, so comeBack is undefined in that round.
  for (const [leave, comeBack] of [
    [() => button(page, '自动转文字').click(), back],
    [() => setFront(page, false), () => setFront(page, true)],
    [back],
  ] as const) {
    await startRecording(page);
    expect(await openMicrophones(page)).toBe(1);
    await leave();
    await expect.poll(() => openMicrophones(page)).toBe(0);
    await comeBack?.();
    // A recording cut short may still be on its way; the next round starts after that.
    await expect(page.getByText('语音发送中')).toBeHidden(patient);
  }
});

test('who has no microphone reads why nothing is recorded', async ({ page }) => {
  // The page is already loaded, so its functions are replaced directly; an init script would not
  // run before the next load. NotFoundError is the name browsers give to a missing device.
  await page.evaluate(() => {
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
    navigator.mediaDevices.getUserMedia = async () => {
      throw new DOMException('', 'NotFoundError');
    };
  });
  await openChat(page);
  // The first tap only asks for it.
  await expect(async () => {
    // Repeated by toPass until the notice appears, with up to three seconds of waiting per round.
    await button(page, '点击录音').click();
    await expect(page.getByText('没有找到麦克风')).toBeVisible({ timeout: 3000 });
  }).toPass();
});

test('a sentence outlives a call, and the end of the app', async ({ page, say, fault }) => {
  test.slow();
  await openChat(page);
  await expect(page.getByText('首次对话')).toBeHidden(patient);
  await say(sentences.friend);
  await startRecording(page);
  await page.waitForTimeout(4500);
  // Going to the background in the middle of a recording stands for the call. The sentence must
  // arrive although nobody taps send.
  await setFront(page, false);
  await expect(messages(page).nth(1)).toContainText(sentences.friend.text, patient);
  await expect(messages(page)).toHaveCount(3);
  await setFront(page, true);
  await expect(button(page, '应答提示')).toBeVisible();

  await say(sentences.park);
  const mend = await fault({ path: '/stu/chatRecord/create', drop: 'silence' });
  const uploads = '**/storage/upload/*';
  // With the uploads cut off as well, neither the message nor its recording gets through before
  // the reload.
  await page.route(uploads, (route) => route.abort());
  const sending = () => page.waitForRequest('**/stu/chatRecord/create', patient);
  // The wait for the request is set up before the answer begins; started afterwards, it could miss
  // the request.
  await Promise.all([sending(), answer(page)]);
  await page.reload();
  await page.unroute(uploads);
  await mend();
  await button(page, 'AI对话').click();
  await expect(page.getByText('发送失败，请重试')).toBeVisible();
  const [sent] = await Promise.all([sending(), button(page, '继续上次练习').click()]);
  const { record_url } = sent.postDataJSON();
  // The first upload was cut off, so an address that can be fetched shows that the recording
  // survived the reload and was uploaded after it.
  expect((await page.request.get(record_url)).ok()).toBe(true);
  await expect(messages(page).nth(3)).toContainText(sentences.park.text, patient);
  // The opening and two turns of two messages each.
  await expect(messages(page)).toHaveCount(5);
});

test('a talk changes its subject, ends, and points to help', async ({ page }) => {
  // The route below reads this variable at each request, so the assignment further down changes
  // later replies without a new route.
  let told: object = { title: '音乐', helpline: '12355' };
  await page.route(/chatRecord.(getReply|list)/, async (route) => {
    const { data, ...reply } = await (await route.fetch()).json();
    // The messages stand under list in one kind of reply and under data in the other. Both keys
    // are written back, so the app finds the changed messages in either.
    const messages = (data.list ?? data.data).map((each: object) => ({ ...each, ...told }));
    await route.fulfill({ json: { ...reply, data: { ...data, list: messages, data: messages } } });
  });
  await button(page, 'AI对话').click();
  await expect(page.getByRole('heading', { name: '音乐' })).toBeVisible();
  await button(page, '拨打 12355').click();
  await expect(page.getByText('本设备不支持拨打电话')).toBeVisible();
  await expect(button(page, '点击录音')).toBeVisible();

  told = { is_over: true };
  await page.goBack();
  await button(page, 'AI对话').click();
  await expect(page.getByText('本次对话完成啦')).toBeVisible();
  await expect(button(page, '点击录音')).toBeHidden();
  await button(page, '前往历史').click();
  await expect(page.getByRole('heading', { name: '对话历史' })).toBeVisible();
});

for (const [name, device, notice] of [
  ['little memory', { deviceMemory: 2 }, '这台设备内存较小'],
  ['mobile data', { connection: { type: 'cellular' } }, '用流量下载'],
] as const) {
  // Both devices must lead to the notice and to a sentence understood from the offered hints, with
  // no .onnx file requested.
  test(`${name}: the coach offers what it understands, and nothing is downloaded`, async ({
    page,
    say,
  }) => {
    const downloads: string[] = [];
    page.on('request', (request) => {
      if (request.url().endsWith('.onnx')) downloads.push(request.url());
    });
    await page.addInitScript((device) => {
      for (const [key, value] of Object.entries(device)) {
        // These navigator properties have no setter, so plain assignment would not change them.
        Object.defineProperty(navigator, key, { value });
      }
    }, device);
    // The app was loaded during signIn; the init script takes effect with this reload.
    await page.reload();
    const hints = [{ text: sentences.friend.text }, { text: sentences.park.text }];
    await page.route('**/stu/chatRecord/getContentField?field=hints&*', (route) =>
      route.fulfill(reply(0, '', { is_finish: true, content: { hints } })),
    );
    await openChat(page);
    await expect(page.getByText(notice)).toBeVisible();
    await expect(button(page, sentences.park.text)).toBeVisible();
    await say(sentences.friend);
    await answer(page);
    await expect(messages(page).nth(1)).toContainText(sentences.friend.text, patient);
    expect(downloads).toEqual([]);
  });
}

test('a long conversation grows upwards, and nothing in view moves', async ({ page }) => {
  const count = 120;
  await page.route('**/stu/chatRecord/list?*', async (route) => {
    // Pages run backwards from last_id. Without one, last is 121 and the reply holds 120 down to
    // 101; with last_id 101 it holds 100 down to 81. At 1 the list is empty, which ends the
    // history.
    const last = Number(new URL(route.request().url()).searchParams.get('last_id')) || count + 1;
    const data = Array.from({ length: Math.min(20, last - 1) }, (_, at) => {
      const id = last - 1 - at;
      // The remainder varies the length, and so the height: message 120 repeats the phrase three
      // times, 117 not at all.
      const text = `No. ${id}: ${'and so on '.repeat(id % 9)}`;
      return { id, chat_id: 1, send_uid: id % 2, content: { text, audio_url: 'http://voice' } };
    });
    await route.fulfill({ json: { code: 0, msg: '', data: { data } } });
  });
  await button(page, 'AI对话').click();
  await expect(page.getByText(`No. ${count}:`)).toBeInViewport();

  const moved = await messages(page)
    .last()
    .evaluate(async (message) => {
      const view = message.parentElement?.parentElement as HTMLElement;
      const middle = view.getBoundingClientRect().top + view.clientHeight / 2;
      let worst = 0;
      // Ends after twenty steps in a row without movement, about 600 milliseconds. Any movement
      // resets the count, so older messages have time to load at the top.
      for (let still = 0; still < 20; ) {
        // Follows the message in the middle of the view, or the last one if that point falls
        // between messages.
        const seen = document.elementFromPoint(200, middle)?.closest('li') ?? message;
        const [top, place] = [seen.getBoundingClientRect().top, view.scrollTop];
        view.scrollTop -= 150;
        await new Promise((drawn) => setTimeout(drawn, 30));
        const scrolled = place - view.scrollTop;
        // Scrolling itself is subtracted. If scrollTop goes from 1000 to 850, a message at 300
        // should be at 450: 450 - 300 - 150 is 0. What remains is a jump the reader would see.
        worst = Math.max(worst, Math.abs(seen.getBoundingClientRect().top - top - scrolled));
        still = scrolled ? 0 : still + 1;
      }
      return worst;
    });
  // Leaves room for rounding of less than two pixels.
  expect(moved).toBeLessThan(2);
  // The oldest message in view proves that the loop went through all the pages and didn't stop
  // early.
  await expect(page.getByText('No. 1:')).toBeInViewport();
});
