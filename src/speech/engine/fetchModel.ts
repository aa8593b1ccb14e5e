import { sleep } from '@/platform/abort';

declare const __SPEECH_MODEL__: { address: string; files: string[] };

/** The address of the acoustic model. */
export const model = new URL(__SPEECH_MODEL__.address, document.baseURI).href;

/** In ms: that soon after one thing, a page that loads asks for the next. */
const breath = 500;

/**
 * Brings the model, five megabytes, into the browser's cache, and stands still whenever the page
 * loads something else. A recogniser that needs it earlier fetches the rest at once.
 */
export async function fetchModel(): Promise<void> {
  let loadedAt = performance.now();
  const loads = new PerformanceObserver((list) => {
    if (list.getEntries().some(({ name }) => !name.startsWith(model))) loadedAt = performance.now();
  });
  loads.observe({ type: 'resource' });
  const quiet = async () => {
    while (performance.now() - loadedAt < breath) await sleep(100);
  };
  try {
    for (const file of __SPEECH_MODEL__.files) {
      await quiet();
      const { body } = await fetch(model + file);
      await body?.pipeTo(new WritableStream({ write: quiet }));
    }
  } finally {
    loads.disconnect();
  }
}
