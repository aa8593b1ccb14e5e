import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { dictationModel } from './scripts/dictationModel.ts';
import { speechModel } from './scripts/speechModel.ts';
import { readSettings } from './settings/index.ts';

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));

// Whoever starts the app on a slow machine needs no talk about the build's plugins.
const checks = { bundlerTimings: false };

/** What stands before the style sheet is drawn without it: on a slow network, a second earlier. */
const stylesLast: Plugin = {
  name: 'styles-last',
  transformIndexHtml: {
    order: 'post',
    handler: (html) => html.replace(/(<link rel="stylesheet"[^>]*>)(.*)(?=<\/body>)/s, '$2$1'),
  },
};

export default defineConfig({
  plugins: [react(), speechModel(), dictationModel(), stylesLast],
  define: {
    __EDITION__: JSON.stringify(process.env.EDITION ?? ''),
    __SETTINGS__: JSON.stringify(readSettings()),
  },
  resolve: {
    alias: {
      '@': path('src'),
      // The package's own polyfill needs a document, which a worker doesn't have.
      'blob-polyfill': path('src/speech/engine/blob.ts'),
      '\0vite/preload-helper.js': path('src/platform/importing.ts'),
    },
  },
  worker: { format: 'es', rolldownOptions: { checks } },
  optimizeDeps: { exclude: ['soundswallower', '@sqlite.org/sqlite-wasm', '@ffmpeg/ffmpeg'] },
  build: {
    target: 'chrome92',
    chunkSizeWarningLimit: 1000,
    modulePreload: {
      polyfill: false,
      // A file that imports nothing new is listed as well.
      resolveDependencies: (file, files, { hostType }) =>
        hostType === 'js' && !files.length ? [file] : files,
    },
    rolldownOptions: {
      checks,
      output: {
        // Few files travel faster than many small ones: what the start needs comes in one, what many
        // pages share in another. So does what stands behind the sign-in, and what questions share.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'] },
            { name: 'shared', test: /[\\/]src[\\/](ui|base|platform)[\\/]/, minShareCount: 4 },
            { name: 'tabs', test: /[\\/]src[\\/](app|home|homework)[\\/]/ },
            ...['login', 'speech', 'answering', 'topic', 'exercise'].map((name) => ({
              name,
              test: new RegExp(`[\\\\/]src[\\\\/]${name}[\\\\/]`),
              minShareCount: 3,
            })),
          ],
        },
      },
    },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'server/**/*.test.ts'],
    globalSetup: 'tests/temporaryFiles.ts',
    setupFiles: 'tests/setup.ts',
    // Real speech is scored here, which takes its time on a busy machine.
    testTimeout: 120_000,
    hookTimeout: 60_000,
  },
});
