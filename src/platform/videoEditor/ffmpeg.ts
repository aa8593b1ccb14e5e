/**
 * FFmpeg as web assembly, in a worker of its own. It is under the GPL and very large: it stays a file
 * apart, which loads when it is first needed.
 */

import wasmUrl from '@ffmpeg/core/wasm?url';
import coreUrl from '@ffmpeg/core?url';
import { FFmpeg } from '@ffmpeg/ffmpeg';
import { onAbort } from '../abort';
import { download } from '../download';

/** Hears from 0 to 1 how far something is. */
type Report = (progress: number) => void;

/** Of the whole way, when all of FFmpeg has to be loaded first. */
const shareOfLoading = 0.7;
/** It holds a hundred megabytes of memory, so it doesn't wait for ever to be needed again. */
const idleTime = 120_000;

let core: Promise<FFmpeg> | undefined;
/** How much of it has come, from 0 to 1, and who wants to know. */
let loaded = 0;
let hearLoading: (() => void) | undefined;
/** The one that is at work. */
let busy: Promise<FFmpeg> | undefined;
let idle: ReturnType<typeof setTimeout> | undefined;

/** Loads it for a film that will be wanted before the signal aborts. */
export function loadAhead(signal: AbortSignal): void {
  if (signal.aborted) return;
  clearTimeout(idle);
  core ??= load();
  const own = core;
  own.catch(() => unload(own));
  onAbort(signal, rest);
}

/**
 * Runs a command that makes an MP4 out of the inputs, in their order. A new run ends the one before:
 * nobody waits for that any more.
 */
export async function runFfmpeg(
  inputs: readonly Blob[],
  command: readonly string[],
  onProgress: Report,
): Promise<Uint8Array<ArrayBuffer>> {
  clearTimeout(idle);
  if (busy) unload(busy);
  core ??= load();
  const own = core;
  busy = own;
  const before = loaded;
  hearLoading = () => onProgress((loaded - before) * shareOfLoading);
  const begin = (1 - before) * shareOfLoading;
  const report = ({ progress }: { progress: number }) => {
    // The first number can be anything.
    if (progress <= 1) onProgress(begin + progress * (1 - begin));
  };
  try {
    const ffmpeg = await own;
    ffmpeg.on('progress', report);
    const names = inputs.map((_, at) => `input${at}`);
    for (const [at, input] of inputs.entries()) {
      await ffmpeg.writeFile(`input${at}`, new Uint8Array(await input.arrayBuffer()));
    }
    const end = await ffmpeg.exec([
      ...names.flatMap((name) => ['-i', name]),
      ...command,
      'out.mp4',
    ]);
    if (end !== 0) throw new Error(`ffmpeg ended with ${end}`);
    const film = await ffmpeg.readFile('out.mp4');
    for (const name of [...names, 'out.mp4']) await ffmpeg.deleteFile(name);
    ffmpeg.off('progress', report);
    rest();
    return film as Uint8Array<ArrayBuffer>;
  } catch (error) {
    // Nobody knows what a failure leaves behind.
    unload(own);
    throw error;
  } finally {
    if (busy === own) busy = hearLoading = undefined;
  }
}

function rest(): void {
  clearTimeout(idle);
  idle = setTimeout(() => core && unload(core), idleTime);
}

function unload(own: Promise<FFmpeg>): void {
  own.then((ffmpeg) => ffmpeg.terminate()).catch(() => {});
  if (core === own) core = undefined;
}

async function load(): Promise<FFmpeg> {
  loaded = 0;
  const ffmpeg = new FFmpeg();
  const wasmURL = URL.createObjectURL(await fetchWasm());
  const coreURL = new URL(coreUrl, document.baseURI).href;
  try {
    await ffmpeg.load({ coreURL, wasmURL });
    return ffmpeg;
  } catch (error) {
    ffmpeg.terminate();
    throw error;
  } finally {
    URL.revokeObjectURL(wasmURL);
  }
}

/** A server that packs the file on its way doesn't say how large it is. */
const usualSize = 32_000_000;

async function fetchWasm(): Promise<Blob> {
  const file = await download(wasmUrl, (bytes) => {
    loaded = Math.min(1, loaded + bytes / usualSize);
    hearLoading?.();
  });
  return new Blob([await file.blob()], { type: 'application/wasm' });
}
