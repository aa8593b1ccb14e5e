/** The ground of each browser test: a practice server of its own and a student in front of the app. */
import { mkdtempSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { test as base, expect, type Page } from '@playwright/test';
import { createServer, type Options } from '../server/app.ts';
import type { Fault } from '../server/faults.ts';
import { installMicrophone, say, type Words } from './microphone.ts';

export { expect };

export interface Road {
  /** What is special about the test's practice server. */
  server: Partial<Options>;
  /** Its address. */
  origin: string;
  /** What the student says from now on whenever the app records. */
  say(words: Words): Promise<void>;
  /** Changes how the server answers a path, until the test ends or calls what it gets back. */
  fault(fault: Fault): Promise<() => Promise<void>>;
}

export const test = base.extend<Road>({
  server: [{}, { option: true }],
  async origin({ server }, use) {
    const { origin, close } = await startServer(server);
    await use(origin);
    close();
  },
  baseURL: ({ origin }, use) => use(origin),

  fault: ({ origin }, use) =>
    use(async (fault) => {
      const faults = `${origin}/practice/faults`;
      await fetch(faults, { method: 'POST', body: JSON.stringify(fault) });
      return async () => {
        await fetch(faults, { method: 'DELETE' });
      };
    }),

  say: ({ page }, use) => use((words) => say(page, words)),

  /** No test passes with an error in the page's console. */
  async page({ page }, use) {
    await installMicrophone(page);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (line) => {
      // The browser itself notes every reply of 400 and more, and every closed connection.
      if (line.type() === 'error' && !line.text().startsWith('Failed to load')) {
        errors.push(line.text());
      }
    });
    await use(page);
    expect(errors).toEqual([]);
  },
});

/** A practice server with the built app, on a free port and without a past. */
export async function startServer(options: Partial<Options> = {}) {
  const data = mkdtempSync(join(tmpdir(), 'practice-'));
  const { fetch } = createServer({ data, site: 'dist', faults: true, ...options });
  const server = serve({ fetch, port: 0 });
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return { origin: `http://localhost:${port}`, close: () => server.close() };
}

/** A server reply as the app's API gives it. */
export const reply = (code: number, msg: string, data?: unknown) => ({
  body: JSON.stringify({ code, msg, time: 0, data }),
});

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

export const agree = (page: Page) => page.getByRole('button', { name: '同意并使用' }).click();

export async function fillLogin(page: Page, phone = '13800000001', password = 'abc123') {
  await page.getByPlaceholder('请输入手机号').fill(phone);
  await page.getByPlaceholder('请输入密码').fill(password);
  await page.getByRole('checkbox').check();
}

export const tapLogin = (page: Page) =>
  page.getByRole('button', { name: '登录', exact: true }).click();

/** From a fresh browser to the tabs. */
export async function signIn(page: Page, phone?: string) {
  await page.goto('/');
  await agree(page);
  await button(page, '登录').waitFor();
  // Some editions ask for the student's name first.
  const fastLogin = button(page, '快速登录');
  if (await fastLogin.isVisible()) await fastLogin.click();
  await fillLogin(page, phone);
  await tapLogin(page);
  await expect(page.getByRole('navigation')).toBeVisible();
}

export const tab = (page: Page, name: string) =>
  page.getByRole('navigation').getByRole('button', { name }).click();

export async function signOut(page: Page) {
  await tab(page, '我的');
  await page.getByRole('button', { name: '设置' }).click();
  await page.getByRole('button', { name: '退出登录' }).click();
  await page.getByRole('button', { name: '确认' }).click();
  await expect(page.getByText('快速登录')).toBeVisible();
}

/** Opens the list behind a section of the study tab. */
export const showAll = (page: Page, section: string) =>
  page.locator('section', { hasText: section }).getByRole('button', { name: '查看全部' }).click();

/** Sends the app to the background, or brings it back. */
export const setFront = (page: Page, front: boolean) =>
  page.evaluate((hidden) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, !front);
