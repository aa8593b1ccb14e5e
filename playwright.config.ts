import { defineConfig } from '@playwright/test';

/** Each worker starts a practice server of its own: see tests/road.ts. */
export default defineConfig({
  testDir: 'tests',
  // A busy machine takes its time to open a paper.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  workers: 4,
  fullyParallel: true,
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--autoplay-policy=no-user-gesture-required'],
    },
  },
});
