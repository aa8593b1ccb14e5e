/**
 * Archives stay zips on the device, as files of the browser's own file system: a worker writes them
 * there in a tenth of the time that IndexedDB takes. An archive is there once IndexedDB knows the
 * name of its body; any other body is waste.
 */
import { read, readAll, write } from './database';
import { filesInZip, type Place } from './filesInZip';
import { clean } from './paths';

/** Where the files of an archive lie inside its body. */
export type FolderIndex = Record<string, Place>;

declare global {
  interface FileSystemFileHandle {
    /** The types of pages leave out what workers alone have. */
    createSyncAccessHandle(): Promise<OpenBody>;
  }
}

/** A body that is being written. */
interface OpenBody {
  /** Appends, and gives how much there was room for. */
  write(part: BufferSource): number;
  read(into: Uint8Array, from: { at: number }): void;
  getSize(): number;
  flush(): void;
  close(): void;
}

/** Writes a body piece by piece. */
type Fill = (append: (piece: Uint8Array<ArrayBuffer>) => void) => Promise<void>;

/** Whoever writes a body shares this lock. Waste is deleted only while nobody holds it. */
const lock = 'archives';

/** So many bytes go to the disk at once; the last of them keep the student waiting. */
const flushed = 4_000_000;

/**
 * Stores a zip that `fill` writes piece by piece, for as long as it takes. It appears as a folder
 * once `fill` has ended; when anything fails, nothing is left of it. On a full device that is a
 * QuotaExceededError. Runs in workers only.
 */
export async function storeZip(path: string, fill: Fill): Promise<FolderIndex> {
  const folder = clean(path);
  if (!hasFileSystem()) return storeInDatabase(folder, fill);
  await deleteWaste();
  return navigator.locks.request(lock, { mode: 'shared' }, async () => {
    const name = crypto.randomUUID();
    const directory = await bodies();
    const file = await directory.getFileHandle(name, { create: true });
    const body = await file.createSyncAccessHandle();
    try {
      let unsaved = 0;
      await fill((piece) => {
        if (body.write(piece) < piece.length) throw new DOMException('', 'QuotaExceededError');
        unsaved += piece.length;
        if (unsaved < flushed) return;
        body.flush();
        unsaved = 0;
      });
      const index = indexOf(folder, body);
      body.flush();
      await announce(folder, name, index);
      body.close();
      return index;
    } catch (error) {
      body.close();
      await directory.removeEntry(name);
      throw error;
    }
  });
}

/** The web views of older phones have no file system: there the body itself lies in IndexedDB. */
export const hasFileSystem = () => Boolean(navigator.storage?.getDirectory);

async function storeInDatabase(folder: string, fill: Fill): Promise<FolderIndex> {
  const pieces: BlobPart[] = [];
  await fill((piece) => pieces.push(piece));
  const body = new Blob(pieces);
  const bytes = new Uint8Array(await body.arrayBuffer());
  const index = indexOf(folder, {
    getSize: () => bytes.length,
    read: (into, { at }) => into.set(bytes.subarray(at, at + into.length)),
  });
  await announce(folder, body, index);
  return index;
}

const announce = (folder: string, body: string | Blob, index: FolderIndex) =>
  write(['folder', 'folderIndex'], (store) => {
    store('folder').put(body, folder);
    store('folderIndex').put(index, folder);
  });

/** A file of an archive; nothing when it is broken, as if it were missing. */
export async function readArchived(
  folder: string,
  [at, length, packing]: Place,
  type: string,
): Promise<Blob | undefined> {
  const stored = await read<string | Blob>('folder', folder);
  if (stored === undefined) return undefined;
  const body =
    typeof stored === 'string'
      ? await (await (await bodies()).getFileHandle(stored)).getFile()
      : stored;
  const packed = body.slice(at, at + length, type);
  if (!packing) return packed;
  const bytes = packed.stream().pipeThrough(new DecompressionStream('deflate-raw'));
  const unpacked = await new Response(bytes).arrayBuffer().catch(() => undefined);
  return unpacked && new Blob([unpacked], { type });
}

/** Deletes what was left by archives that are gone, and by workers that were killed. */
export async function deleteWaste(): Promise<void> {
  if (!hasFileSystem()) return;
  await navigator.locks.request(lock, { ifAvailable: true }, async (isAvailable) => {
    if (!isAvailable) return;
    const known = [...(await readAll<string>('folder')).values()];
    const directory = await bodies();
    for await (const name of directory.keys()) {
      // The browser may hold the body of a killed worker for another moment.
      if (!known.includes(name)) await directory.removeEntry(name).catch(() => {});
    }
  });
}

const bodies = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle('archives', { create: true });

function indexOf(folder: string, body: Pick<OpenBody, 'getSize' | 'read'>): FolderIndex {
  const places = filesInZip(body.getSize(), (at, length) => {
    const part = new Uint8Array(length);
    body.read(part, { at });
    return new DataView(part.buffer);
  });
  const index: FolderIndex = {};
  for (const [name, place] of Object.entries(places)) {
    index[clean(`${folder}/${name}`).slice(folder.length + 1)] = place;
  }
  return index;
}
