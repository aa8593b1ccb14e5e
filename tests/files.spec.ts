import { fileURLToPath } from 'node:url';
import type { Page } from '@playwright/test';
import { build, type Rolldown } from 'vite';
import type { FileStore } from '../src/platform/files/FileStore.ts';
import { expect, test } from './road.ts';

declare global {
  interface Window {
    files: FileStore;
  }
}

const size = 8_000_000;

/** The file store alone, in a page of its own. */
async function openStore(page: Page): Promise<void> {
  const html = `<script type="module">
    import { FileStore } from '/store.js';
    const files = new FileStore();
    await files.open();
    window.files = files;
  </script>`;
  await page.route('**/store.html', (route) =>
    route.fulfill({ contentType: 'text/html', body: html }),
  );
  await page.route('**/store.js', async (route) =>
    route.fulfill({ contentType: 'text/javascript', body: await code }),
  );
  await page.goto('/store.html');
  await page.waitForFunction(() => window.files);
}

const code = build({
  configFile: false,
  logLevel: 'silent',
  build: {
    write: false,
    lib: {
      entry: fileURLToPath(new URL('../src/platform/files/FileStore.ts', import.meta.url)),
      formats: ['es'],
    },
  },
}).then((built) => (built as Rolldown.RolldownOutput[])[0]?.output[0].code);

test('a page killed in the middle of a write leaves the old file or the new one, whole', async ({
  context,
  page,
}) => {
  await openStore(page);
  await page.evaluate((size) => window.files.write('/support/a', 'a'.repeat(size)), size);
  let letter = 'a';
  for (const delay of [0, 20, 40, 80, 160]) {
    const next = String.fromCharCode(letter.charCodeAt(0) + 1);
    const victim = await context.newPage();
    await openStore(victim);
    const crashed = victim.waitForEvent('crash');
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
      return text === text[0]?.repeat(size) ? text[0] : 'broken';
    }, size);
    expect([letter, next]).toContain(found);
    letter = found;
  }
});
