/** Installs the packages of the lock file when they are missing or older than it. */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

export const root = new URL('..', import.meta.url);
const stamp = new URL('node_modules/.installed', root);

export function run(command, args, options = {}) {
  // `options` comes last, so a caller can replace the folder or the output. A command that ends
  // without a status, for instance by a signal, exits with 1.
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (status !== 0) process.exit(status ?? 1);
}

export function installPackages() {
  const wanted = hash('package-lock.json');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing the packages …');
  run('npm', ['ci', '--loglevel=error']);
  // Written only after success, since `run` ends the process on failure; the next start then tries
  // again.
  writeFileSync(stamp, wanted);
}

const hash = (file) =>
  createHash('sha256')
    .update(readFileSync(new URL(file, root)))
    .digest('hex');
