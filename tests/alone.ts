/** One module of the app alone, in a page that holds nothing else. */
import { fileURLToPath } from 'node:url';
import type { Page } from '@playwright/test';
import { build, type Rolldown } from 'vite';

const source = fileURLToPath(new URL('../src', import.meta.url));

/** The module with everything it needs, as one script. */
export const codeOf = (file: string): Promise<string | undefined> =>
  build({
    configFile: false,
    logLevel: 'silent',
    resolve: { alias: { '@': source } },
    build: { write: false, lib: { entry: `${source}/${file}`, formats: ['es'] } },
  }).then((built) => (built as Rolldown.RolldownOutput[])[0]?.output[0].code);

/** Opens a page whose script may import the module as "/module.js". */
export async function openAlone(
  page: Page,
  code: Promise<string | undefined>,
  script: string,
): Promise<void> {
  await page.route('**/alone.html', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script type="module">${script}; window.isReady = true;</script>`,
    }),
  );
  await page.route('**/module.js', async (route) =>
    route.fulfill({ contentType: 'text/javascript', body: await code }),
  );
  await page.goto('/alone.html');
  await page.waitForFunction(() => 'isReady' in window);
}
