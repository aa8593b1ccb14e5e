import { debugLog } from '@/base/debugLog';
import { md5Hex } from '@/base/md5';
import { isAbort, onAbort } from '@/platform/abort';
import { files } from '@/platform/files';

/**
 * The saved progress of one session. Each text goes to the store at once, so that a page which closes
 * in the middle of a word has lost nothing. Once the file is deleted no late write brings it back,
 * and once another tab has taken it over this one leaves it alone.
 */
export class ProgressFile {
  private readonly path: string;
  private ended = false;

  constructor(folder: string, uniqueIdentify: string) {
    this.path = `${folder}/${fileNameOf(uniqueIdentify)}.txt`;
  }

  get exists(): boolean {
    return files.isFile(this.path);
  }

  read(): Promise<string | undefined> {
    return files.text(this.path);
  }

  /** Takes the file over from any other tab, until the signal aborts or a tab does the same. */
  take(signal: AbortSignal, onLost: () => void): void {
    const holding = () => new Promise<void>((resolve) => onAbort(signal, resolve));
    // Only a page that came over a safe connection has locks.
    navigator.locks?.request(this.path, { steal: true }, holding).catch((error) => {
      if (signal.aborted || !isAbort(error)) return;
      this.ended = true;
      onLost();
    });
  }

  /** Gives whether the text outlives the app: on a full device it can be read until that is closed. */
  async write(text: string): Promise<boolean> {
    return this.ended || files.keep(this.path, text);
  }

  /** Never fails: what a full device can't delete is in nobody's way. */
  async delete(): Promise<void> {
    if (this.ended) return;
    this.ended = true;
    await files.delete(this.path).catch((error) => debugLog(error, 'error'));
  }
}

/** The longest name that every file system takes, with room for an ending. */
const longest = 200;

/**
 * A file name for an identity that may hold ids from the server: short plain ones are kept as they
 * are, of a long one its head and a digest.
 */
export function fileNameOf(identity: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they may come from outside
  const safe = identity.replace(/[/\\\u0000-\u001f]|\.\./g, '_');
  return safe.length > longest ? `${safe.slice(0, longest - 33)}_${md5Hex(identity)}` : safe;
}
