/*
 * Leads a student through choosing a coach, picking a topic, talking and looking back at earlier
 * talks. The tests delay or refuse single answers through `fault` to see that late ones don't
 * disturb the page and that failed ones can be asked for again. Handles such as `mend` and `hurry`
 * lift a fault before the next part, which needs normal answers.
 */
import { button, expect, reply, setFront, signIn, tab, test } from './road.ts';

test('a new student chooses a coach, talks about a topic and finds it again', async ({
  page,
  fault,
}) => {
  await signIn(page);
  await tab(page, '口语家教');
  await button(page, 'Poppy').click();
  // The choice is saved, and what there is to talk about doesn't come.
  await fault({ path: '/stu/spoken/statsV1', times: 1, reply: reply(7, '请稍后再试') });
  await button(page, '确定').dblclick();
  // Only one answer was refused, so loading again gets through.
  await button(page, '重新加载').click();
  await button(page, '查看全部').last().dblclick();

  // The topics of a tag come late, when another one is chosen already.
  const tags = page.getByRole('tab');
  const mend = await fault({ path: '/stu/chatTopic/search', delay: 1500, times: 1 });
  // The first of these two searches is answered after 1500 ms, the second at once. The music topic
  // is checked before and after that wait, as the late answer mustn't replace the list.
  await tags.nth(1).click();
  await tags.nth(2).click();
  await expect(button(page, '音乐')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(button(page, '音乐')).toBeVisible();
  await mend();

  // Back ends the waiting, and nothing else.
  const hurry = await fault({ path: '/stu/chat/start', delay: 1500 });
  await button(page, '音乐').click();
  await expect(page.getByText('加载中')).toBeVisible();
  await page.goBack();
  // Two seconds outlast the delay of 1500 ms, so a talk that still opened after the step back
  // would show here.
  await page.waitForTimeout(2000);
  await expect(page.getByText('加载中')).toBeHidden();
  await expect(button(page, '音乐')).toBeVisible();
  await hurry();

  // The page's own request supplies the talk's number and the headers for the post below, so that
  // the server takes it as coming from this student.
  const opened = page.waitForRequest('**/stu/chat/get?*');
  await button(page, '音乐').dblclick();
  await expect(button(page, '点击录音')).toBeVisible();
  // The student says something.
  const { url, headers } = await opened.then((request) => ({
    url: new URL(request.url()),
    headers: request.headers(),
  }));
  const chat_id = Number(url.searchParams.get('id'));
  await page.request.post('/stu/chatRecord/create', { headers, data: { chat_id, text: 'Rock!' } });

  await page.goBack();
  // The posted sentence makes this a talk that was held, so the topic now carries the mark for the
  // last one practised.
  await expect(button(page, '上次练过 音乐')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('今日对话轮次')).toBeVisible();
  await expect(page.locator('dd')).toHaveText(['1', '1', /min/]);
});

test('an earlier talk that didn’t come at first is all there after one tap', async ({
  page,
  fault,
}) => {
  const speaker = { nickname: 'Poppy', avatar: '' };
  const replies = {
    '/stu/chat/history': { data: [{ id: 1, finish_time: 1, duration: 65 }] },
    '/stu/chat/get': { id: 1, voice: speaker, student_info: speaker },
    '/stu/chatRecord/list': { data: [{ id: 1, content: { text: 'I like rock!' } }] },
  };
  await signIn(page);
  await tab(page, '口语家教');
  await button(page, 'Poppy').click();
  await button(page, '确定').click();
  for (const [path, data] of Object.entries(replies)) {
    // The first request for each path uses up the refusal; the lasting answer serves the repeat.
    // Hence one tap on reload for the list and one for the talk.
    await fault({ path, times: 1, reply: reply(7, '请稍后再试') });
    await fault({ path, reply: reply(0, '', data) });
  }
  await button(page, '对话历史').click();
  await button(page, '重新加载').click();
  await button(page, /对话时长：1min 5s/).click();
  await button(page, '重新加载').click();
  await expect(page.getByText('I like rock!')).toBeVisible();
});

test('a talk of today is one of yesterday for whoever comes back the next day', async ({
  page,
  fault,
}) => {
  // `finish_time` counts seconds, while `Date.now()` gives milliseconds.
  const talk = { id: 1, finish_time: Math.trunc(Date.now() / 1000) };
  await fault({ path: '/stu/chat/history', reply: reply(0, '', { data: [talk] }) });
  await signIn(page);
  await tab(page, '口语家教');
  await button(page, 'Poppy').click();
  await button(page, '确定').click();
  await button(page, '对话历史').click();
  await expect(page.getByRole('heading', { name: '今天' })).toBeVisible();
  await setFront(page, false);
  // Moves the date on by 24 hours without firing timers, so it is the return to the front that has
  // to renew the heading.
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await setFront(page, true);
  await expect(page.getByRole('heading', { name: '昨天' })).toBeVisible();
});
