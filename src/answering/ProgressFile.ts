import { md5Hex } from '@/base/md5';
import { files } from '@/platform/files';

/**
 * The saved progress of one session. While one text is written only the newest of the next ones waits,
 * and once the file is deleted no late write brings it back.
 */
export class ProgressFile {
  private readonly path: string;
  private newest: string | undefined;
  private writing: Promise<void> | undefined;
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

  /** Waits until this text, or a newer one, is saved. */
  async write(text: string): Promise<void> {
    if (this.ended) return;
    this.newest = text;
    this.writing ??= this.writeNewest();
    await this.writing;
  }

  async delete(): Promise<void> {
    this.ended = true;
    await files.delete(this.path);
  }

  private async writeNewest(): Promise<void> {
    try {
      while (this.newest !== undefined && !this.ended) {
        const text = this.newest;
        this.newest = undefined;
        await files.write(this.path, text);
      }
    } finally {
      this.writing = undefined;
    }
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
