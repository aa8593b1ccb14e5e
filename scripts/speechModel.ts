/**
 * The speech engine's acoustic model lies in its package. This plugin puts it among the app's
 * assets; the version in the address lets browsers keep it for good.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import type { Plugin } from 'vite';

const library = dirname(createRequire(import.meta.url).resolve('soundswallower'));

/** The folder above "en-us". */
export const modelFolder = join(library, 'model');

const { version } = JSON.parse(readFileSync(join(library, 'package.json'), 'utf8'));
const address = `assets/speech-model-${version}`;
const names = [
  'dict.txt',
  'feat_params.json',
  'mdef',
  'means',
  'noisedict.txt',
  'sendump',
  'transition_matrices',
  'variances',
].map((name) => `en-us/${name}`);

/**
 * In bytes. The files come in pieces, so that a page has the line for itself soon after it has begun
 * to load.
 */
const pieceSize = 250_000;

/** All pieces; each has its number behind the name of its file. */
function pieces(): Map<string, Buffer> {
  const found = new Map<string, Buffer>();
  for (const name of names) {
    const file = readFileSync(join(modelFolder, name));
    for (let at = 0; at * pieceSize < file.length; at++) {
      found.set(`${name}.${at}`, file.subarray(at * pieceSize, (at + 1) * pieceSize));
    }
  }
  return found;
}

export const speechModel = (): Plugin => ({
  name: 'speech-model',
  config() {
    const model = { address: `${address}/`, pieces: [...pieces().keys()] };
    return { define: { __SPEECH_MODEL__: JSON.stringify(model) } };
  },
  configureServer(server) {
    server.middlewares.use((request, response, next) => {
      const piece = pieces().get(request.url?.split(`${address}/`)[1] ?? '');
      if (piece) response.end(piece);
      else next();
    });
  },
  generateBundle() {
    for (const [name, source] of pieces()) {
      this.emitFile({ type: 'asset', fileName: `${address}/${name}`, source });
    }
  },
});
