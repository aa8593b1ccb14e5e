/*
 * Drives the textbook practices from the list to the report, as well as homework, unit changes and
 * failures. The server's questions are edited on their way to the app, mostly to shorten or
 * stretch the time for speaking, while `say` sets what the microphone hears. Such edits must be in
 * place before a practice is opened, because they work on the answer that opens it. Results are
 * read from the score rings, whose `data-passed` tells whether a sentence passed.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { say } from './microphone.ts';
import { goOn, openList } from './practices.ts';
import { button, expect, reply, setFront, signIn, tab, test } from './road.ts';

const books = 'server/content/books';
/**
 * For each sound file, where its sentences start and how long they last, in order.
 */
const times: Record<string, [from: number, length: number][]> = JSON.parse(
  readFileSync(`${books}/times.json`, 'utf8'),
);
const twister = 'six-silly-sisters-sing-caadd5.mp3';

/** A line of a textbook's sound, for the student to say. */
function line(file: string, at = 0) {
  // An unknown file or sentence gives a length of 0 instead of an error, so a wrong name shows up
  // only as a missing voice.
  const [from, length] = times[file]?.[at] ?? [0, 0];
  return { file: `${books}/sounds/${file}`, from, length };
}

declare global {
  interface Window {
    /** Gives a device without a microphone one. */
    plugIn(): void;
  }
}

/**
 * These types name only the fields that the tests touch; the server's answers may hold more.
 */
interface Sentence {
  en_text: string;
  record_duration: number;
}

interface Question {
  item: { juzi: Sentence[] }[];
  word: { record_duration: number }[];
}

interface Practice {
  order_detail: { id: number; biz: string }[];
  ques_detail: Record<string, object>;
}

/** Changes the questions of a practice on their way to the app. */
const change = (page: Page, edit: (questions: Question[], practice: Practice) => void) =>
  page.route(/get(OralDetails|syncdetail)/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // The edit changes the objects in place, and what it returns is ignored. The list of questions
    // is made beforehand, so one that `addUnknown` adds to the practice is not in it.
    edit(Object.values(json.data.ques_detail), json.data);
    await route.fulfill({ response, json });
  });

/** The server has a type of question that this app doesn't know. */
function addUnknown({ order_detail, ques_detail }: Practice): void {
  // The order and the details must both get the question, joined by the same id.
  order_detail.push({ id: 999_999, biz: '2099' });
  ques_detail[999_999] = { id: 999_999, ques_id: 999_999 };
}

/** How long the student can speak, sentence by sentence in ms. Further sentences are left out. */
function limit(text: Question | undefined, ...times: number[]) {
  const [part] = text?.item ?? [];
  if (!part) return;
  // `limit(text, 3900, 1100)` keeps two sentences, with 3.9 and 1.1 seconds. Don't give more times
  // than the text has sentences: a greater length leaves holes, and the loop below would fail on
  // them.
  part.juzi.length = times.length;
  for (const [at, sentence] of part.juzi.entries()) sentence.record_duration = times[at] ?? 0;
}

/**
 * Only the first question of the practice is limited.
 */
const giveTime = (page: Page, ...times: number[]) =>
  change(page, ([text]) => limit(text, ...times));

/**
 * The first tap opens the choice from the button that shows the present mode. That button may bear
 * the same name as the wanted entry, so the last match is taken.
 */
async function chooseMode(page: Page, mode: '领读' | '速读') {
  await button(page, /^[领速]读$/).click();
  await button(page, mode).last().click();
}

/** The scores that units show in their rings. */
const scores = (page: Page) => page.locator('[data-passed]');
/**
 * `at` counts the rings on the page, not the sentences: one without a score may have no ring. The
 * long limit leaves time for recording and judging.
 */
const expectPassed = (page: Page, at: number, passed: boolean) =>
  expect(scores(page).nth(at)).toHaveAttribute('data-passed', String(passed), { timeout: 15_000 });

test('a text is read in both modes, once more in the summary, and heard in the analysis', async ({
  page,
  say,
}) => {
  await openList(page);
  await change(page, ([text], practice) => {
    limit(text, 3900, 1100);
    addUnknown(practice);
  });
  await say(line(twister));
  await button(page, /^Six Silly/).click();
  await expect(page.getByText('1/2')).toBeVisible();
  await expect(button(page, '播放原音')).toBeVisible();
  await chooseMode(page, '速读');
  // Nothing was tapped to record, so in this mode the sentence must be recorded and judged by
  // itself.
  await expectPassed(page, 0, true);

  await expect(button(page, '答题卡')).toBeVisible({ timeout: 15_000 });
  await expectPassed(page, 1, false);
  // So short a piece holds no speech to speak of, and the app has to say so instead of giving a
  // score.
  await say({ ...line(twister), length: 1 });
  await button(page, '录音').click();
  await expect(button(page, '结束录音')).toBeVisible();
  await page.waitForTimeout(1000);
  await button(page, '结束录音').click();
  await expect(page.getByText('未检测到语音')).toBeVisible();
  // The failed recording must not cost the first sentence its score.
  await expectPassed(page, 0, true);
  // Ends the edit of the questions for later requests. The open practice has its questions
  // already, so the unknown one still follows below.
  await page.unrouteAll();

  // What the student is still saying counts when they go on.
  await say(line(twister, 1));
  await button(page, '录音').click();
  await page.waitForTimeout(2500);
  await goOn(page, '下一题');
  await expect(page.getByText('该题型暂不支持～')).toBeVisible();
  await goOn(page, '下一题');
  await expect(page.getByText('成绩单')).toBeVisible();
  await button(page, '查看解析').click();
  await expectPassed(page, 0, false);
  await button(page, '播放').first().click();
  await expect(button(page, '停止')).toBeVisible();
  // Nobody taps 停止, so it goes away only when the sound has come to its end.
  await expect(button(page, '停止')).toHaveCount(0);

  await button(page, '返回').click();
  await button(page, '返回').click();
  await expect(button(page, /^Six Silly.*\d分/)).toBeVisible();
  // After a reload, the score can't come from the page's memory.
  await page.reload();
  await button(page, /课文跟读/).click();
  await expect(button(page, /^Six Silly.*\d分/)).toBeVisible();
  await button(page, '历史记录').click();
  await button(page, /^Six Silly/).click();
  await expect(page.getByText('成绩单')).toBeVisible();
});

test('words wait for the student, one after the other, and whoever says none is asked before handing in', async ({
  page,
}) => {
  await openList(page, /单词识记/);
  await change(page, ([words], practice) => {
    if (!words) return;
    words.word.length = 2;
    for (const word of words.word) word.record_duration = 1100;
    addUnknown(practice);
  });
  await button(page, /^New Friends 单词/).click();
  await goOn(page, '下一词');
  await expect(page.getByText('2/2')).toBeVisible();
  // Going on without speaking must not leave a recording behind.
  await expect(button(page, '播放录音')).toHaveCount(0);
  await goOn(page, '完成');
  await expect(scores(page)).toHaveCount(0);
  await goOn(page, '下一题');
  await expect(page.getByText('该题型暂不支持～')).toBeVisible();
  await goOn(page, '下一题');
  await expect(page.getByText('还有2个没做，要现在提交吗？')).toBeVisible();
  await button(page, '直接提交').click();
  await expect(page.getByText('成绩单')).toBeVisible();
  await button(page, '返回').click();
  await expect(page.getByText('1/2题')).toBeVisible();
  await expect(button(page, /单词 0分/)).toBeVisible();
});

test('cut off after the first sentence, a practice goes on at the second one', async ({
  page,
  say,
}) => {
  await openList(page);
  await say(line(twister));
  // The first sentence is over soon, and the second lasts a minute, so the reload is sure to fall
  // into the second.
  await giveTime(page, 1100, 60_000);
  await button(page, /^Six Silly/).click();
  await chooseMode(page, '速读');
  await expect(page.getByText('2/2')).toBeVisible({ timeout: 15_000 });
  await page.reload();

  // Listening begins after the reload, so only sounds fetched for the resumed practice are
  // collected.
  const sounds: string[] = [];
  page.on('request', (request) => {
    if (/resource.*mp3/.test(request.url())) sounds.push(request.url());
  });
  await button(page, /课文跟读/).click();
  await button(page, /^Six Silly.*进行中/).click();
  await expect(page.getByText('2/2')).toBeVisible();
  await expect(scores(page)).toHaveCount(1);
  await expect(button(page, '结束录音')).toBeVisible();
  // Checked once the recording runs. A sound fetched by then would mean that the practice had gone
  // back to playing something before the student's turn.
  expect(sounds).toEqual([]);
});

test.describe('the first time, the microphone', () => {
  /** The student has never been asked, and answers the browser's prompt, or there is nothing to ask for. */
  async function start(page: Page, answer: '' | 'NotAllowedError' | 'NotFoundError') {
    // Must come before `openList`, so that the replaced functions are there when the app first
    // loads. The script runs again on each load, which also resets `state`.
    await page.addInitScript((failure) => {
      const listen = navigator.mediaDevices.getUserMedia;
      // Follows what a browser would report: `prompt` at first, then `denied` or `granted` after
      // the first request. A missing device leaves it at `prompt`, as nobody was asked.
      let state = 'prompt';
      navigator.permissions.query = async () => ({ state }) as PermissionStatus;
      // Clearing `failure` lets the next request through, as if a microphone had been connected
      // meanwhile.
      window.plugIn = () => {
        failure = '';
      };
      navigator.mediaDevices.getUserMedia = async (wanted) => {
        if (failure === 'NotAllowedError') state = 'denied';
        if (failure) throw new DOMException('', failure);
        state = 'granted';
        return listen(wanted);
      };
    }, answer as string);
    await openList(page);
    await say(page, line(twister));
    await giveTime(page, 1100, 60_000);
    await button(page, /^Six Silly/).click();
    await chooseMode(page, '速读');
  }

  test('is allowed: the recording starts by itself', async ({ page }) => {
    await start(page, '');
    await expect(page.getByText('2/2')).toBeVisible({ timeout: 15_000 });
    await expect(scores(page)).toHaveCount(1);
  });

  test('is refused: the practice closes, and its progress is kept', async ({ page }) => {
    await start(page, 'NotAllowedError');
    await expect(page.getByText('申请开启【麦克风】权限被拒绝')).toBeVisible();
    // The mark 进行中 is what shows that the progress was kept.
    await expect(button(page, /^Six Silly.*进行中/)).toBeVisible();
  });

  test('is missing: no sentence passes by unheard', async ({ page }) => {
    await start(page, 'NotFoundError');
    await expect(page.getByText('没有找到麦克风')).toBeVisible();
    // The sentence lasts only 1.1 seconds, but without a microphone its time must not run out and
    // lead on to the second.
    await expect(page.getByText('1/2')).toBeVisible();
    await page.evaluate(() => window.plugIn());
    await button(page, '录音').click();
    await expect(page.getByText('2/2')).toBeVisible({ timeout: 15_000 });
  });
});

test('back from another app, there is one question, and the sentence starts again', async ({
  page,
}) => {
  await openList(page);
  // A minute for each sentence keeps the recording from ending by itself during the test.
  await giveTime(page, 60_000, 60_000);
  await button(page, /^Six Silly/).click();
  await chooseMode(page, '速读');
  await expect(button(page, '结束录音')).toBeVisible({ timeout: 10_000 });
  // Leaves and comes back twice, since each return could open a question of its own; together they
  // may show only one.
  for (const front of [false, true, false, true]) await setFront(page, front);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await expect(button(page, '结束录音')).toHaveCount(0);
  await button(page, '继续答题').click();
  await expect(button(page, '结束录音')).toBeVisible({ timeout: 10_000 });
  await expect(page.getByText('1/2')).toBeVisible();

  await page.goBack();
  // Here the question of the back button is open already, and returning to the app must not put a
  // second one on top.
  await setFront(page, false);
  await setFront(page, true);
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await button(page, '确认').click();
  await expect(button(page, /^Six Silly.*进行中/)).toBeVisible();
});

test('a homework waits on its answer sheet; sent back for a low score, it starts afresh', async ({
  page,
  fault,
  say,
}) => {
  await signIn(page);
  await say(line(twister));
  await tab(page, '布置');
  await giveTime(page, 1100, 1100);
  const homework = button(page, /Unit 1 短文跟读/);
  const start = async () => {
    await homework.click();
    await button(page, '开始作答').click();
  };
  await start();
  await chooseMode(page, '速读');
  // An empty sheet, once only: the page reports the failure but still lets the student hand in,
  // and loading again gets the real sheet.
  await fault({ path: '/stu/mentor/sheet', times: 1, reply: reply(0, '', {}) });
  await goOn(page, '完成');
  await expect(page.getByText('呀，页面走丢了~')).toBeVisible();
  await expect(button(page, '交卷并查看结果')).toBeEnabled();
  await button(page, '重新加载').click();
  await expect(page.getByText('已完成(1)')).toBeVisible();

  await page.goBack();
  await expect(homework).toBeVisible();
  await start();
  await button(page, '答题卡').click();
  await page.goBack();
  await button(page, '播放原音').click();
  await goOn(page, '完成');
  await button(page, 'My Desk Mate').click();
  // Both scores come from the first round, so leaving without handing in has lost nothing.
  await expect(scores(page)).toHaveCount(2);
  const refusal = '答案和试卷对不上';
  // Refuses the first handing in only. The student puts it off, opens the homework again, and the
  // second attempt reaches the server with the same answers.
  await fault({ path: '/stu/mentor/create', times: 1, reply: reply(1, refusal) });
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();
  await expect(page.getByRole('dialog', { name: refusal })).toBeVisible();
  await button(page, '稍后再交').click();
  await start();
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();

  await expect(page.getByText('成绩未达标')).toBeVisible();
  await button(page, '立即重练').click();
  await button(page, '开始作答').click();
  await expect(page.getByText('1/2')).toBeVisible();
  // No rings may be left: the new attempt must not take over the scores of the one sent back.
  await expect(scores(page)).toHaveCount(0);
});

test('what can not be loaded says why, and the list still works', async ({ page, fault }) => {
  await openList(page);
  const path = '/stu/practice/getOralDetails';
  const sound = { path: `/resource/practices/${twister}`, reply: { status: 404, body: '' } };
  // One refusal with the server's own words, two answers without usable questions, and a sound
  // that is missing. The middle two share a message, because the app can't use either answer.
  const cases: [fault: Parameters<typeof fault>[0], message: string][] = [
    [{ path, reply: reply(9, '该练习正在修订') }, '该练习正在修订'],
    [{ path, reply: reply(0, '', {}) }, '题目资源获取失败'],
    [{ path, reply: reply(0, '', { order_detail: [7] }) }, '题目资源获取失败'],
    [sound, '资源加载失败'],
  ];
  for (const [fails, message] of cases) {
    const mend = await fault(fails);
    await button(page, /^Six Silly/).click();
    await expect(page.getByText(message)).toBeVisible();
    // The message must be gone before the next round. Two cases in a row have the same text, and a
    // leftover would make the second pass unseen.
    await expect(page.getByText(message)).toHaveCount(0);
    await mend();
  }
  await button(page, /^Six Silly/).click();
  // With every fault lifted, the practice opens with all three sentences of the unedited text.
  await expect(page.getByText('1/3')).toBeVisible();
});

test('texts show their quotation marks, and long words stay on the page', async ({ page }) => {
  await openList(page);
  const long = 'pneumonoultramicroscopicsilicovolcanoconiosis';
  await change(page, ([text]) => {
    const [sentence] = text?.item[0]?.juzi ?? [];
    // The server sends quotation marks as entities, and the page must show the signs themselves.
    if (sentence) sentence.en_text = `&quot;${long}&quot;, she said.`;
  });
  await button(page, /^Six Silly/).click();
  const text = page.getByText(`"${long}", she said.`);
  await expect(text).toBeVisible();
  const box = await text.boundingBox();
  // The right edge is what counts, x plus width. The long word offers no place to break, so it
  // would run over the edge unless the page forces a break.
  expect(box && box.x + box.width).toBeLessThan(390);
});

test('the practices always belong to the unit that is named', async ({ page, fault }) => {
  await openList(page);
  const choose = async (shown: string, unit: string) => {
    await button(page, shown).click();
    await button(page, unit).click();
  };
  // Slows only the request for Unit 2, so its list arrives after that of Unit 3 and must be
  // dropped.
  await fault({ path: '/stu/syncAi/getQuesList', times: 1, delay: 1500 });
  await choose('Unit 1 New Friends', 'Unit 2 My Day');
  await choose('Unit 2 My Day', 'Unit 3 Food We Like');
  await expect(page.getByText('Lucky Dumplings')).toBeVisible();
  await page.waitForTimeout(1500);
  // Looks again after the late answer is due; the first look may have come before it.
  await expect(page.getByText('Lucky Dumplings')).toBeVisible();
  await expect(page.getByText('Up So Early')).toHaveCount(0);
});

test('a book without units can be changed again', async ({ page }) => {
  await signIn(page);
  await button(page, '七年级上册').click();
  await button(page, /七年级下册/).click();
  await expect(page.getByText('暂无内容~')).toBeVisible();
  // An empty list must not take away the button for changing the book, or the student would be
  // stuck there.
  await button(page, '七年级下册').click();
  await button(page, /七年级上册/).click();
  await expect(button(page, /课文跟读/)).toBeVisible();
});
