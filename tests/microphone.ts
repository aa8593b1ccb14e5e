/** A microphone that hears what the test says: each recording gets the current words from their start. */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';

export interface Words {
  /** A sound file of the practice server's content, or any other one. */
  file: string;
  /** The stretch that is said, in ms. */
  from?: number;
  length?: number;
}

declare global {
  interface Window {
    say(sound: string, from: number, length: number): Promise<void>;
  }
}

/** Must come before the page is opened. Until something is said, the microphone hears silence. */
export async function installMicrophone(page: Page): Promise<void> {
  await page.context().grantPermissions(['microphone']);
  await page.addInitScript(() => {
    let words: AudioBuffer | undefined;
    let stretch: [from: number, length: number] = [0, 0];
    window.say = async (sound, ...times) => {
      const bytes = Uint8Array.from(atob(sound), (letter) => letter.charCodeAt(0));
      words = await new OfflineAudioContext(1, 1, 48_000).decodeAudioData(bytes.buffer);
      stretch = times;
    };
    navigator.mediaDevices.getUserMedia = async () => {
      const context = new AudioContext();
      const microphone = context.createMediaStreamDestination();
      if (words) {
        const mouth = new AudioBufferSourceNode(context, { buffer: words });
        mouth.connect(microphone);
        mouth.start(context.currentTime + 0.3, stretch[0] / 1000, stretch[1] / 1000);
      }
      return microphone.stream;
    };
  });
}

export const say = (page: Page, { file, from = 0, length = 60_000 }: Words) =>
  page.evaluate(([sound, from, length]) => window.say(sound, from, length), [
    readFileSync(file, 'base64'),
    from,
    length,
  ] as const);
