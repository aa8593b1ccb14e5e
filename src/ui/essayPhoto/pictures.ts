/** Photos and what is cut out of them, each a file of its own. */
import { files } from '@/platform/files';

const folder = '/temp/ocrCache';

/** Part of a picture, in per cent of its width and height. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const whole: Area = { x: 0, y: 0, width: 100, height: 100 };

export interface Change {
  /** What is left of the picture. */
  area?: Area;
  /** Turns the picture clockwise by a quarter. */
  isTurned?: boolean;
  /** Pixels that the longer side has at most. */
  longestSide?: number;
}

/**
 * Draws a picture into a new file and gives its path. A photo stands upright from then on, however
 * the camera was held. Fails for a file that is no picture.
 */
export async function savePicture(
  source: Blob | HTMLVideoElement,
  { area = whole, isTurned = false, longestSide = 2400 }: Change = {},
): Promise<string> {
  const bitmap = await createImageBitmap(source);
  const cut = {
    x: (bitmap.width * area.x) / 100,
    y: (bitmap.height * area.y) / 100,
    width: (bitmap.width * area.width) / 100,
    height: (bitmap.height * area.height) / 100,
  };
  const scale = Math.min(1, longestSide / Math.max(cut.width, cut.height));
  const width = Math.ceil(cut.width * scale);
  const height = Math.ceil(cut.height * scale);
  const canvas = isTurned ? new OffscreenCanvas(height, width) : new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('a picture needs a canvas to be drawn');
  // What shines through a picture is paper, not the dark.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  if (isTurned) {
    context.translate(height, 0);
    context.rotate(Math.PI / 2);
  }
  context.drawImage(bitmap, cut.x, cut.y, cut.width, cut.height, 0, 0, width, height);
  bitmap.close();
  const path = `${folder}/image_${localTime()}.jpg`;
  await files.write(path, await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 }));
  return path;
}

export const deletePictures = () => files.deleteFolder(folder);

function localTime(): string {
  const now = new Date();
  now.setMinutes(now.getMinutes() - now.getTimezoneOffset());
  return now.toISOString().slice(0, -1).replace('T', ' ');
}
