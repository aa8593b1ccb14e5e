import { pagesLoaded } from '../pagesLoaded';

declare const __SPEECH_MODEL__: { address: string; files: string[] };

/** The address of the acoustic model. */
export const model = new URL(__SPEECH_MODEL__.address, document.baseURI).href;

/**
 * Brings the model, five megabytes, into the browser's cache, and stands still whenever the page
 * loads something else. A recogniser that needs it earlier fetches the rest at once.
 */
export async function fetchModel(): Promise<void> {
  for (const file of __SPEECH_MODEL__.files) {
    await pagesLoaded();
    const { body } = await fetch(model + file);
    await body?.pipeTo(new WritableStream({ write: pagesLoaded }));
  }
}
