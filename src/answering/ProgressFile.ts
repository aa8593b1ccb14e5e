import { md5Hex } from '@/base/md5';
import { files } from '@/platform/files';

/**
 * The saved progress of one session. Each text goes to the store at once, so that a page which closes
 * in the middle of a word has lost nothing. Once the file is deleted no late write brings it back.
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

  async write(text: string): Promise<void> {
    if (!this.ended) await files.write(this.path, text);
  }

  async delete(): Promise<void> {
    this.ended = true;
    await files.delete(this.path);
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
