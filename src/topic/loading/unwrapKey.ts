import { bytesToHex, hexToBytes } from '@noble/hashes/utils.js';

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
const fromUrlSafe = (base64 = '') => bytesOf(base64.replace(/-/g, '+').replace(/_/g, '/'));
const toNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);

/**
 * Undoes what the server did with its private key. Browsers only verify with a public key, so the
 * one power is taken here; the padding must be that of a private-key operation.
 */
export async function unwrapKey(publicKey: string, wrapped: string): Promise<Uint8Array> {
  const algorithm = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };
  const key = await crypto.subtle.importKey('spki', bytesOf(publicKey), algorithm, true, [
    'verify',
  ]);
  const { n, e } = await crypto.subtle.exportKey('jwk', key);
  const modulus = fromUrlSafe(n);
  const block = power(toNumber(bytesOf(wrapped)), toNumber(fromUrlSafe(e)), toNumber(modulus));
  const hex = block.toString(16).padStart(modulus.length * 2, '0');
  const content = /^0001(?:ff){8,}00((?:..)*)$/.exec(hex)?.[1];
  if (!content) throw new Error('the wrapped key has a wrong padding');
  return hexToBytes(content);
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  let result = 1n;
  for (let square = base, left = exponent; left; left >>= 1n) {
    if (left & 1n) result = (result * square) % modulus;
    square = (square * square) % modulus;
  }
  return result;
}
