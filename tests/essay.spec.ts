/*
 * Has an essay photographed, read, changed and corrected, once from the entry for essays and once
 * as a question within a paper. In both tests the text has to outlive reloads and refused
 * requests, so each disturbance is followed by a look at the text field. photograph takes the
 * picture and hands it in, and expectText waits until its text has been read. Faults are set up
 * just before the step they are meant for, and lifted before the step that has to succeed.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { installCamera, see } from './camera.ts';
import { changePaper, openSetOfAllTypes, toSetOfAllTypes } from './papers.ts';
import { button, expect, reply, setFront, signIn, test } from './road.ts';

/**
 * Read once when the tests are loaded; the path counts from the directory they are started in.
 */
const photo = `data:image/jpeg;base64,${readFileSync('tests/essay.jpg', 'base64')}`;
const essay = (page: Page) => page.getByRole('textbox', { name: '作文' });

/** Photographs the page and hands the picture in. */
async function photograph(page: Page) {
  await see(page, photo);
  await button(page, '拍照').click();
  await button(page, '确定').click();
}

async function expectText(page: Page) {
  // The first photo takes the server some time.
  await expect(essay(page)).toHaveValue(/She have long black hair/, { timeout: 60_000 });
}

test('an essay on paper comes back corrected, also after a refusal, and stays in the history', async ({
  page,
  fault,
}) => {
  await installCamera(page);
  await signIn(page, '13800000007');
  await button(page, '作文批改').click();
  await button(page, '六级写作批改').click();
  // Some phones need a moment to find their camera.
  await button(page, '拍照批改').dblclick();
  await button(page, '返回').click();
  await photograph(page);
  await expectText(page);

  // What was read can be changed, and neither a crash nor a refusal takes anything of it away.
  await essay(page).press('Control+End');
  // Control+End goes behind the last line of the whole text, so the new sentence is added at its
  // end and splits nothing that was read.
  await essay(page).pressSequentially(' She like music.');
  await page.reload();
  await button(page, '作文批改').click();
  await button(page, '拍照批改').click();
  await button(page, '查看记录').click();
  await expect(essay(page)).toHaveValue(/She like music\./);
  // The refusal stays until accept is called, so the text can be checked after it and the same
  // button tried again.
  const accept = await fault({
    path: '/stu/writing/addUserRecord',
    reply: reply(1, '今天的批改次数用完了'),
  });
  await button(page, '已检查无误，提交批改').click();
  await expect(page.getByText('今天的批改次数用完了')).toBeVisible();
  await button(page, '取消').click();
  await expect(essay(page)).toHaveValue(/She like music\./);
  await accept();
  await button(page, '已检查无误，提交批改').click();

  await expect(page.getByText('/15分')).toBeVisible({ timeout: 60_000 });
  // A tap on what is underlined says how it is right.
  await expect(page.getByText('→ has')).toBeHidden();
  // An exact match takes only the element whose whole text is this word, not the sentences that
  // contain it.
  await page.getByText('have', { exact: true }).click();
  await expect(page.getByText('→ has')).toBeVisible();
  await page.getByRole('tab', { name: '详细分析' }).click();
  await expect(page.getByText('修改后：likes')).toBeVisible();
  await page.getByRole('tab', { name: '修改润色' }).click();
  await expect(page.getByText('改写后：She has long black hair and big eyes.')).toBeInViewport();

  await button(page, '返回').click();
  await expect(button(page, '六级写作批改')).toHaveAttribute('aria-pressed', 'true');
  await button(page, '历史记录').click();
  // Who doesn't want to wait for a correction stays in the history.
  await fault({ path: '/stu/writing/getUserRecordInfo', times: 1, drop: 'silence' });
  const card = page.getByRole('button', { name: /^My Best Friend.*得分.*完成/ });
  await card.click();
  await expect(page.getByText('加载中')).toBeVisible();
  await page.goBack();
  await card.click();
  await expect(page.getByText('学生答案:')).toBeVisible();
  await expect(page.getByText('/15分')).toBeVisible();
});

test('an essay in a paper outlives a crash and a refusal, is photographed instead, and comes back corrected', async ({
  page,
  fault,
}) => {
  const open = async () => {
    await page.getByRole('listitem').getByRole('button', { name: '九年级英语阅读' }).click();
    await button(page, '开始作答').click();
  };
  await installCamera(page);
  await openSetOfAllTypes(page);
  await changePaper(page, 3304, { only: ({ biz }) => biz === '3005' });
  await open();
  await button(page, '手动输入').click();
  // Stops in the middle of a word. After the reload, 'gs.' is typed behind it, so the restored
  // text has to go on exactly where it ended.
  await essay(page).pressSequentially('My aunt teached me to make dumplin');

  await page.reload();
  await toSetOfAllTypes(page);
  await open();
  await button(page, '继续作答').click();
  await button(page, /^拍照批改/).click();
  await button(page, '查看记录').click();
  await expect(essay(page)).toHaveValue('My aunt teached me to make dumplin');
  await essay(page).press('End');
  await essay(page).pressSequentially('gs.');
  // Whoever comes back from another app to the answer sheet isn't asked to leave the essay under it.
  await button(page, '答题卡').click();
  await expect(button(page, '交卷并查看结果')).toBeVisible();
  await setFront(page, false);
  await setFront(page, true);
  await button(page, '返回').click();
  await page.goBack();
  await button(page, '确认').click();

  await open();
  await button(page, '继续作答').click();
  await button(page, /^拍照批改/).click();
  await button(page, '确认拍照').click();
  // Whoever takes the photo back gets nothing of it, also where the screen is small.
  await page.setViewportSize({ width: 360, height: 640 });
  const late = reply(0, '', 'The text of the first photo.');
  await fault({ path: '/stu/writing/getResult', times: 1, delay: 2000, reply: late });
  // The wait begins before the photo is taken, or the request could slip by unseen. Once it has
  // been sent, the one delayed reply belongs to the first photo, and the second photo gets the
  // server's own answer.
  const asked = page.waitForRequest('**/stu/writing/getResult');
  await photograph(page);
  await asked;
  await expect(button(page, '取消')).toBeInViewport();
  await button(page, '取消').click();
  await button(page, '重拍').click();
  await photograph(page);
  // Had the late reply won, the field would hold the text of the first photo and this would fail.
  await expectText(page);
  await essay(page).press('Control+End');
  await essay(page).pressSequentially(' She teached me to make dumplings.');
  const accept = await fault({ path: '/stu/exam/create', reply: reply(1, '服务器正忙') });
  await button(page, '已检查无误，提交批改').click();
  await button(page, '交卷并查看结果').click();
  await expect(page.getByText('服务器正忙')).toBeVisible();
  await button(page, '稍后再交').click();
  await accept();

  await open();
  await button(page, '继续作答').click();
  await button(page, /^手动输入/).click();
  // With the s flag the dot also matches line breaks, so the pattern spans the whole essay: its
  // title comes first, and the sentence typed last ends it.
  await expect(essay(page)).toHaveValue(/^My Best Friend\n.*dumplings\.$/s);
  await button(page, '已检查无误，提交批改').click();
  await button(page, '交卷并查看结果').click();
  await button(page, '查看解析').click({ timeout: 60_000 });
  await expect(page.getByText('/20分')).toBeVisible();
  await page.getByRole('tab', { name: '修改润色' }).click();
  await expect(page.getByText('改写后：She taught me to make dumplings.')).toBeVisible();
});
