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

const addresses = [wasm, model.encoder, model.decoder] as const;

/** Only pages from a secure address have the store. */
export const canKeepModel = () => 'caches' in globalThis;

const openStore = () => globalThis.caches?.open('dictation').catch(() => undefined);

/** Whether they are on the device. */
export async function hasModel(): Promise<boolean> {
  const store = await openStore();
  const kept = await Promise.all(addresses.map((address) => store?.match(address)));
  return kept.every(Boolean);
}

/**
 * `onProgress` gets the share that has come, from 0 to 1, and can hold up the rest, also all of it;
 * what is on the device comes without it.
 */
export async function modelFiles(
  onProgress: (share: number) => Promise<void>,
): Promise<DictationFiles> {
  const store = await openStore();
  let received = 0;
  const bring = async (address: string) => {
    const kept = await store?.match(address);
    if (kept) {
      const file = new Uint8Array(await kept.arrayBuffer());
      received += file.length;
      return file;
    }
    await onProgress(received / model.bytes);
    const reply = await download(address, (bytes) => {
      received += bytes;
      return onProgress(received / model.bytes);
    });
    const file = new Uint8Array(await reply.arrayBuffer());
    // A full device keeps nothing, but can still listen.
    await store?.put(address, new Response(file)).catch(() => {});
    return file;
  };
  // One after the other: pages need the browser's few connections, too.
  const runtime = await bring(wasm);
  const encoder = await bring(model.encoder);
  const decoder = await bring(model.decoder);

  // What an older version of the app has left.
  for (const { url } of (await store?.keys()) ?? []) {
    if (!addresses.some((address) => url.endsWith(address))) store?.delete(url);
  }
  return { runtime, encoder, decoder };
}
