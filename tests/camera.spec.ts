/*
 * Tests the code scanner with a substitute camera that is shown a freshly drawn code. The code
 * holds an address the app doesn't open, so the notice that it can't be recognised proves that the
 * scanner has read it.
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer';
import { installCamera, see } from './camera.ts';
import { expect, signIn, tab, test } from './road.ts';

// Gives the writer its WebAssembly from the installed package, so it needn't load it over the
// network.
prepareZXingModule({
  overrides: {
    wasmBinary: readFileSync(
      fileURLToPath(import.meta.resolve('zxing-wasm/writer/zxing_writer.wasm')),
    ).buffer as ArrayBuffer,
  },
});

test('who allows the camera in the settings only then scans on the same page', async ({ page }) => {
  await installCamera(page);
  // An init script runs before the page's own scripts, so the app finds this host from its start.
  // Opening the settings is what grants the permission; other calls merely report the present
  // status.
  await page.addInitScript(() => {
    let status = 'permanentlyDenied';
    window.nativeHost = {
      channels: ['permission'],
      invoke: async (_, method) => {
        if (method === 'openSettings') status = 'granted';
        return status;
      },
    };
  });
  await signIn(page);
  const { svg } = await writeBarcode('https://example.com/');
  // The SVG must be encoded, since a bare # would end the data address.
  await see(page, `data:image/svg+xml,${encodeURIComponent(svg)}`);
  await tab(page, '我的');
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(page.getByRole('heading', { name: '获取【相机】权限' })).toBeVisible();
  await page.getByRole('button', { name: '前往开启' }).click();
  await expect(page.getByText('该二维码无法识别')).toBeVisible();
});

test('a reader of codes that the network didn’t bring comes with the next scan', async ({
  context,
}) => {
  // The library complains in the console.
  const page = await context.newPage();
  await installCamera(page);
  await signIn(page);
  const { svg } = await writeBarcode('https://example.com/');
  await see(page, `data:image/svg+xml,${encodeURIComponent(svg)}`);
  await tab(page, '我的');
  // Blocked only now, after signing in, so that the failure falls on the scan.
  await page.route('**/zxing_reader*', (route) => route.abort());
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(page.getByText('暂时无法用相机扫码')).toBeVisible();
  // The second scan has to ask for the reader again; a remembered failure would keep the last
  // notice from appearing.
  await page.unrouteAll();
  await page.getByRole('button', { name: '返回' }).click();
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(page.getByText('该二维码无法识别')).toBeVisible();
});
