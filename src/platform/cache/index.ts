/**
 * The cache of network pictures and files. Bodies lie in IndexedDB under their address; an index in
 * SQLite notes their sizes and uses, and lets the least recently used go when there are too many.
 */
import { abortable, sleep } from '../abort';
import { fetchFile } from '../download';
import { bodies } from './bodies';
import type { Use } from './CacheIndex';

const lifetime = 7 * 24 * 60 * 60_000;
/** A larger file would push out too much else. */
const largest = 20_000_000;
const patience = 60_000;

const running = new Map<string, Promise<Blob>>();

/** The file at an address, from the device when it is there. Whoever asks meanwhile shares the fetch. */
export function cachedFile(url: string, signal?: AbortSignal): Promise<Blob> {
  let work = running.get(url);
  if (!work) {
    work = load(url).finally(() => running.delete(url));
    running.set(url, work);
  }
  return signal ? abortable(work, signal) : work;
}

async function load(url: string): Promise<Blob> {
  // Without the lock that guards the index, nothing would keep the cache small: it then stays off.
  const stored = navigator.locks && (await bodies.read(url).catch(() => undefined));
  if (stored) void note(url, stored.blob);
  if (stored && Date.now() - stored.saved < lifetime) return stored.blob;
  try {
    const reply = await fetchFile(url, AbortSignal.timeout(patience));
    const blob = await reply.blob();
    if (navigator.locks && blob.size <= largest) void save(url, blob);
    return blob;
  } catch (error) {
    if (stored) return stored.blob;
    throw error;
  }
}

async function save(url: string, blob: Blob): Promise<void> {
  try {
    await bodies.save(url, { blob, saved: Date.now() });
    void note(url, blob);
  } catch {
    // The device is full or refuses storage: the file is fetched again next time.
  }
}

/** In ms. With SQLite the index is half a megabyte, which would keep the first pictures waiting. */
const indexDelay = 20_000;
let index: Promise<Worker> | undefined;

async function note(url: string, { size }: Blob): Promise<void> {
  const use: Use = { url, bytes: size, used: Date.now() };
  index ??= sleep(indexDelay).then(
    () => new Worker(new URL('./indexWorker.ts', import.meta.url), { type: 'module' }),
  );
  (await index).postMessage(use);
}
