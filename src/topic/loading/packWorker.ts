/**
 * Opens an exam pack away from the page: checks its MD5, deciphers and unpacks it, and stores it as
 * one folder, whole or not at all.
 */
import { ecb } from '@noble/ciphers/aes.js';
import { unzipSync } from 'fflate';
import { md5Hex } from '@/base/md5';
import { type FolderIndex, storeFolder } from '@/platform/files/FileStore';
import { unwrapKey } from './unwrapKey';

export interface PackRequest {
  pack: Blob;
  md5: string;
  /** The pack's key as the server wrapped it, and the key that unwraps it. */
  wrappedKey: string;
  publicKey: string;
  folder: string;
}

export type PackReply = { index: FolderIndex } | { failed: 'md5' | 'key' | 'unpack' };

self.onmessage = async ({ data }: MessageEvent<PackRequest>) => {
  self.postMessage(await open(data));
};

async function open({ pack, md5, wrappedKey, publicKey, folder }: PackRequest): Promise<PackReply> {
  const text = new Uint8Array(await pack.arrayBuffer());
  if (md5Hex(text) !== md5.toLowerCase()) return { failed: 'md5' };
  let key: Uint8Array;
  try {
    key = await unwrapKey(publicKey, wrappedKey);
  } catch {
    return { failed: 'key' };
  }
  try {
    const files = unzipSync(ecb(key).decrypt(fromBase64(text)));
    const entries = Object.entries(files).filter(([name]) => !name.endsWith('/'));
    return { index: await storeFolder(folder, Object.fromEntries(entries) as never) };
  } catch {
    return { failed: 'unpack' };
  }
}

const digits = new Uint8Array(128);
const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
for (const [value, letter] of [...alphabet].entries()) digits[letter.charCodeAt(0)] = value;

/** Base64 in the form of bytes: a text of this size would take twice the memory. */
function fromBase64(text: Uint8Array): Uint8Array {
  let length = text.length;
  while (length && (text[length - 1] === 0x3d || text[length - 1] === 0x0a)) length--;
  const bytes = new Uint8Array(Math.floor((length * 3) / 4));
  const digit = (at: number) => digits[text[at] as number] as number;
  for (let from = 0, to = 0; from < length; from += 4, to += 3) {
    const group =
      (digit(from) << 18) | (digit(from + 1) << 12) | (digit(from + 2) << 6) | digit(from + 3);
    bytes[to] = group >> 16;
    bytes[to + 1] = group >> 8;
    bytes[to + 2] = group;
  }
  return bytes;
}
