/*
 * Checks in a real browser that the file store survives a page crash and a clearing of IndexedDB.
 * Each test opens the store alone in a page through openStore, which leaves it on window.files,
 * and then drives it with evaluate. In the crash test a second page of the same context writes and
 * dies, and the first page opens the store again to see what was left.
 */
import type { Page } from '@playwright/test';
import type { FileStore } from '../src/platform/files/FileStore.ts';
import { codeOf, openAlone } from './alone.ts';
import { expect, test } from './road.ts';

declare global {
  interface Window {
    files: FileStore;
  }
}

const size = 8_000_000;

const code = codeOf('platform/files/FileStore.ts');

const openStore = (page: Page) =>
  openAlone(
    page,
    code,
    `import { FileStore } from '/module.js';
    window.files = new FileStore();
    await window.files.open()`,
  );

test('a page killed in the middle of a write leaves the old file or the new one, whole', async ({
  context,
  page,
}) => {
  await openStore(page);
  await page.evaluate((size) => window.files.write('/support/a', 'a'.repeat(size)), size);
  let letter = 'a';
  // The delays in ms move the crash to different moments of the write.
  for (const delay of [0, 20, 40, 80, 160]) {
    const next = String.fromCharCode(letter.charCodeAt(0) + 1);
    const victim = await context.newPage();
    await openStore(victim);
    const crashed = victim.waitForEvent('crash');
    // The void keeps evaluate from waiting for the write, so the crash can fall into it.
    await victim.evaluate(
      ([letter, size]) => void window.files.write('/support/a', letter.repeat(size)),
      [next, size] as const,
    );
    await victim.waitForTimeout(delay);
    const session = await context.newCDPSession(victim);
    void session.send('Page.crash').catch(() => {});
    await crashed;

    await openStore(page);
    const found = await page.evaluate(async (size) => {
      const text = (await window.files.text('/support/a')) ?? '';
      // Whole means one letter repeated to the full size; an empty or missing text is broken too.
      return text === text[0]?.repeat(size) ? text[0] : 'broken';
    }, size);
    expect([letter, next]).toContain(found);
    // The next round starts from what survived: if the old "a" stayed, "b" is tried again.
    letter = found;
  }
});

test('an open page goes on storing after the browser has cleared its data', async ({
  context,
  origin,
  page,
}) => {
  await openStore(page);
  const device = await context.newCDPSession(page);
  await device.send('Storage.clearDataForOrigin', { origin, storageTypes: 'indexeddb' });
  await page.waitForTimeout(200);
  const stored = await page.evaluate(async () => {
    await window.files.write('/support/a', 'answer');
    return window.files.text('/support/a');
  });
  expect(stored).toBe('answer');
});
