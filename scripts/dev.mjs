/** `npm run dev`: the app with reload, and behind it the practice server on the next port. */
import { spawn } from 'node:child_process';
import { installPackages, root } from './install.mjs';

installPackages();
const port = Number(process.env.PORT || 8080);
const server = spawn('node', ['--import', 'tsx', '--watch', 'server/main.ts'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, PORT: String(port + 1) },
});
process.on('exit', () => server.kill());

const { createServer } = await import('vite');
const vite = await createServer({
  server: {
    port,
    strictPort: true,
    proxy: {
      // Everything but the app's own files. The server names itself by the address that it is asked
      // under, so that address must be the app's.
      '^/(stu|uc|common|storage|service|resource)/|/mobile_app/': {
        target: `http://localhost:${port + 1}`,
        changeOrigin: false,
      },
    },
  },
});
await vite.listen();
vite.printUrls();
