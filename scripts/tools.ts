/** The programs of the system that speak, change and measure sounds, and write films. */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

export const run = promisify(execFile);

/** How long a sound file is, in seconds. */
export async function lengthOf(file: string): Promise<number> {
  const { stdout } = await run('soxi', ['-D', file]);
  return Number(stdout);
}
