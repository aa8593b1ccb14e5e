/*
 * Reads the page names out of the modules' source text and opens each one through a notice that
 * the server is made to send. The list leaves out the tabs and the names that stand in `data` as
 * undefined. The test needs no upkeep for a new page with a matching `name: '...'` line, unless
 * the page needs data to show anything. The paths are relative, so the run must start in the
 * project's root.
 */
import { readFileSync } from 'node:fs';
import { button, expect, reply, signIn, test } from './road.ts';

/** These stand in tabs. */
const tabs = ['/home/main', '/paper/main', '/user/main'];

/** These show one of many things: which, the page before tells or the server. */
const data: Record<string, object | undefined> = {
  '/oral/practice_list': { module: 'practice_phonetics', text: '音标专练' },
  '/paper/papers_details': undefined,
  '/paper/summer': { title: '暑期练习', from: 'summer' },
  '/special/special_details': undefined,
  '/user/questionDetails': undefined,
};

/** The names that the modules behind the tabs give their pages. */
const pages = ['home', 'oral', 'paper', 'special', 'user']
  .flatMap(
    (module) => readFileSync(`src/${module}/index.ts`, 'utf8').match(/(?<=name: ')[^']+/g) ?? [],
  )
  .filter((name) => !tabs.includes(name) && (!(name in data) || data[name]));

test('every page that the server may name opens from its notices, one after the other', async ({
  page,
  fault,
}) => {
  const notices = pages.map((router) => ({
    content: router,
    btn_list: [
      { text: '以后再说' },
      { text: '去看看', action: 'jump', jump_data: { router, data: data[router] } },
    ],
  }));
  await fault({ path: '/uc/user/getPopup', reply: reply(0, '', notices) });
  await signIn(page);
  // Pages that are inert don't count, so a heading or an alert on one of them can't decide the
  // result.
  const top = page.locator('#app > div:not([inert])');
  for (const name of pages) {
    await test.step(name, async () => {
      await expect(page.getByRole('dialog')).toContainText(name);
      await button(page, '去看看').click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await expect(top.getByRole('heading').filter({ hasText: /./ }).first()).toBeVisible();
      // Loading must be over before alerts are counted, or the count of 0 would pass too early.
      await expect(page.getByText('加载中')).toHaveCount(0);
      await expect(top.getByRole('alert')).toHaveCount(0);
      // Going back brings up the next notice, which the next round expects by its name.
      await page.goBack();
    });
  }
});
