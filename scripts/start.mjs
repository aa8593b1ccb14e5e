/** `npm start`: installs what is missing, builds the app and serves it with its practice server. */
import { installPackages, run } from './install.mjs';

installPackages();
run('npx', ['vite', 'build', '--logLevel', 'warn']);
run('node', ['--import', 'tsx', 'server/main.ts'], { env: { ...process.env, SITE: 'dist' } });
