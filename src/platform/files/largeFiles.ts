/**
 * Files that are too large for the memory. They go to the browser's own file system as they arrive,
 * and are read from there piece by piece.
 */

const folder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('large', { create: true });

export const largeFiles = {
  /** Replaces the whole file or nothing. */
  async write(name: string, content: ReadableStream<Uint8Array<ArrayBuffer>>): Promise<void> {
    const file = await (await folder()).getFileHandle(name, { create: true });
    await content.pipeTo(await file.createWritable());
  },

  async read(name: string): Promise<File | undefined> {
    const file = await (await folder()).getFileHandle(name).catch(() => undefined);
    return file?.getFile();
  },

  async delete(name: string): Promise<void> {
    await (await folder()).removeEntry(name).catch(() => {});
  },
};
