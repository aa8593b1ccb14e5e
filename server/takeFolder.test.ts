/*
 * A child process takes a folder, and this process is refused it until the child is killed.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { takeFolder } from './takeFolder.ts';

test('a folder belongs to one process, until that is killed', async () => {
  const folder = join(mkdtempSync(join(tmpdir(), 'folder-')), 'new');
  // `takeFolder` unrefs its socket, so the interval has to keep the child alive.
  const code = `import { takeFolder } from ${JSON.stringify(new URL('./takeFolder.ts', import.meta.url))};
    console.log(await takeFolder(${JSON.stringify(folder)}));
    setInterval(() => {}, 1000);`;
  const other = spawn('node', ['--import', 'tsx', '--input-type=module', '--eval', code]);
  // Once the child has printed, it is already listening.
  const [said] = await once(other.stdout, 'data');
  expect([String(said), await takeFolder(folder)]).toEqual(['true\n', false]);
  other.kill('SIGKILL');
  await once(other, 'exit');
  // The first call replaces the dead child's socket file; the second is answered by this very
  // process.
  expect([await takeFolder(folder), await takeFolder(folder)]).toEqual([true, false]);
});
