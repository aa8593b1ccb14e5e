/*
 * Hashes bytes, or text as UTF-8, to 32 lowercase hex digits.
 */
import { createHash } from 'node:crypto';

export const md5 = (content: string | Uint8Array): string =>
  createHash('md5').update(content).digest('hex');
