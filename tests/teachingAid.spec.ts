/*
 * Follows a teaching aid from the choice of a book to its recordings, exercises and scores, and
 * then through a lost network. `openUnit` brings a fresh browser to the unit's list; from there,
 * `hear` and `sounding` check the players that `watchPlayers` observes. The long test runs in one
 * session on purpose, since later steps rely on the book, the answers and the score left by
 * earlier ones.
 */
import type { Page } from '@playwright/test';
import { hear, sounding, watchPlayers } from './players.ts';
import { goOn } from './practices.ts';
import { button, expect, fillLogin, signIn, signOut, tapLogin, test } from './road.ts';

// Runs ahead of each test's `signIn`, so the players are watched from the app's first load.
test.beforeEach(({ page }) => watchPlayers(page));

const openAid = (page: Page) => button(page, /教辅练习/).click();

/** From a fresh browser to the first unit of a book that the student chooses. */
async function openUnit(page: Page, phone?: string) {
  await signIn(page, phone);
  await openAid(page);
  await button(page, /七年级上册/).click();
  await button(page, /New Friends/).click();
}

const story = '听力故事：The Boy in the Green Cap';
const dialogue = '情景对话：Lost on the First Day';

test('a teaching aid is chosen once; its recordings, exercises and papers are a tap away', async ({
  page,
}) => {
  await openUnit(page);
  await button(page, `播放，${story}`).click();
  await hear(page, 0.5);
  // Playwright clicks the centre of an element, so this jumps to about the middle of the
  // recording.
  await page.getByLabel('播放进度').click();
  await hear(page, 55);
  await button(page, `暂停，${story}`).click();
  expect(await sounding(page)).toEqual([]);
  // Playing goes on where it was paused, not from the start.
  await button(page, `播放，${story}`).click();
  await hear(page, 55);
  await button(page, `播放，${dialogue}`).click();
  // The other recording begins at its own start: below 10, while the first one stood at 55 or so.
  // One progress bar is left, so the first has given up its own.
  await expect.poll(async () => (await sounding(page))[0]?.currentTime).toBeLessThan(10);
  await expect(page.getByLabel('播放进度')).toHaveCount(1);

  await button(page, '两分钟热身：读一读，听一听').click();
  await expect(page.getByText('一、朗读')).toBeVisible();
  expect(await sounding(page)).toEqual([]);
  await page.goBack();

  await button(page, 'The Boy in the Green Cap').click();
  await expect(page.getByText('听故事，选出最佳答案。')).toBeVisible();
  // An answer that comes at once was meant for another page.
  await page.waitForTimeout(600);
  // Both answers are given before the practice is left, and must still count after it is resumed:
  // 66.7 is two thirds of 100.
  for (const right of ['At the school gate.', 'A hat and dark glasses.']) {
    await page.getByText(right).click();
  }
  await page.goBack();
  await button(page, '确认').click();
  await button(page, /Green Cap.*进行中/).click();
  await goOn(page, '答题卡');
  await button(page, '交卷并查看结果').click();
  await expect(page.getByText('66.7分/100分')).toBeVisible();
  await button(page, '返回').click();
  await expect(button(page, /Green Cap.*66.7分/)).toBeVisible();

  await button(page, `播放，${story}`).click();
  await hear(page, 0.1);
  await button(page, '返回').click();
  expect(await sounding(page)).toEqual([]);
  await button(page, '历史记录').click();
  await expect(button(page, /The Boy.*第2课时/)).toBeVisible();

  // After a reload the unit is there without choosing a book again. The other student below has to
  // choose, so the choice isn't shared between accounts.
  await page.reload();
  await openAid(page);
  await expect(button(page, /New Friends/)).toBeVisible();
  await button(page, '返回，教辅练习').click();
  await signOut(page);
  await button(page, '清除').last().click();
  await fillLogin(page, '13800000007');
  await tapLogin(page);
  await openAid(page);
  await expect(page.getByText('选择教辅')).toBeVisible();
});

test('a list opens without the recordings that a lost network has kept back, and fetches them later', async ({
  page,
}) => {
  let fetched = 0;
  const recordings = /\/resource\/practices\/.*\.mp3$/;
  await page.route(recordings, (route) => {
    fetched += 1;
    // One request gets through and later ones fail. The steps below count on the story being asked
    // for first, as it plays while the dialogue doesn't.
    return fetched === 1 ? route.continue() : route.abort('internetdisconnected');
  });
  await openUnit(page, '13800000005');
  await expect(page.getByText('资源加载失败')).toBeVisible();
  await button(page, `播放，${story}`).click();
  await hear(page, 0.1);
  await button(page, `播放，${dialogue}`).click();
  await expect(page.getByText('播放失败')).toBeVisible();
  expect(await sounding(page)).toEqual([]);

  // With the network back, a tap fetches the dialogue. Then every recording is blocked and the
  // page reloaded, so what sounds at the end has to come from what the app kept.
  await page.unroute(recordings);
  await button(page, `播放，${dialogue}`).click();
  await hear(page, 0.1);
  await page.route(recordings, (route) => route.abort());
  await page.reload();
  await openAid(page);
  await button(page, /New Friends/).click();
  await button(page, `播放，${dialogue}`).click();
  await hear(page, 0.1);
});
