/** `npm run dev`: the practice server on its port, and in front of it the app with reload. */
import { spawn } from 'node:child_process';
import { installPackages, root, run } from './install.mjs';

installPackages();
const server = spawn('node', ['--import', 'tsx', '--watch', 'server/main.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, PORT: '8081' },
});
process.on('exit', () => server.kill());
run('npx', ['vite', '--port', process.env.PORT ?? '8080']);
