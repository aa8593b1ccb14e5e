/** As much of the browser's own file system as the bodies of archives need. */
import { vi } from 'vitest';

/**
 * Keyed by file name alone, so two handles of one name share their bytes; a name never written
 * reads as empty.
 */
const bodies = new Map<string, Uint8Array<ArrayBuffer>>();
const bytesOf = (name: string) => bodies.get(name) ?? new Uint8Array();

const folder = {
  keys: () => bodies.keys(),
  removeEntry: async (name: string) => bodies.delete(name),
  getFileHandle: async (name: string) => ({
    getFile: async () => new Blob([bytesOf(name)]),
    createSyncAccessHandle: async () => ({
      // Always appends: 3 bytes written after 5 leave a body of 8, in a new array that replaces
      // the old one.
      write(part: Uint8Array) {
        const before = bytesOf(name);
        const body = new Uint8Array(before.length + part.length);
        body.set(before);
        body.set(part, before.length);
        bodies.set(name, body);
        return part.length;
      },
      read(into: Uint8Array, { at }: { at: number }) {
        into.set(bytesOf(name).subarray(at, at + into.length));
      },
      getSize: () => bytesOf(name).length,
      flush() {},
      close() {},
    }),
  }),
};

const getDirectory = async () => ({ getDirectoryHandle: async () => folder });
let holders = 0;
let alone: Promise<unknown> = Promise.resolve();

/** One lock, which all share but those who only want it while it is free. */
async function request(
  _name: string,
  { ifAvailable }: LockOptions,
  work: (lock: object | null) => unknown,
) {
  // Whoever wants the lock only while it is free gets null at once, without waiting, if anyone
  // holds it.
  if (ifAvailable && holders) return work(null);
  // Sharers wait for the last run that had the lock alone, not for one another.
  if (!ifAvailable) await alone;
  holders += 1;
  // Counted down in finally, so work that fails gives up its hold too.
  const running = Promise.resolve(work({})).finally(() => {
    holders -= 1;
  });
  if (ifAvailable) alone = running;
  return running;
}

const storage = { getDirectory, persist: async () => true };
vi.stubGlobal('navigator', { storage, locks: { request } });
