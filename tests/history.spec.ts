/*
 * Walks through the app as a student to check what its history shows after lessons, exams, papers
 * and practices, and how its list loads. The tests do real work through the shared helpers first
 * and then look for it under 历史记录 or among the attempts of a paper. Where the server has to answer
 * in a special way, such as an unfinished score or a refused page, the test puts its own reply in
 * place before it opens the page that asks for it.
 */
import type { Page } from '@playwright/test';
import { changePaper, choose, openSet, papers, start } from './papers.ts';
import { goOn, openList } from './practices.ts';
import { button, expect, reply, setFront, signIn, tab, test } from './road.ts';

interface Task {
  homework: RegExp;
  paper: number;
  /** The one question that is asked, and the answer that is chosen. */
  question: number;
  option: RegExp;
}

/** Answers a homework of a single question. */
async function doHomework(page: Page, { homework, paper, question, option }: Task) {
  // The paper is cut down before the homework is opened, so that one answer is enough to reach its
  // end.
  await changePaper(page, paper, { only: ({ id }) => id === question });
  await button(page, homework).click();
  await button(page, /^开始作答/).click();
  await choose(button(page, option));
  // Waits up to 30 seconds for the button to become clickable before giving up.
  await button(page, '下一题').click({ timeout: 30_000 });
}

/**
 * Waits for the report first, so a missing report fails here and not at some later step.
 */
async function leaveReport(page: Page) {
  await expect(page.getByRole('heading', { name: '成绩单' })).toBeVisible();
  await button(page, '返回').click();
}

test('what was done in a lesson and in the computer room is found in its history, with its report', async ({
  page,
}) => {
  await signIn(page);
  await tab(page, '布置');
  await doHomework(page, { homework: /课堂练习/, paper: 3102, question: 310203, option: /7:30/ });
  await leaveReport(page);
  await doHomework(page, { homework: /机房考试/, paper: 3103, question: 310302, option: /C/ });
  await button(page, '交卷并查看结果').click();
  await leaveReport(page);

  await button(page, '历史记录').click();
  await expect(page.getByText('暂无记录')).toBeVisible();
  await page.getByRole('tab', { name: '课堂练习' }).click();
  await button(page, /授课时间/).click();
  // The list has to match in number and order. Only the listening question was answered, so it has
  // its 2 points and both reading parts stand at 0.
  await expect(page.getByRole('main').getByRole('button')).toHaveText([
    /单词朗读0分\/2分/,
    /句子跟读0分\/6分/,
    /听后选择2分\/2分/,
  ]);
  await button(page, '返回').click();
  await page.getByRole('tab', { name: '机房考试' }).click();
  await button(page, /得分: 1\/20分/).click();
  await expect(page.getByRole('heading', { name: '听后判断' })).toBeVisible();
  await button(page, '再做一次').click();
  await expect(page.getByText('最近得分:1/20分')).toBeVisible();
});

test('who does a paper again from its history finds the new attempt there', async ({ page }) => {
  await openSet(page);
  await changePaper(page, 3102, { only: ({ id }) => id === 310203 });
  // Ends on the report and leaves going back to the caller, because the first attempt and the
  // second are both followed by 返回.
  const answer = async () => {
    await button(page, '练习模式').click();
    await choose(button(page, /7:30/));
    await button(page, '下一题').click({ timeout: 30_000 });
    await expect(page.getByRole('heading', { name: '成绩单' })).toBeVisible();
  };
  // nth counts from zero, so this is the second paper of the set.
  await papers(page).nth(1).click();
  await answer();
  await button(page, '返回').click();
  await papers(page).nth(1).click();
  await button(page, /最近得分/).click();
  await button(page, /第1次/).click();
  await button(page, '再做一次').click();
  await answer();
  await button(page, '返回').click();
  await expect(button(page, /第2次/)).toBeVisible();
});

test('who does a practice again from its history finds the new attempt there', async ({ page }) => {
  await openList(page, /听力专练/);
  await button(page, 'Club Day').click();
  const answer = async (text: string) => {
    await page.getByRole('main').getByRole('textbox').first().fill(text);
    await goOn(page, '完成');
    await button(page, '交卷并查看结果').click();
    await leaveReport(page);
  };
  await answer('Friday');
  await button(page, '历史记录').click();
  await button(page, /^Club Day/).click();
  // Question 4 was left blank, and opening it by its number has to bring its right answer into
  // view, not just onto the page.
  await button(page, '4').click();
  await expect(page.getByText('正确答案：cake')).toBeInViewport();
  await button(page, '返回').click();
  await button(page, '再做一次').click();
  await answer('Sunday');
  // Newest first: "Sunday" is wrong and gets 0, while the earlier "Friday" is one right answer of
  // four and gets 25.
  await expect(button(page, /^Club Day/)).toHaveText([/Day0分/, /Day25分/]);
});

test('a report that wasn’t scored yet is complete for whoever comes back to the app', async ({
  page,
}) => {
  await openSet(page);
  await changePaper(page, 3102, { only: ({ id }) => id === 310203 });
  await page.route('**/exam/recordans', async (route) => {
    const response = await route.fetch();
    // Takes the real reply apart and changes nothing but finish_status, so the report is otherwise
    // the server's own. The name reply hides the imported helper inside this handler.
    const { data, ...reply } = await response.json();
    await route.fulfill({ response, json: { ...reply, data: { ...data, finish_status: 1 } } });
  });
  await start(page, '练习模式', 1);
  await choose(button(page, /7:30/));
  await button(page, '下一题').click({ timeout: 30_000 });
  await expect(page.getByText('评分中')).toBeVisible();
  // From here on the server's own answer comes through. This has to happen before the page returns
  // to the front, or the score would still be pending.
  await page.unroute('**/exam/recordans');
  await setFront(page, false);
  await setFront(page, true);
  await expect(page.getByText('评分中')).toHaveCount(0);
});

test('a practice and a homework with the same number both stand in the history', async ({
  page,
  fault,
}) => {
  // Both entries carry the number 7, but in different fields, practice_finish_id and hw_study_id.
  // A list that told entries apart by the bare number would mix them up.
  const done = { finish_time: 1_800_000_000, score: '80', unit_name: 'Unit 1' };
  const entries = [
    { ...done, name: '课文跟读', type: 'practice_sync_ai_text', practice_finish_id: 7 },
    { ...done, name: '课文作业', type: 'mentor_sync', hw_study_id: 7, finish_time: 1_700_000_000 },
  ];
  await fault({ path: '/stu/practice/historyList', reply: reply(0, '', entries) });
  await openList(page);
  await button(page, '历史记录').click();
  await expect(button(page, /^课文跟读.*80分/)).toBeVisible();
  await expect(button(page, /^课文作业.*80分/)).toBeVisible();
});

test('a student without a class calls the teacher, once a day', async ({ page }) => {
  await signIn(page, '13800000005');
  const call = button(page, '一键呼唤老师');
  const form = page.getByRole('dialog');
  // Serves for both calls: the notice has to show and no form may be open, so after the reload the
  // second call must not ask for the details again.
  const isCalled = async () => {
    await expect(page.getByText('已呼唤老师~')).toBeVisible();
    await expect(form).toHaveCount(0);
  };
  await call.click();
  await form.getByPlaceholder('请输入老师姓名').fill('沈老师');
  await form.getByPlaceholder('请输入老师所在学校').fill('东湖中学');
  // The keyboard writes into whatever has the focus, so the class only lands in its field if Enter
  // has moved on from the school.
  await page.keyboard.press('Enter');
  await page.keyboard.type('七年级3班');
  await button(page, '请选择老师所在地区').click();
  await button(page, '确定').click();
  await form.getByPlaceholder('请输入你所在班级').press('Enter');
  await isCalled();
  await page.reload();
  await call.click();
  await isCalled();
});

test('a history that leaves room on a tablet goes on by itself, and a refused page is asked for again', async ({
  page,
}) => {
  // So tall that ten entries don't fill it; the second page has to be asked for without any
  // scrolling.
  await page.setViewportSize({ width: 800, height: 1280 });
  const asked: number[] = [];
  const entries = Array.from({ length: 14 }, (_, at) => ({
    name: `作业${at + 1}`,
    home_id: at + 1,
    finish_time: 1_800_000_000,
    score: 80,
  }));
  await page.route('**/getmentorHistoryList?*', (route) => {
    const number = Number(new URL(route.request().url()).searchParams.get('page'));
    asked.push(number);
    // Counted after the push, so only the second request of all is refused. The retry for page 2
    // is the third and gets its entries.
    const isRefused = number === 2 && asked.length === 2;
    const answer = isRefused
      ? reply(1, '服务器开小差了')
      : reply(0, '', entries.slice((number - 1) * 10, number * 10));
    return route.fulfill({ contentType: 'application/json', ...answer });
  });
  await signIn(page);
  await tab(page, '布置');
  await button(page, '历史记录').click();
  await button(page, '加载失败，请重试').click();
  // The wheel turns whatever lies under the mouse, so the mouse has to be over the list first.
  await button(page, /作业14/).hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByText('没有更多数据了').last()).toBeVisible();
  // Page 2 stands twice for the refusal and its retry, and the empty page 3 ends the list without
  // a further request.
  expect(asked).toEqual([1, 2, 2, 3]);
  const names = await page.locator('b', { hasText: '作业' }).allInnerTexts();
  // Same names in the same order, so the retry has neither lost an entry nor doubled one.
  expect(names).toEqual(entries.map(({ name }) => name));
});
