/**
 * `npm test`: types, lint, unit tests, then the roads a student walks in a real browser.
 * `npm test -- chat` walks only the roads of tests/chat.spec.ts, and takes what Playwright takes.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

const roads = process.argv.slice(2);
// Every practice server keeps its files somewhere: nothing of them stays.
const folder = mkdtempSync(join(tmpdir(), 'student-app-'));
process.env.TMPDIR = folder;
process.on('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));

installPackages();
chromium();
if (!roads.length) {
  run('npx', ['tsc']);
  run('npx', ['biome', 'check', '--error-on-warnings']);
  run('npx', ['vitest', 'run']);
}
run('npx', ['vite', 'build', '--logLevel', 'warn']);
run('npx', ['vite', 'build', '--logLevel', 'warn', '--outDir', 'dist-nubo'], {
  env: { ...process.env, EDITION: 'nubo' },
});
run('npx', ['playwright', 'test', ...roads]);
