import { defineConfig } from '@playwright/test';
import { chromium } from './scripts/chromium.mjs';
import type { Road } from './tests/road.ts';

/** Each test starts a practice server of its own: see tests/road.ts. */
export default defineConfig<Road>({
  testDir: 'tests',
  globalSetup: './tests/temporaryFiles.ts',
  // A busy machine takes its time to open a paper.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  // What passes only then is listed as flaky.
  retries: 1,
  workers: '75%',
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
      executablePath: chromium(),
      args: ['--autoplay-policy=no-user-gesture-required'],
    },
  },
});
