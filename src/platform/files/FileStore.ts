import { onAbort } from '../abort';
import { deleteWaste, readBody, writeBody } from './bodies';
import { openDatabase, readAll, result, type StoreName, write } from './database';

/** Where a file of an unpacked archive lies inside the archive's one stored body. */
export type FolderIndex = Record<string, [at: number, length: number]>;
export type FileContent = string | Blob | Uint8Array<ArrayBuffer>;

const roots = ['/support', '/documents', '/temp'];

/**
 * The device's file system, kept in IndexedDB; the bodies of unpacked archives lie beside it. The
 * list of paths stands in memory, so whether a file exists is known at once. A write replaces the
 * whole file or nothing, writes to one path end in their order, and an unpacked archive appears
 * whole or not at all.
 */
export class FileStore {
  private opened?: IDBDatabase;
  private readonly paths = new Set<string>();
  private readonly folders = new Map<string, FolderIndex>();

  /** Reads the paths; everything else may be used once this has ended. */
  async open(): Promise<void> {
    const database = await openDatabase();
    const keys = await result(database.transaction('file').objectStore('file').getAllKeys());
    for (const key of keys) this.paths.add(String(key));
    const folders = await readAll<FolderIndex>(database, 'folderIndex');
    for (const [folder, index] of folders) this.folders.set(folder, index);
    this.opened = database;
  }

  /** False for anything that is no path of the store, such as an address. */
  isFile(path: string): boolean {
    if (!isPath(path)) return false;
    return this.paths.has(clean(path)) || this.inFolder(clean(path)) !== undefined;
  }

  /** Whether an archive was unpacked there, or a file lies below. */
  isFolder(path: string): boolean {
    const folder = clean(path);
    return this.folders.has(folder) || this.list(folder).length > 0;
  }

  /** The paths of all files below a folder. */
  list(path: string): string[] {
    const below = `${clean(path)}/`;
    const found = [...this.paths].filter((file) => file.startsWith(below));
    for (const [folder, index] of this.folders) {
      if (`${folder}/`.startsWith(below)) {
        found.push(...Object.keys(index).map((name) => `${folder}/${name}`));
      }
    }
    return found;
  }

  async write(path: string, content: FileContent): Promise<void> {
    const file = clean(path);
    this.paths.add(file);
    const body = content instanceof Uint8Array ? new Blob([content]) : content;
    try {
      await write(this.database, ['file'], (store) => store('file').put(body, file));
    } catch (error) {
      await this.forgetUnlessStored(file);
      throw error;
    }
  }

  async blob(path: string, type = ''): Promise<Blob | undefined> {
    const file = clean(path);
    const found = this.inFolder(file);
    if (found) {
      const body = await this.read<string>('folder', found.folder);
      const [at, length] = found.range;
      return body === undefined ? undefined : (await readBody(body)).slice(at, at + length, type);
    }
    const body = await this.read<Blob | string>('file', file);
    if (body === undefined) return undefined;
    return typeof body === 'string' || (type && body.type !== type)
      ? new Blob([body], { type })
      : body;
  }

  async text(path: string): Promise<string | undefined> {
    const body = this.paths.has(clean(path))
      ? await this.read<Blob | string>('file', clean(path))
      : await this.blob(path);
    return typeof body === 'string' ? body : body?.text();
  }

  /** Whether there was a file to delete. */
  async delete(path: string): Promise<boolean> {
    const file = clean(path);
    if (!this.paths.delete(file)) return false;
    await write(this.database, ['file'], (store) => store('file').delete(file));
    return true;
  }

  /** Deletes everything below a folder, unpacked archives included. */
  async deleteFolder(path: string): Promise<void> {
    const folder = clean(path);
    const within = (other: string) => other === folder || other.startsWith(`${folder}/`);
    const files = [...this.paths].filter(within);
    const archives = [...this.folders.keys()].filter(within);
    for (const file of files) this.paths.delete(file);
    for (const archive of archives) this.folders.delete(archive);
    await write(this.database, ['file', 'folder', 'folderIndex'], (store) => {
      for (const file of files) store('file').delete(file);
      for (const archive of archives) {
        store('folder').delete(archive);
        store('folderIndex').delete(archive);
      }
    });
    if (archives.length) await deleteUnknownBodies(this.database);
  }

  /** Bytes of all files below a folder. */
  async size(path: string): Promise<number> {
    const sizes = this.list(path).map(async (file) => {
      const range = this.inFolder(file)?.range;
      return range ? range[1] : ((await this.blob(file))?.size ?? 0);
    });
    return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  }

  /** Makes an unpacked archive known that a worker has stored with `storeFolder`. */
  addFolder(path: string, index: FolderIndex): void {
    this.folders.set(clean(path), index);
  }

  /** An address for media elements and pictures; it is given up when the signal aborts. */
  async url(path: string, signal: AbortSignal): Promise<string | undefined> {
    const body = await this.blob(path, mediaType(path));
    if (!body || signal.aborted) return undefined;
    const address = URL.createObjectURL(body);
    onAbort(signal, () => URL.revokeObjectURL(address));
    return address;
  }

  private get database(): IDBDatabase {
    if (!this.opened) throw new Error('the file store is not open yet');
    return this.opened;
  }

  private read<T>(name: StoreName, key: string): Promise<T | undefined> {
    return result(this.database.transaction(name).objectStore(name).get(key));
  }

  private inFolder(file: string) {
    for (let at = file.lastIndexOf('/'); at > 0; at = file.lastIndexOf('/', at - 1)) {
      const folder = file.slice(0, at);
      const range = this.folders.get(folder)?.[file.slice(at + 1)];
      if (range) return { folder, range };
    }
    return undefined;
  }

  private async forgetUnlessStored(file: string): Promise<void> {
    const key = await result(this.database.transaction('file').objectStore('file').getKey(file));
    if (key === undefined) this.paths.delete(file);
  }
}

/** Stores an unpacked archive as one body and its index, whole or not at all. Runs in workers too. */
export async function storeFolder(path: string, entries: Record<string, Uint8Array<ArrayBuffer>>) {
  const index: FolderIndex = {};
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let at = 0;
  for (const [name, body] of Object.entries(entries)) {
    index[clean(`${path}/${name}`).slice(clean(path).length + 1)] = [at, body.length];
    at += body.length;
    parts.push(body);
  }
  const database = await openDatabase();
  await deleteUnknownBodies(database);
  await writeBody(parts, (name) =>
    write(database, ['folder', 'folderIndex'], (store) => {
      store('folder').put(name, clean(path));
      store('folderIndex').put(index, clean(path));
    }),
  );
  return index;
}

const deleteUnknownBodies = async (database: IDBDatabase) =>
  deleteWaste([...(await readAll<string>(database, 'folder')).values()]);

const partsOf = (path: string) => path.split('/').filter((part) => part && part !== '.');

/** Whether a text is a path of the store: below one of its roots, and never out of it again. */
function isPath(path: string): boolean {
  const parts = partsOf(path);
  return roots.includes(`/${parts[0]}`) && !parts.includes('..');
}

/** The one form of a path under which it is stored. */
function clean(path: string): string {
  if (!isPath(path)) throw new Error('a path leads out of the file store');
  return `/${partsOf(path).join('/')}`;
}

const mediaTypes: Record<string, string> = {
  gif: 'image/gif',
  jpeg: 'image/jpeg',
  jpg: 'image/jpeg',
  mp3: 'audio/mpeg',
  mp4: 'video/mp4',
  png: 'image/png',
  svg: 'image/svg+xml',
  wav: 'audio/wav',
  webp: 'image/webp',
};

export function mediaType(path: string): string {
  return mediaTypes[path.slice(path.lastIndexOf('.') + 1).toLowerCase()] ?? '';
}
