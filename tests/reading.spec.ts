import type { Page } from '@playwright/test';
import { changePaper, openSetOfAllTypes, type QuestionFile, toSetOfAllTypes } from './papers.ts';
import { button, expect, setFront, signIn, test } from './road.ts';

/** An option of the question on the panel. */
const option = (page: Page, text: string) =>
  page.locator('[aria-pressed]:not([inert] *)', { hasText: text });

/** Taps an option once the page has taken its look: before that, no tap is meant for it. */
async function choose(page: Page, text: string, clickCount = 1) {
  await expect(option(page, text)).toBeVisible({ timeout: 20_000 });
  await page.waitForTimeout(600);
  await option(page, text).click({ clickCount });
}

async function openFromSheet(page: Page, question: string) {
  await button(page, '答题卡').click();
  await button(page, question).click();
}

/** Pulls the panel up or down by what lies between its two buttons. */
async function pullPanel(page: Page, to: number) {
  const { x, y } = (await button(page, '上一题').boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 180, y + 30);
  await page.mouse.down();
  await page.mouse.move(x + 180, to, { steps: 8 });
  await page.mouse.up();
}

/** Swipes a question of the analysis away to the left. */
async function swipe(page: Page) {
  await page.mouse.move(350, 600);
  await page.mouse.down();
  await page.mouse.move(40, 600, { steps: 8 });
  await page.mouse.up();
}

/** A text with all that doesn't belong into one. */
const spoil = (file: QuestionFile): QuestionFile =>
  String(file.title_text).includes('<img')
    ? {
        ...file,
        title_text: `${file.title_text}<img src="x" onerror="alert()"><a href="/">away</a><script>alert()</script>`,
      }
    : file;

test('a text is read and answered in any order, looked over, changed, and analysed', async ({
  page,
}) => {
  await openSetOfAllTypes(page);
  await changePaper(page, 3304, { edit: spoil, only: ({ biz }) => biz !== '3005' });
  await page.getByRole('listitem').getByRole('button', { name: '九年级英语阅读' }).click();
  await button(page, '开始作答').click();

  // The second of two quick taps is no answer to the next question.
  await choose(page, 'then', 2);
  await expect(button(page, '1. A (then)')).toBeVisible();
  await expect(button(page, '2.')).toHaveAttribute('aria-current', 'true');

  // A blank leads to its question, which waits below the folded panel.
  await pullPanel(page, 840);
  await button(page, '4.').click();
  await expect(option(page, 'empty')).not.toBeInViewport();
  await pullPanel(page, 400);
  await option(page, 'empty').click();
  await expect(button(page, '4. D (empty)')).toBeVisible();

  await openFromSheet(page, '4');
  await expect(option(page, 'empty')).toHaveAttribute('aria-pressed', 'true');
  await choose(page, 'old');
  await expect(button(page, '4. B (old)')).toBeVisible();

  // Back before the first question lies the text before, and before the first text nothing.
  await openFromSheet(page, '11');
  await page.waitForTimeout(600);
  await button(page, '上一题').click();
  await expect(button(page, '1. A (then)')).toHaveAttribute('aria-current', 'true');
  await page.waitForTimeout(600);
  await button(page, '上一题').click();
  await expect(page.getByText('前面没有可做题目喽～')).toBeVisible();

  // A long text with a picture keeps out what doesn't belong into it.
  await openFromSheet(page, '22');
  const picture = page.getByRole('main').locator('img');
  await expect(picture).not.toBeInViewport();
  await picture.scrollIntoViewIfNeeded();
  await expect(picture).toBeInViewport();
  await expect(page.getByText('away')).toBeVisible();
  await expect(page.getByRole('link')).toHaveCount(0);
  await setFront(page, false);
  await setFront(page, true);
  await choose(page, 'We should watch people');
  await expect(page.getByText('已完成(3)')).toBeVisible();
  await button(page, '交卷并查看结果').click();

  await button(page, '10').click();
  await expect(page.getByText('10. 未做')).toBeInViewport();
  await swipe(page);
  await expect(page.getByText('11. What will wake')).toBeInViewport();
  await swipe(page);
  await expect(page.getByText('12. How much')).toBeInViewport();
});

test('whoever goes on in another tab loses no answer to the first one', async ({
  page,
  context,
}) => {
  test.slow();
  const goOn = async (tab: Page) => {
    await toSetOfAllTypes(tab);
    await tab.getByRole('listitem').getByRole('button', { name: '九年级英语阅读' }).click();
    await button(tab, '开始作答').click();
  };
  await signIn(page);
  await goOn(page);
  await choose(page, 'then');
  await expect(button(page, '1. A (then)')).toBeVisible();

  const other = await context.newPage();
  await other.goto('/');
  await goOn(other);
  await button(other, '继续作答').click();
  await button(other, '4.').click();
  await choose(other, 'empty');
  await expect(button(other, '4. D (empty)')).toBeVisible();

  // The first tab knows nothing of that answer.
  await button(page, '知道了').click();
  await goOn(page);
  await button(page, '继续作答').click();
  await expect(button(page, '1. A (then)')).toBeVisible();
  await expect(button(page, '4. D (empty)')).toBeVisible();
  await expect(button(other, '知道了')).toBeVisible();
});
