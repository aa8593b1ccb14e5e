/** The device's video editor, which gives films a new voice. */
import { channel } from '../channel';

/** A recording, and the stretch of the film in which it is heard, in ms. */
export interface AudioEntity {
  startTime: number;
  duration: number;
  audioPath: string;
}

/** All of these are paths of the file store. */
export interface Composition {
  audioList: AudioEntity[];
  videoPath: string;
  /** The film's sound without its voices. */
  backgroundPath: string;
  outPath: string;
}

export interface ComposeResult {
  isSuccess?: boolean;
  outPath?: string;
  /** Why there is no film. */
  errorMsg?: string;
}

/** How many seconds the editor may say nothing. */
const patience = 60;

const editor = channel('video_editor');
editor.provide(async (emit) => (await import('./composer')).composerSide(emit));

/** Lets the editor get ready for a film while it is still being spoken: there is much to load. */
export async function expectFilm(signal: AbortSignal): Promise<void> {
  if (editor.isNative) return;
  const { loadAhead } = await import('./composer');
  loadAhead(signal);
}

/**
 * Lays recordings over a film and gives the path of the new one. `onProgress` hears from 0 to 1 how
 * far it is, if the editor tells.
 */
export function composeVideo(
  composition: Composition,
  onProgress: (progress: number) => void,
): Promise<string> {
  return new Promise((resolve, reject) => {
    let silentSeconds = 0;
    // It is counted: while a phone freezes an app in the background, the editor stands still as well.
    const clock = setInterval(() => {
      silentSeconds += 1;
      if (silentSeconds < patience) return;
      clearInterval(clock);
      reject(new Error('the video editor is silent'));
    }, 1000);
    editor.handle((_, progress) => {
      silentSeconds = 0;
      onProgress(Number(progress));
    });
    editor
      .invoke<ComposeResult | undefined>('composeVideo', composition)
      .then((result) => {
        if (result?.isSuccess && result.outPath) resolve(result.outPath);
        else reject(new Error(result?.errorMsg));
      })
      .catch(reject)
      .finally(() => clearInterval(clock));
  });
}
