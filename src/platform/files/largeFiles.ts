/**
 * Files that are too large for the memory. They go to the browser's own file system as they arrive,
 * and are read from there piece by piece. Without one, IndexedDB takes them.
 */
import { hasFileSystem } from './archives';
import { read, write } from './database';

const folder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('large', { create: true });

export const largeFiles = {
  /** Replaces the whole file or nothing. */
  async write(name: string, content: ReadableStream<Uint8Array<ArrayBuffer>>): Promise<void> {
    if (!hasFileSystem()) {
      const file = new File([await new Response(content).blob()], name);
      return write(['folder'], (store) => store('folder').put(file, name));
    }
    const file = await (await folder()).getFileHandle(name, { create: true });
    await content.pipeTo(await file.createWritable());
  },

  async read(name: string): Promise<File | undefined> {
    if (!hasFileSystem()) return read<File>('folder', name);
    const file = await (await folder()).getFileHandle(name).catch(() => undefined);
    return file?.getFile();
  },

  async delete(name: string): Promise<void> {
    if (hasFileSystem()) await (await folder()).removeEntry(name).catch(() => {});
    else await write(['folder'], (store) => store('folder').delete(name));
  },
};
