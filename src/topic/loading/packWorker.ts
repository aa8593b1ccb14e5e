/**
 * Opens an exam pack while it arrives, away from the page: what has come is checked, deciphered and
 * written at once, so hardly anything is left to do after the last byte. The pack appears as one
 * folder, whole or not at all.
 */
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { type FolderIndex, storeZip } from '@/platform/files/archives';
import { Decipherer } from './Decipherer';
import { unwrapKey } from './unwrapKey';

export interface PackRequest {
  url: string;
  md5: string;
  /** The pack's key as the server wrapped it, and the key that unwraps it. */
  wrappedKey: string;
  publicKey: string;
  folder: string;
}

export type PackFailure =
  | { failed: 'md5' | 'key' | 'room' | 'unpack' }
  /** The server's refusal, or the way in which the transfer broke off. */
  | { failed: 'download'; refusal?: { status: number; statusText: string }; kind?: string };

/** Progress comes again and again, from 0 to 1; one of the others ends it. */
export type PackNews = { progress: number } | { index: FolderIndex } | PackFailure;

const ending = new AbortController();

/** The first message is the request, any other one breaks it off. */
self.onmessage = async ({ data }: MessageEvent<PackRequest>) => {
  self.onmessage = () => ending.abort('ERR_CANCELED');
  tell(await open(data).catch(failureOf));
};

function failureOf(error: PackFailure | Error): PackFailure {
  if ('failed' in error) return error;
  // What isn't told apart comes from a broken zip.
  return { failed: error.name === 'QuotaExceededError' ? 'room' : 'unpack' };
}

const tell = (news: PackNews) => self.postMessage(news);

function fail(failure: PackFailure): never {
  throw failure;
}

async function open(request: PackRequest): Promise<PackNews> {
  const decipherer = await unwrapKey(request.publicKey, request.wrappedKey)
    .then(Decipherer.open)
    .catch(() => fail({ failed: 'key' }));
  const index = await storeZip(request.folder, async (append) => {
    const hash = md5.create();
    let last = Promise.resolve(new Uint8Array());
    for await (const letters of portions(download(request.url, hash))) {
      append(await last);
      // Another thread does it while the next portion is on its way.
      last = decipherer.decipher(bytes, fromBase64(letters));
    }
    append(await last);
    if (bytesToHex(hash.digest()) !== request.md5.toLowerCase()) fail({ failed: 'md5' });
  });
  return { index };
}

/** Longest silence within a transfer; the whole may take as long as it needs. */
const silence = 60_000;

/** The text as it arrives; `hash` takes all of it in. */
async function* download(url: string, hash: { update(text: Uint8Array): unknown }) {
  const patiently = <T>(work: Promise<T>): Promise<T> => {
    const patience = setTimeout(() => ending.abort('receiveTimeout'), silence);
    return work
      .catch(() => fail({ failed: 'download', kind: ending.signal.reason ?? 'ERR_NETWORK' }))
      .finally(() => clearTimeout(patience));
  };
  const { ok, status, statusText, headers, body } = await patiently(
    fetch(url, { signal: ending.signal }),
  );
  if (!ok || !body) return fail({ failed: 'download', refusal: { status, statusText } });
  const total = Number(headers.get('content-length'));
  const reader = body.getReader();
  for (let arrived = 0; ; ) {
    const { done, value: text } = await patiently(reader.read());
    if (done) return;
    hash.update(text);
    yield text;
    arrived += text.length;
    if (total) tell({ progress: arrived / total });
  }
}

/** So many letters are worked on at once: 64 make three whole blocks of the cipher. */
const portion = 64 << 12;

/** The letters of a text, without the breaks between lines. Each portion takes the last one's place. */
async function* portions(texts: AsyncIterable<Uint8Array>) {
  const letters = new Uint8Array(portion);
  let filled = 0;
  for await (const text of texts) {
    let rest = text.includes(0x0a) ? text.filter((letter) => letter > 0x20) : text;
    while (rest.length) {
      const part = rest.subarray(0, portion - filled);
      rest = rest.subarray(part.length);
      letters.set(part, filled);
      filled += part.length;
      if (filled === portion) {
        yield letters;
        filled = 0;
      }
    }
  }
  yield letters.subarray(0, filled);
}

const digits = new Uint8Array(256);
const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
for (const [value, letter] of [...alphabet].entries()) digits[letter.charCodeAt(0)] = value;

/** What the letters of a portion say. Fresh memory costs more time than the work itself. */
const bytes = new Uint8Array((portion / 4) * 3 + Decipherer.room);

/** Fills `bytes` and gives how many there are: whole blocks of the cipher. */
function fromBase64(letters: Uint8Array): number {
  const digit = (at: number) => digits[letters[at] as number] as number;
  for (let from = 0, to = 0; from < letters.length; from += 4, to += 3) {
    const group =
      (digit(from) << 18) | (digit(from + 1) << 12) | (digit(from + 2) << 6) | digit(from + 3);
    bytes[to] = group >> 16;
    bytes[to + 1] = group >> 8;
    bytes[to + 2] = group;
  }
  return Math.floor((letters.length * 3) / 64) * 16;
}
