import { when } from 'mobx';
import { nav } from '@/platform/nav';
import { pagesLoaded } from '../pagesLoaded';

/** Where the acoustic model lies, and the pieces in which its files come. */
declare const __SPEECH_MODEL__: { address: string; pieces: string[] };

export const model = new URL(__SPEECH_MODEL__.address, document.baseURI).href;

/**
 * Brings the model, five megabytes, into the browser's cache, where the recogniser finds it: a piece
 * whenever no page loads. A recogniser that is needed earlier fetches the rest at once.
 */
export async function fetchModel(): Promise<void> {
  for (const piece of __SPEECH_MODEL__.pieces) {
    await Promise.race([pagesLoaded(), when(() => nav.isInSession)]);
    // Whoever answers needs it soon, and may lose the network.
    if (nav.isInSession) return;
    const reply = await fetch(model + piece);
    await reply.arrayBuffer();
  }
}
