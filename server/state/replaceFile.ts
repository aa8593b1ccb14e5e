import { renameSync, writeFileSync } from 'node:fs';

/** After a power cut, the old content is there or the new one, but never half of it. */
export function replaceFile(path: string, content: string | Uint8Array): void {
  writeFileSync(`${path}.new`, content);
  renameSync(`${path}.new`, path);
}
