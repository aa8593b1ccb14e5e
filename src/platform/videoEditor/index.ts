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

/** How long the editor may say nothing, in ms. */
const patience = 60_000;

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
    let silence: ReturnType<typeof setTimeout>;
    const expect = () => {
      clearTimeout(silence);
      silence = setTimeout(() => reject(new Error('the video editor is silent')), patience);
    };
    expect();
    editor.handle((_, progress) => {
      expect();
      onProgress(Number(progress));
    });
    editor
      .invoke<ComposeResult | undefined>('composeVideo', composition)
      .then((result) => {
        if (result?.isSuccess && result.outPath) resolve(result.outPath);
        else reject(new Error(result?.errorMsg));
      })
      .catch(reject)
      .finally(() => clearTimeout(silence));
  });
}
