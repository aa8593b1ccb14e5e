/*
 * Puts every question of one large paper through answering, submitting and analysis. The questions
 * are cut into parts while the file loads, and each part becomes a test with its own page, so
 * parts can run independently. Within a test, `answerAll` reacts to what is on screen until the
 * report appears, and the loop after it steps through the analysis question by question.
 */
import type { Page } from '@playwright/test';
import { papers as known } from '../server/content/papers/index.ts';
import { changePaper, openSetOfAllTypes, quick } from './papers.ts';
import { button, expect, test } from './road.ts';

/** The paper with a question of every type. */
const paper = known.find(({ name }) => name.startsWith('题型大全'));
// Stops the run at load time with a clear reason; otherwise no tests would be defined properly. It
// also narrows the type for the line below.
if (!paper) throw new Error('the paper with all types is missing');
const { id, name, questions } = paper;

/** Chooses and writes whatever the page offers, until the report is there. */
async function answerAll(page: Page) {
  const report = page.getByRole('article').filter({ hasText: '用时' });
  // The page may move on between a check and its click, so failures are swallowed and the next
  // round looks again. Only the test's timeout ends a loop that never reaches the report.
  while (!(await report.isVisible())) {
    // Takes only unpressed options, so a choice isn't tapped a second time, and skips what lies
    // inside inert parts of the page.
    const option = page.locator('[aria-pressed=false]:not([inert] *)').first();
    const blank = page.getByRole('main').getByRole('textbox').first();
    if (await option.isVisible()) await option.click({ timeout: 500 }).catch(() => {});
    if (await blank.isVisible()) await blank.fill('tea', { timeout: 500 }).catch(() => {});
    const next = button(page, /^手动输入|提交批改$/);
    if (await next.isVisible()) await next.click({ timeout: 500 }).catch(() => {});
    await page.waitForTimeout(300);
  }
}

/** So many questions at a time that the parts run beside each other. */
const size = 6;
// Fourteen questions, for example, would give parts of 6, 6 and 2.
for (let first = 0; first < questions.length; first += size) {
  const part = questions.slice(first, first + size);
  test(`answered, submitted and analysed: ${part.map(({ name }) => name).join('、')}`, async ({
    page,
    say,
  }) => {
    // A full part of six gets 60 + 6 × 30 = 240 seconds.
    test.setTimeout(60_000 + 30_000 * part.length);
    await openSetOfAllTypes(page);
    // `includes` compares objects, so the filter works only while `changePaper` passes on the very
    // questions of `known`.
    await changePaper(page, id, { edit: quick(), only: (question) => part.includes(question) });
    await say({ file: 'server/content/papers/sounds/nice-to-meet-you-67bd7e.mp3' });
    await page.getByRole('listitem').getByRole('button', { name }).click();
    await button(page, '考试模式').click();
    await answerAll(page);
    await button(page, '查看解析').click();
    const next = page.locator('button:not([inert] *)', { hasText: /^下一题$/ });
    for (const [at, question] of part.entries()) {
      const before = part[at - 1];
      // A text leads through its questions first.
      const steps = before?.biz.startsWith('3') ? before.answers.length : Math.min(at, 1);
      for (let step = 0; step < steps; step++) await next.click();
      const shown = page.locator('section:not([inert], [inert] *)').first();
      // An essay stands under its own tabs.
      await expect(shown).toContainText(question.biz === '3005' ? '批改结果' : question.name);
      await expect(shown).toContainText(/(我的|学生)(录音|答案)/);
    }
  });
}
