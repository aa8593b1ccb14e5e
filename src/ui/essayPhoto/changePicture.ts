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
 * Draws a picture anew, as a JPEG. A photo stands upright from then on, however the camera was held.
 * Fails for a file that is no picture.
 */
export async function changePicture(
  source: Blob | HTMLVideoElement,
  { area = whole, isTurned = false, longestSide = 2400 }: Change = {},
): Promise<Blob> {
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
  return canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 });
}
