/** A camera that sees the picture that the test holds before it. */
import type { Page } from '@playwright/test';

declare global {
  interface Window {
    see(picture: string): Promise<void>;
  }
}

/** Must come before the page is opened. Until something is shown, the camera sees the dark. */
export async function installCamera(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const canvas = document.createElement('canvas');
    canvas.width = 720;
    canvas.height = 1280;
    const context = canvas.getContext('2d');
    const picture = new Image();
    window.see = async (address) => {
      picture.src = address;
      await picture.decode();
    };
    const devices = navigator.mediaDevices;
    const listen = devices.getUserMedia;
    devices.getUserMedia = async (wanted) => {
      if (!wanted?.video) return listen(wanted);
      setInterval(() => context?.drawImage(picture, 0, 280, 720, 720), 100);
      return canvas.captureStream();
    };
    devices.enumerateDevices = async () => [{ kind: 'videoinput' } as MediaDeviceInfo];
  });
}

/** Holds a picture before the camera, given by its address. */
export const see = (page: Page, address: string) =>
  page.evaluate((address) => window.see(address), address);
