/** Gives a run of tests a folder for temporary files, and takes it away with all that they left in it. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export default function keepTogether(): void {
  const folder = mkdtempSync(join(tmpdir(), 'student-app-'));
  process.env.TMPDIR = folder;
  process.on('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 5 }));
}
