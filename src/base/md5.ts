import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** 32 lower-case hexadecimal digits. */
export const md5Hex = (content: string | Uint8Array): string =>
  bytesToHex(md5(typeof content === 'string' ? utf8ToBytes(content) : content));

/** The same of a file that needn't stand in memory. */
export async function md5OfFile(file: Blob): Promise<string> {
  const hash = md5.create();
  await file.stream().pipeTo(new WritableStream({ write: (part) => void hash.update(part) }));
  return bytesToHex(hash.digest());
}
