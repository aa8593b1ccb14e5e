/**
 * The weights of the recogniser that takes dictation lie in its package. This plugin puts them among
 * the app's assets; the version in the address lets browsers keep them for good.
 */
import { readFileSync, statSync } from 'node:fs';
import type { Plugin } from 'vite';

// The packages let nobody import these files: they are found by their place.
const packages = new URL('../node_modules/', import.meta.url);
const library = new URL('@usefulsensors/moonshine-js/', packages);
const weights = new URL('dist/model/base/quantized/', library);

export const dictationFiles = {
  encoder: new URL('encoder_model.onnx', weights),
  decoder: new URL('decoder_model_merged.onnx', weights),
  /** What runs the model. The app gets its address from its package. */
  runtime: new URL('onnxruntime-web/dist/ort-wasm-simd-threaded.wasm', packages),
};

const { version } = JSON.parse(readFileSync(new URL('package.json', library), 'utf8'));
const assets = (['encoder', 'decoder'] as const).map((part) => ({
  address: `assets/dictation-${version}/${part}.onnx`,
  file: dictationFiles[part],
}));

export const dictationModel = (): Plugin => ({
  name: 'dictation-model',
  config() {
    const [encoder, decoder] = assets.map(({ address }) => address);
    const sizes = Object.values(dictationFiles).map((file) => statSync(file).size);
    const bytes = sizes.reduce((sum, size) => sum + size);
    return { define: { __DICTATION_MODEL__: JSON.stringify({ encoder, decoder, bytes }) } };
  },
  configureServer(server) {
    server.middlewares.use((request, response, next) => {
      const asset = assets.find(({ address }) => request.url?.endsWith(address));
      if (asset) response.end(readFileSync(asset.file));
      else next();
    });
  },
  generateBundle() {
    for (const { address, file } of assets) {
      this.emitFile({ type: 'asset', fileName: address, source: readFileSync(file) });
    }
  },
});
