/** Finds Chromium, or installs it through the system's package manager where that is allowed. */
import { spawnSync } from 'node:child_process';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/**
 * CHROMIUM wins and is taken unchecked; an empty value counts as unset, and the names are then
 * tried in order.
 */
const find = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of names) {
    const { status, stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' });
    if (status === 0) return stdout.trim();
  }
  return undefined;
};

/**
 * Looks again after an install, since that only reports success. Callers get a string or the
 * process ends with exit code 1.
 */
export function chromium() {
  const found = find() ?? (install() ? find() : undefined);
  if (found) return found;
  console.error(
    'The tests need Chromium: install it with your package manager, or name it in CHROMIUM.',
  );
  process.exit(1);
}

function install() {
  // Where getuid doesn't exist, the call gives undefined, which counts as not being root. A
  // missing apt-get has the status null.
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return false;
  console.log('Installing Chromium …');
  spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
  const { status } = spawnSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  return status === 0;
}
