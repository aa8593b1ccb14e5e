/** As much of the browser's own file system as the bodies of unpacked archives need. */
import { vi } from 'vitest';

const bodies = new Map<string, Blob>();

const folder = {
  keys: () => bodies.keys(),
  removeEntry: async (name: string) => bodies.delete(name),
  getFileHandle: async (name: string) => ({
    getFile: async () => bodies.get(name),
    createSyncAccessHandle: async () => ({
      write: (part: BlobPart) => bodies.set(name, new Blob([bodies.get(name) ?? '', part])),
      flush() {},
      close() {},
    }),
  }),
};

const getDirectory = async () => ({ getDirectoryHandle: async () => folder });
vi.stubGlobal('navigator', { storage: { getDirectory } });
