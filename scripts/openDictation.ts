/** The recogniser that takes dictation in Node, for the measuring script and the tests. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dictationFiles } from './dictationModel';

const read = (file: URL) => new Uint8Array(readFileSync(file));

export async function openDictation() {
  // The runtime's build for browsers looks for it in Node.
  Object.assign(globalThis, { require: createRequire(import.meta.url) });
  const { Dictation } = await import('@/speech/dictation/Dictation');
  const { runtime, encoder, decoder } = dictationFiles;
  return Dictation.open({ runtime: read(runtime), encoder: read(encoder), decoder: read(decoder) });
}
