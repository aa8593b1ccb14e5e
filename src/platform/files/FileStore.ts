import { onAbort } from '../abort';
import { deleteWaste, type FolderIndex, readArchived } from './archives';
import { read, readAll, readKeys, write } from './database';
import { clean, isPath } from './paths';

/** What another tab has done. */
type News = { path: string; index?: FolderIndex } | { gone: readonly string[] };

/**
 * The device's file system, kept in IndexedDB; archives lie beside it. The list of paths stands in
 * memory, so whether a file exists is known at once; tabs tell each other what changes. A write
 * replaces the whole file or nothing, writes to one path end in their order, and an archive appears
 * whole or not at all.
 */
export class FileStore {
  private otherTabs?: BroadcastChannel;
  private readonly paths = new Set<string>();
  private readonly folders = new Map<string, FolderIndex>();
  /** What a full device had no room for. */
  private readonly inMemory = new Map<string, string | Blob>();

  /** Reads the paths; everything else may be used once this has ended. */
  async open(): Promise<void> {
    this.otherTabs = new BroadcastChannel('files');
    this.otherTabs.onmessage = ({ data }: MessageEvent<News>) => this.hear(data);
    for (const path of await readKeys('file')) this.paths.add(path);
    const folders = await readAll<FolderIndex>('folderIndex');
    for (const [folder, index] of folders) this.folders.set(folder, index);
    // Nobody waits for it, and a page that may not store archives has none.
    void deleteWaste().catch(() => {});
  }

  /** False for anything that is no path of the store, such as an address. */
  isFile(path: string): boolean {
    if (!isPath(path)) return false;
    return this.paths.has(clean(path)) || this.inFolder(clean(path)) !== undefined;
  }

  /** Whether an archive lies there, or a file below. */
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

  async write(path: string, content: string | Blob): Promise<void> {
    const file = clean(path);
    this.inMemory.delete(file);
    await this.put(file, content);
  }

  /**
   * Writes what is of use for now at least: on a full device it stays until the app is closed. Gives
   * whether it outlives that.
   */
  async keep(path: string, content: string | Blob): Promise<boolean> {
    const file = clean(path);
    this.inMemory.set(file, content);
    const isStored = await this.put(file, content).then(
      () => true,
      () => false,
    );
    // Meanwhile it may have been written again.
    if (isStored && this.inMemory.get(file) === content) this.inMemory.delete(file);
    return isStored;
  }

  async blob(path: string, type = ''): Promise<Blob | undefined> {
    const file = clean(path);
    const archived = this.inFolder(file);
    if (archived) return readArchived(archived.folder, archived.place, type);
    const body = await this.bodyOf(file);
    if (body === undefined) return undefined;
    return typeof body === 'string' || (type && body.type !== type)
      ? new Blob([body], { type })
      : body;
  }

  async text(path: string): Promise<string | undefined> {
    const body = (await this.bodyOf(clean(path))) ?? (await this.blob(path));
    return typeof body === 'string' ? body : body?.text();
  }

  /** Whether there was a file to delete. */
  async delete(path: string): Promise<boolean> {
    const file = clean(path);
    this.inMemory.delete(file);
    if (!this.paths.delete(file)) return false;
    await write(['file'], (store) => store('file').delete(file));
    this.tell({ gone: [file] });
    return true;
  }

  /** Deletes everything below a folder, archives included. */
  async deleteFolder(path: string): Promise<void> {
    const folder = clean(path);
    const within = (other: string) => other === folder || other.startsWith(`${folder}/`);
    const files = [...this.paths].filter(within);
    const archives = [...this.folders.keys()].filter(within);
    const news = { gone: [...files, ...archives] };
    this.hear(news);
    await write(['file', 'folder', 'folderIndex'], (store) => {
      for (const file of files) store('file').delete(file);
      for (const archive of archives) {
        store('folder').delete(archive);
        store('folderIndex').delete(archive);
      }
    });
    this.tell(news);
    if (archives.length) await deleteWaste();
  }

  /** Bytes of a file, or of all files below a folder. */
  async size(path: string): Promise<number> {
    const sizes = (this.isFile(path) ? [clean(path)] : this.list(path)).map(async (file) => {
      const place = this.inFolder(file)?.place;
      return place ? place[1] : ((await this.blob(file))?.size ?? 0);
    });
    return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  }

  /** Makes an archive known that a worker has stored. */
  addFolder(folder: string, index: FolderIndex): void {
    const news = { path: clean(folder), index };
    this.hear(news);
    this.tell(news);
  }

  /** An address for media elements and pictures; it is given up when the signal aborts. */
  async url(path: string, signal: AbortSignal): Promise<string | undefined> {
    const body = await this.blob(path, mediaType(path));
    if (!body || signal.aborted) return undefined;
    const address = URL.createObjectURL(body);
    onAbort(signal, () => URL.revokeObjectURL(address));
    return address;
  }

  /** What a full device couldn't delete is gone all the same. */
  private async bodyOf(file: string): Promise<string | Blob | undefined> {
    if (!this.paths.has(file)) return undefined;
    return this.inMemory.get(file) ?? read<Blob | string>('file', file);
  }

  private async put(file: string, body: string | Blob): Promise<void> {
    this.paths.add(file);
    try {
      await write(['file'], (store) => store('file').put(body, file));
      this.tell({ path: file });
    } catch (error) {
      const isStored = (await readKeys('file')).includes(file);
      if (!isStored && !this.inMemory.has(file)) this.paths.delete(file);
      throw error;
    }
  }

  private tell(news: News): void {
    this.otherTabs?.postMessage(news);
  }

  private hear(news: News): void {
    if ('gone' in news) {
      for (const path of news.gone) {
        this.paths.delete(path);
        this.folders.delete(path);
        this.inMemory.delete(path);
      }
    } else if (news.index) this.folders.set(news.path, news.index);
    else {
      this.paths.add(news.path);
      this.inMemory.delete(news.path);
    }
  }

  private inFolder(file: string) {
    for (let at = file.lastIndexOf('/'); at > 0; at = file.lastIndexOf('/', at - 1)) {
      const folder = file.slice(0, at);
      const place = this.folders.get(folder)?.[file.slice(at + 1)];
      if (place) return { folder, place };
    }
    return undefined;
  }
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

function mediaType(path: string): string {
  return mediaTypes[path.slice(path.lastIndexOf('.') + 1).toLowerCase()] ?? '';
}
