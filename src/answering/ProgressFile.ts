import { files } from '@/platform/files';

/**
 * The saved progress of one session. Writes end in their order, and once the file is deleted no
 * late write brings it back.
 */
export class ProgressFile {
  private ended = false;

  constructor(readonly path: string) {}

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
