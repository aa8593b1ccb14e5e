/*
 * Plays through listening practices, dictations and a mixed homework as a student would, with an
 * eye on what is sounding at each moment. Players are watched from before each test, so a test can
 * ask whether a recording plays, how fast, and whether it falls silent when the student leaves.
 * Answers are typed, interrupted by reloads and handed in, and the score at the end shows which of
 * them were kept and accepted.
 */
import type { Page } from '@playwright/test';
import { hear, sounding, watchPlayers } from './players.ts';
import { goOn, openList } from './practices.ts';
import { button, expect, setFront, signIn, tab, test } from './road.ts';

test.beforeEach(({ page }) => watchPlayers(page));

const fields = (page: Page) => page.getByRole('textbox');
async function wordProgress(page: Page, progress: string) {
  await expect(page.getByText(progress, { exact: true })).toBeVisible();
  // A tap right after the last word may still be meant for that one.
  await page.waitForTimeout(500);
}

test('a long recording is under the student’s hands, and silent once they have gone', async ({
  page,
}) => {
  await openList(page, /听力专练/);
  await button(page, 'The Lost Glasses').click();
  await expect(page.getByText('听对话，选出最佳答案。')).toBeVisible();
  // Nothing may play by itself; loop and speed are set while it is still silent and must hold once
  // it starts.
  expect(await sounding(page)).toEqual([]);

  await button(page, '循环播放').click();
  await button(page, '播放速度').click();
  await button(page, '播放').click();
  await hear(page, 0.5);
  // Exactly one player may sound. One press on the speed button gives 1.25.
  expect(await sounding(page)).toMatchObject([{ playbackRate: 1.25, loop: true }]);
  const track = await page.getByLabel('播放进度').boundingBox();
  if (!track) throw new Error('there is no track');
  // Turns a share of the track into a point on its middle line: 0.8 lies four fifths of the way
  // from the left.
  const at = (share: number) =>
    [track.x + track.width * share, track.y + track.height / 2] as const;
  await page.mouse.move(...at(0.05));
  await page.mouse.down();
  await page.mouse.move(...at(0.8), { steps: 5 });
  // The thumb is already at 80%, but the recording must not jump while the mouse button is held,
  // only once it is let go.
  expect((await sounding(page))[0]?.currentTime).toBeLessThan(15);
  await page.mouse.up();
  await hear(page, 25);

  await button(page, '答题卡').click();
  await expect(button(page, '交卷并查看结果')).toBeVisible();
  expect(await sounding(page)).toEqual([]);
  await button(page, '返回').click();
  await button(page, '播放').click();
  await hear(page, 25);
  // Going to the background must silence the recording, and coming back leaves it to the student
  // to play it again.
  await setFront(page, false);
  expect(await sounding(page)).toEqual([]);
  await setFront(page, true);
  await button(page, '继续答题').click();
  await button(page, '播放').click();
  await hear(page, 25);
  await page.goBack();
  await button(page, '确认').click();
  await expect(button(page, /The Lost Glasses.*进行中/)).toBeVisible();
  expect(await sounding(page)).toEqual([]);
});

test('questions about recordings survive a crash, and are looked over before they are handed in', async ({
  page,
}) => {
  await openList(page, /听力专练/);
  await button(page, 'Club Day').click();
  // Capitals and the trailing space are kept as typed and still count as right, as the score below
  // shows.
  await fields(page).first().fill('FRIDAY ');
  await fields(page).nth(1).fill('20');
  await page.reload();
  await button(page, /听力专练/).click();
  await button(page, /Club Day.*进行中/).click();
  await expect(fields(page).first()).toHaveValue('FRIDAY ');
  await goOn(page, '完成');
  // Two of four fields are filled. Adding "cake" to the fourth makes three done, with the third
  // still blank.
  await expect(page.getByText('未完成(2)')).toBeVisible();
  await button(page, '4').click();
  await fields(page).nth(3).fill('cake');
  await button(page, '答题卡').click();
  await expect(page.getByText('已完成(3)')).toBeVisible();
  await button(page, '继续作答').click();
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();
  // "FRIDAY " and "cake" are right, 20 is wrong and one is blank: two of four make 50.
  await expect(page.getByText('50分/100分')).toBeVisible();
  await button(page, '查看解析').click();
  await expect(page.getByText('我的答案：20')).toBeVisible();
  await expect(page.getByText('正确答案：12/twelve')).toBeVisible();
});

test('a dictation keeps up with a fast writer, skips no word, and can be corrected in the end', async ({
  page,
}) => {
  await openList(page, /单词识记/);
  await button(page, 'New Friends 听写').click();
  await wordProgress(page, '1/6');
  await expect(fields(page)).toBeFocused();
  await hear(page, 0.1);
  // Typed without a pause between words, so each Enter must have the next field ready. The
  // misspelt "glases" is put right at the end.
  for (const word of ['library', 'notebook', 'glases']) {
    await page.keyboard.type(word, { delay: 60 });
    await page.keyboard.press('Enter');
  }
  await wordProgress(page, '4/6');
  // A double click may move on by one word only, from 4 to 5; the fourth stays blank.
  await button(page, '下一词').dblclick();
  await wordProgress(page, '5/6');
  await page.keyboard.type('UPSTAIRS ');
  await page.waitForTimeout(500);
  await page.reload();
  await button(page, /单词识记/).click();
  await button(page, /听写.*进行中/).click();
  await expect(fields(page)).toHaveValue('UPSTAIRS ');
  await button(page, '下一词').click();
  await wordProgress(page, '6/6');
  await button(page, '完成').click();
  await expect(fields(page)).toHaveCount(6);
  // nth counts from zero, so this is the third word, the misspelt one.
  await fields(page).nth(2).fill('glasses');
  await button(page, '播放').nth(2).click();
  await hear(page, 0.1);
  await goOn(page, '完成');
  await button(page, '直接提交').click();
  // Library, notebook, the corrected glasses and upstairs are right: 4 of 6 make 66.7. The fourth
  // and sixth words are the two shown as unanswered below.
  await expect(page.getByText('66.7分/100分')).toBeVisible();
  await button(page, '查看解析').click();
  await expect(page.getByText('未作答')).toHaveCount(2);
});

test('homework to hear, write and answer aloud is sent back until it is good enough', async ({
  page,
  say,
}) => {
  await signIn(page);
  await tab(page, '布置');
  const homework = button(page, /Unit 1 听力与听写/);
  await homework.click();
  await expect(page.getByText('听后回答3题')).toBeVisible();
  await button(page, '开始作答').click();
  // Used for both attempts. Waiting for an option that isn't pressed also proves that the second
  // attempt starts without the answers of the first.
  const choose = async () => {
    await expect(button(page, /Blue\./)).toHaveAttribute('aria-pressed', 'false');
    // An answer that comes at once was meant for another page.
    await page.waitForTimeout(500);
    for (const option of [/Blue\./, /Nora's notebook/, /On his head/]) {
      await button(page, option).click();
    }
  };
  await choose();
  await goOn(page, '下一题');
  // Going forward and back again must not lose the chosen answers.
  await goOn(page, '上一题');
  await expect(button(page, /Blue\./)).toHaveAttribute('aria-pressed', 'true');
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();
  // Only the three choices were answered, all of them right. That isn't enough, so the homework
  // offers a retry instead of being done.
  await expect(page.getByText('本次得分25分')).toBeVisible();
  await button(page, '立即重练').click();

  await button(page, '开始作答').click();
  await choose();
  await goOn(page, '下一题');
  for (const [at, text] of ['Friday', 'twelve', 'shoes', 'cake'].entries()) {
    await fields(page).nth(at).fill(text);
  }
  await goOn(page, '下一题');
  for (const word of ['library', 'notebook', 'glasses', 'basketball', 'upstairs', 'laugh']) {
    await page.keyboard.type(word, { delay: 60 });
    await page.keyboard.press('Enter');
  }
  await goOn(page, '下一题');

  // Has to come before the recording starts, since a microphone takes the words that are current
  // when it is opened. The stretch runs from 3.755 to 6.055 seconds of the file.
  await say({
    file: 'server/content/books/sounds/my-brother-ben-is-d063f2.mp3',
    from: 3755,
    length: 2300,
  });
  await button(page, '播放').click();
  await hear(page, 0.1);
  await button(page, '录音').click();
  await expect(button(page, '结束录音')).toBeVisible();
  await expect(button(page, '播放')).toBeVisible();
  // Leaves time for the 2.3 seconds of speech; stopping much earlier would cut off its end.
  await page.waitForTimeout(2500);
  await button(page, '结束录音').click();
  await expect(page.getByText('已完成')).toBeVisible();
  // The spoken answer has to outlast a reload and still count as done when the homework is opened
  // again.
  await page.reload();
  await tab(page, '布置');
  await homework.click();
  await button(page, '开始作答').click();
  await expect(page.getByText('已完成')).toBeVisible();
  await button(page, '答题卡').click();
  await button(page, '交卷并查看结果').click();
  await expect(page.getByText('成绩单')).toBeVisible();
  await button(page, '返回').click();
  // With every part answered the homework is good enough and leaves the list, unlike after the
  // first attempt.
  await expect(homework).toHaveCount(0);
});
