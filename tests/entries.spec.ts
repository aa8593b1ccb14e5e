import type { Page } from '@playwright/test';
import { expect, signIn, tab, test } from './road.ts';

/** What the app says instead of a page that isn't there or couldn't be shown. */
const deadEnd = /开发中|建设中|未知的次元|点击重试/;

const layer = (page: Page) => page.locator('#app > div:not([inert])').first();
/** Nothing lies over the tabs. */
const tabBar = (page: Page) => page.locator('nav:not([inert] *)');

async function backToTabs(page: Page) {
  await page.goBack();
  // Some pages ask before they close.
  if (!(await tabBar(page).isVisible())) await page.goto('/');
  await expect(tabBar(page)).toBeVisible();
}

for (const name of ['学习', '布置', '口语家教', '备考', '我的']) {
  test(`every entry of ${name} leads somewhere`, async ({ page }) => {
    test.slow();
    await signIn(page);
    await tab(page, name);
    const entries = layer(page).locator('button:enabled:visible:not(nav *)');
    await expect(entries.first()).toBeVisible();
    for (let at = 0; at < (await entries.count()); at++) {
      const entry = entries.nth(at);
      const label = (await entry.getAttribute('aria-label')) ?? (await entry.innerText());
      await test.step(label, async () => {
        await entry.click();
        await page.waitForTimeout(500);
        // A notice is gone before the page that loads behind it stands.
        expect(await page.getByText(deadEnd).count()).toBe(0);
        await expect(page.getByRole('status').or(page.getByText('加载中'))).toHaveCount(0);
        expect(await page.getByText(deadEnd).count()).toBe(0);
      });
      if (!(await tabBar(page).isVisible())) await backToTabs(page);
      await tab(page, name);
    }
  });
}
