import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { join } from 'node:path';

/**
 * Takes a folder for as long as this process lives, and gives whether no other one has it. Whoever has
 * it answers at a socket there; a killed process leaves its file, at which nobody answers.
 */
export async function takeFolder(folder: string): Promise<boolean> {
  mkdirSync(folder, { recursive: true });
  const path = join(folder, 'taken');
  if (await isAnswered(path)) return false;
  rmSync(path, { force: true });
  return new Promise((resolve) => {
    const socket = createServer((caller) => caller.destroy());
    // Some shared disks have no sockets: there, nobody can tell.
    socket.on('error', () => resolve(true));
    socket.listen(path, () => resolve(true)).unref();
  });
}

const isAnswered = (path: string) =>
  new Promise<boolean>((resolve) => {
    const call = connect(path, () => {
      call.destroy();
      resolve(true);
    });
    call.on('error', () => resolve(false));
  });
