/** `npm test`: types, lint, unit tests, then the roads a student walks in a real browser. */
import { chromium } from './chromium.mjs';
import { installPackages, run } from './install.mjs';

installPackages();
const browser = chromium();
run('npx', ['tsc']);
run('npx', ['biome', 'check', '--error-on-warnings']);
run('npx', ['vitest', 'run']);
run('npx', ['vite', 'build', '--logLevel', 'warn']);
run('npx', ['vite', 'build', '--logLevel', 'warn', '--outDir', 'dist-nubo'], {
  env: { ...process.env, EDITION: 'nubo' },
});
run('npx', ['playwright', 'test'], { env: { ...process.env, CHROMIUM: browser } });
