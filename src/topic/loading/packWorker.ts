/**
 * Opens an exam pack away from the page: checks its MD5, deciphers and unpacks it, and stores it as
 * one folder, whole or not at all.
 */
import { ecb } from '@noble/ciphers/aes.js';
import { unzipSync } from 'fflate';
import { md5Hex } from '@/base/md5';
import { openDatabase } from '@/platform/files/database';
import { type FolderIndex, storeFolder } from '@/platform/files/FileStore';
import { unwrapKey } from './unwrapKey';

export interface PackRequest {
  pack: ArrayBuffer;
  md5: string;
  /** The pack's key as the server wrapped it, and the key that unwraps it. */
  wrappedKey: string;
  publicKey: string;
  folder: string;
}

export type PackReply = { index: FolderIndex } | { failed: 'md5' | 'key' | 'unpack' };

// It opens while the pack is deciphered.
void openDatabase();

self.onmessage = async ({ data }: MessageEvent<PackRequest>) => {
  self.postMessage(await open(data));
};

async function open({ pack, md5, wrappedKey, publicKey, folder }: PackRequest): Promise<PackReply> {
  const text = new Uint8Array(pack);
  if (md5Hex(text) !== md5.toLowerCase()) return { failed: 'md5' };
  let key: Uint8Array;
  try {
    key = await unwrapKey(publicKey, wrappedKey);
  } catch {
    return { failed: 'key' };
  }
  try {
    const files = unzipSync(decipher(text, key));
    const entries = Object.entries(files).filter(([name]) => !name.endsWith('/'));
    return { index: await storeFolder(folder, Object.fromEntries(entries) as never) };
  } catch {
    return { failed: 'unpack' };
  }
}

const digits = new Uint8Array(128);
const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
for (const [value, letter] of [...alphabet].entries()) digits[letter.charCodeAt(0)] = value;

/**
 * Each step takes the place of the one before in the same memory: fresh memory for a whole pack costs
 * more time than the work itself.
 */
function decipher(text: Uint8Array, key: Uint8Array): Uint8Array {
  const bytes = fromBase64(text);
  return ecb(key).decrypt(bytes, bytes);
}

function fromBase64(text: Uint8Array): Uint8Array {
  let length = text.length;
  while (length && (text[length - 1] === 0x3d || text[length - 1] === 0x0a)) length--;
  const digit = (at: number) => digits[text[at] as number] as number;
  for (let from = 0, to = 0; from < length; from += 4, to += 3) {
    const group =
      (digit(from) << 18) | (digit(from + 1) << 12) | (digit(from + 2) << 6) | digit(from + 3);
    text[to] = group >> 16;
    text[to + 1] = group >> 8;
    text[to + 2] = group;
  }
  return text.subarray(0, Math.floor((length * 3) / 4));
}
