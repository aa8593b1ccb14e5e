/**
 * The bodies of unpacked archives. They are files of the browser's own file system, which a worker
 * writes in a tenth of the time that IndexedDB takes. An archive is there once IndexedDB knows the
 * name of its body: any other body is waste.
 */

declare global {
  interface FileSystemFileHandle {
    /** The types of pages leave out what workers alone have. */
    createSyncAccessHandle(): Promise<{
      write(part: BufferSource): number;
      flush(): void;
      close(): void;
    }>;
  }
}

const bodies = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('archives', { create: true });

export async function readBody(name: string): Promise<Blob> {
  return (await (await bodies()).getFileHandle(name)).getFile();
}

/** Writes a body and hands its name to `keep`. Works in workers only. */
export async function writeBody(
  parts: readonly Uint8Array<ArrayBuffer>[],
  keep: (name: string) => Promise<void>,
): Promise<void> {
  const name = crypto.randomUUID();
  const file = await (await bodies()).getFileHandle(name, { create: true });
  const body = await file.createSyncAccessHandle();
  try {
    for (const part of parts) {
      if (body.write(part) < part.length) throw new Error('the device is full');
    }
    body.flush();
    // An open file can't be deleted, so nobody takes it for waste before its name is known.
    await keep(name);
  } finally {
    body.close();
  }
}

/** Deletes what was left by archives that are gone, and by workers that were killed. */
export async function deleteWaste(known: readonly string[]): Promise<void> {
  const folder = await bodies();
  for await (const name of folder.keys()) {
    if (!known.includes(name)) await folder.removeEntry(name).catch(() => {});
  }
}
