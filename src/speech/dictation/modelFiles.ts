/**
 * The recogniser's files, 78 megabytes. They are kept in the store that pages have for files: the
 * browser's ordinary cache may drop them for newer ones, and a student may be without a network.
 */
import wasm from 'onnxruntime-web/ort-wasm-simd-threaded.wasm?url';
import { download } from '@/platform/download';
import type { DictationFiles } from './Dictation';

declare const __DICTATION_MODEL__: { encoder: string; decoder: string; bytes: number };

const model = __DICTATION_MODEL__;

/** How much there is to download, in megabytes. */
export const modelSize = Math.ceil(model.bytes / 1e6);

const urlOf = (address: string) => new URL(address, document.baseURI).href;
const urls = {
  runtime: urlOf(wasm),
  encoder: urlOf(model.encoder),
  decoder: urlOf(model.decoder),
};

/** Only pages from a secure address have the store. */
export const canKeepModel = () => 'caches' in globalThis;

const openStore = () => globalThis.caches?.open('dictation').catch(() => undefined);

/** Whether they are on the device. */
export async function hasModel(): Promise<boolean> {
  const store = await openStore();
  const kept = await Promise.all(Object.values(urls).map((url) => store?.match(url)));
  return kept.every(Boolean);
}

/**
 * `onProgress` gets the share that has come, from 0 to 1, and can hold up the rest; what is on the
 * device comes without it.
 */
export async function modelFiles(
  onProgress: (share: number) => Promise<void>,
): Promise<DictationFiles> {
  const store = await openStore();
  let received = 0;
  const bring = async (url: string) => {
    const kept = await store?.match(url);
    if (kept) {
      const file = new Uint8Array(await kept.arrayBuffer());
      received += file.length;
      return file;
    }
    const reply = await download(url, (bytes) => {
      received += bytes;
      return onProgress(received / model.bytes);
    });
    const file = new Uint8Array(await reply.arrayBuffer());
    // A full device keeps nothing, but can still listen.
    await store?.put(url, new Response(file)).catch(() => {});
    return file;
  };
  // One after the other: pages need the browser's few connections, too.
  const runtime = await bring(urls.runtime);
  const encoder = await bring(urls.encoder);
  const decoder = await bring(urls.decoder);

  // What an older version of the app has left.
  const current = Object.values(urls);
  for (const { url } of (await store?.keys()) ?? []) if (!current.includes(url)) store?.delete(url);
  return { runtime, encoder, decoder };
}
