/** Reads codes of all kinds, QR codes above all. The reader is loaded with the first scan. */
import {
  prepareZXingModule,
  type ReaderOptions,
  type ReadResult,
  readBarcodes,
} from 'zxing-wasm/reader';
import reader from 'zxing-wasm/reader/zxing_reader.wasm?url';
import { sleep } from '@/platform/abort';

const prepare = () => prepareZXingModule({ overrides: { locateFile: () => reader } });
prepare();

/** The library keeps a reader that couldn't be loaded: the next scan needs another one. */
const codesIn = (pixels: ImageData, options?: ReaderOptions) =>
  readBarcodes(pixels, options).catch((error) => {
    prepare();
    throw error;
  });

/** The text of the code in a picture of the album, if it holds one. */
export async function readPicture(picture: Blob): Promise<string | undefined> {
  const bitmap = await createImageBitmap(picture);
  const { width, height } = bitmap;
  const shrink = Math.min(1, 2000 / Math.max(width, height));
  const canvas = new OffscreenCanvas(Math.ceil(width * shrink), Math.ceil(height * shrink));
  const context = canvas.getContext('2d');
  context?.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
  bitmap.close();
  const pixels = context?.getImageData(0, 0, canvas.width, canvas.height);
  const [code] = pixels ? await codesIn(pixels, { maxNumberOfSymbols: 1 }) : [];
  return code?.text;
}

const frame = 720;
const pause = 100;

/**
 * Watches a video until a code has its middle in the box of `boxSize` at the centre of the view: a
 * code beside the one that is aimed at doesn't count.
 */
export async function scanVideo(
  video: HTMLVideoElement,
  boxSize: number,
  signal: AbortSignal,
): Promise<string> {
  const canvas = new OffscreenCanvas(frame, frame);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  while (context) {
    await sleep(pause, signal);
    if (!video.videoWidth) continue;
    const shown = Math.min(video.clientWidth, video.clientHeight);
    context.drawImage(video, ...middleOf(video, shown), 0, 0, frame, frame);
    const codes = await codesIn(context.getImageData(0, 0, frame, frame));
    const reach = (boxSize / shown) * (frame / 2);
    const aimed = codes.find((code) => code.text && fromCentre(code) <= reach);
    if (aimed) return aimed.text;
  }
  throw new Error('a video needs a canvas to be read');
}

type Area = [x: number, y: number, width: number, height: number];

/** The part of the video in the middle square of its view. The video covers the view, and more. */
function middleOf(video: HTMLVideoElement, shown: number): Area {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const side = shown / Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  return [(videoWidth - side) / 2, (videoHeight - side) / 2, side, side];
}

function fromCentre({ position }: ReadResult): number {
  const { topLeft, bottomRight } = position;
  const x = (topLeft.x + bottomRight.x) / 2;
  const y = (topLeft.y + bottomRight.y) / 2;
  return Math.max(Math.abs(x - frame / 2), Math.abs(y - frame / 2));
}
