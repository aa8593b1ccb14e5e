import { defineConfig } from '@playwright/test';
import type { Worker } from './tests/road.ts';

/** Each worker starts a practice server of its own: see tests/road.ts. */
export default defineConfig<object, Worker>({
  testDir: 'tests',
  // A busy machine takes its time to open a paper.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  workers: 4,
  fullyParallel: true,
  reporter: [['list']],
  projects: [
    { name: 'all' },
    // The editions differ in what their pages offer.
    {
      name: 'nubo',
      testMatch: 'entries.spec.ts',
      use: { server: { site: 'dist-nubo' } },
    },
  ],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--autoplay-policy=no-user-gesture-required'],
    },
  },
});
