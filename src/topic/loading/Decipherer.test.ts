/*
 * Holds the deciphering against Node's own AES: 80 random bytes, cut at 48 and at 80, must come
 * out whole although the three pieces are deciphered at the same time.
 */
import { createCipheriv, randomBytes } from 'node:crypto';
import { expect, it } from 'vitest';
import { Decipherer } from './Decipherer';

it.each([16, 24, 32])('deciphers piece by piece with a key of %i bytes', async (length) => {
  const key = randomBytes(length);
  const plain = randomBytes(80);
  // Without padding the five blocks encipher to exactly 80 bytes, so `update` alone returns the
  // lot.
  const cipher = createCipheriv(`aes-${length * 8}-ecb`, key, null).setAutoPadding(false);
  const enciphered = cipher.update(plain);
  const decipherer = await Decipherer.open(key);
  const decipher = async (from: number, to: number) => {
    const piece = new Uint8Array(to - from + Decipherer.room);
    piece.set(enciphered.subarray(from, to));
    return decipherer.decipher(piece, to - from);
  };
  // The last piece of a pack can be empty.
  const pieces = await Promise.all([decipher(0, 48), decipher(48, 80), decipher(80, 80)]);
  expect(Buffer.concat(pieces)).toEqual(plain);
});
