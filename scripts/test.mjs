/**
 * `npm test`: types, lint, unit tests, then the roads a student walks in a real browser.
 * `npm test -- chat` walks only the roads of tests/chat.spec.ts, and takes what Playwright takes.
 */
import { chromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

const roads = process.argv.slice(2);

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
