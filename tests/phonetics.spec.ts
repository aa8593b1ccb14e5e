/*
 * Takes one sound through its whole lesson: film, recording, reading in a word, result and
 * explanation. The server's lesson is cut down to a single word on its way to the app, and `say`
 * decides what the microphone hears at each step. Along the way, the test checks that recording
 * and playing a word each stop the film.
 */
import { button, expect, showAll, signIn, test } from './road.ts';

const content = 'server/content/phonetics';

interface Lesson {
  words: object[];
  sentence: object[];
}

test('a sound is learned, then read in words; a wrong one is named and explained', async ({
  page,
  say,
}) => {
  await signIn(page);
  await button(page, '/iː/').waitFor();
  await showAll(page, '音标专练');
  await page.getByRole('tab', { name: '辅音' }).click();
  // Must be in place before the sound is tapped, because the lesson is changed while it is being
  // fetched.
  await page.route('**/getOralDetails*', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const { text } of Object.values<{ text: Lesson }>(json.data.ques_detail)) {
      // "think", of which the student makes "sink".
      text.words = text.words.slice(1, 2);
      text.sentence = [];
    }
    await route.fulfill({ response, json });
  });
  await button(page, '/θ/').click();

  const film = page.locator('video');
  const isPlaying = () => film.evaluate((video: HTMLVideoElement) => !video.paused);
  await expect.poll(isPlaying).toBe(true);
  // Who stops the film on the whole screen still sees it there.
  await film.evaluate((video) => video.requestFullscreen());
  await film.evaluate((video: HTMLVideoElement) => video.pause());
  // Gives the page time to leave the whole screen by mistake; a check right after the pause could
  // pass too early.
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => document.fullscreenElement?.tagName)).toBe('VIDEO');
  await page.evaluate(() => document.exitFullscreen());
  await film.evaluate((video: HTMLVideoElement) => video.play());
  // The way on stays closed until the sound has been recorded.
  await expect(button(page, '下一步')).toHaveCount(0);
  await say({ file: `${content}/words/three.mp3` });
  await button(page, '录音').click();
  await expect(button(page, '结束录音')).toBeVisible();
  expect(await isPlaying()).toBe(false);
  // Nobody taps 结束录音, so the recording has to end by itself.
  await expect(button(page, '播放录音')).toBeVisible();

  // Set before going on, since the word is recorded without another tap on 录音.
  await say({ file: `${content}/words/sink.mp3` });
  await button(page, '下一步').click();
  await expect(page.getByText('以下音标发音待提升：')).toBeVisible();
  // Matches the sound with its score, such as `/θ/45分`, so the button is taken from the row of
  // this sound.
  const row = page.getByText(/^\/θ\/\d+分/);
  await row.getByRole('button', { name: '查看发音讲解' }).click();
  await expect(page.getByText('词汇拓展')).toBeVisible();
  await film.evaluate((video: HTMLVideoElement) => video.play());
  await button(page, 'tooth').click();
  expect(await isPlaying()).toBe(false);
  // Whoever wants to complain holds the title.
  await page.getByRole('heading', { name: '发音讲解' }).click({ delay: 3200 });
  await expect(page.getByRole('dialog', { name: '诊断信息' })).toContainText('uid: 1001');
  await button(page, '关闭').click();
  await page.goBack();

  await button(page, '完成').click();
  await expect(page.locator('[data-passed]')).toHaveCount(1);
  await button(page, '完成').click();
  await expect(page.getByText('成绩单')).toBeVisible();
  await button(page, '返回').click();
  // Back in the list, the sound's own button must now end with a score.
  await expect(button(page, /^\/θ\/.*分$/)).toBeVisible();
});
