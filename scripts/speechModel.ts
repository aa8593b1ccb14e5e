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

export const speechModel = (): Plugin => ({
  name: 'speech-model',
  config: () => ({
    define: { __SPEECH_MODEL__: JSON.stringify({ address: `${address}/`, files: names }) },
  }),
  configureServer(server) {
    server.middlewares.use((request, response, next) => {
      const name = names.find((name) => request.url?.endsWith(`${address}/${name}`));
      if (name) response.end(readFileSync(join(modelFolder, name)));
      else next();
    });
  },
  generateBundle() {
    for (const name of names) {
      const source = readFileSync(join(modelFolder, name));
      this.emitFile({ type: 'asset', fileName: `${address}/${name}`, source });
    }
  },
});
