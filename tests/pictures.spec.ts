/*
 * Runs `changePicture` in a real browser on a photo made on the spot, and describes the result as
 * a string of size and four colours. Each quarter has its own colour, so one comparison shows
 * turning, cutting and scaling together.
 */
import type { Page } from '@playwright/test';
import type { changePicture } from '../src/ui/essayPhoto/changePicture.ts';
import { codeOf, openAlone } from './alone.ts';
import { expect, test } from './road.ts';

type Change = Parameters<typeof changePicture>[1];

/**
 * The script given to `openAlone` puts the function on the window, where `change` finds it.
 */
declare global {
  interface Window {
    changePicture: typeof changePicture;
  }
}

const code = codeOf('ui/essayPhoto/changePicture.ts');

/**
 * Changes a phone's photo, and gives its size and the colours of its quarters. The photo shows red
 * and green above blue and black, but lies on its side and only notes which way is up.
 */
const change = (page: Page, how: Change) =>
  page.evaluate(async (how) => {
    const canvas = new OffscreenCanvas(400, 300);
    const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    // In the order top left, top right, lower left, lower right of the lying photo. A quarter turn
    // clockwise brings the lower left to the top left, so upright it reads red, green, blue,
    // black.
    const quarters = ['#0f0', '#000', '#f00', '#00f'];
    for (const [at, colour] of quarters.entries()) {
      context.fillStyle = colour;
      context.fillRect((at % 2) * 200, at < 2 ? 0 : 150, 200, 150);
    }
    const jpeg = await canvas.convertToBlob({ type: 'image/jpeg', quality: 1 });
    const note = [0xff, 0xe1, 0, 34, 69, 120, 105, 102, 0, 0, 77, 77, 0, 42, 0, 0, 0, 8, 0, 1];
    const standing = [1, 18, 0, 3, 0, 0, 0, 1, 0, 6, 0, 0, 0, 0, 0, 0];
    // A JPEG starts with a marker of two bytes, and the note has to come right after it.
    const photo = [jpeg.slice(0, 2), new Uint8Array([...note, ...standing]), jpeg.slice(2)];

    const changed = await createImageBitmap(await window.changePicture(new Blob(photo), how));
    const { width, height } = changed;
    // Stretches any result over the whole canvas, so the middles of the quarters are at the same
    // four points whatever its size.
    context.drawImage(changed, 0, 0, 400, 300);
    const colours = [0, 1, 2, 3].map((at) => {
      const [red = 0, green = 0, blue = 0] = context.getImageData(
        (at % 2) * 200 + 100,
        at < 2 ? 75 : 225,
        1,
        1,
      ).data;
      // Compression shifts colours a little, so a channel counts from above 128 instead of at
      // exactly 255.
      return red > 128 ? 'red' : green > 128 ? 'green' : blue > 128 ? 'blue' : 'black';
    });
    return `${width}×${height} ${colours.join(' ')}`;
  }, how);

test('a photo is turned upright, cut, turned by hand and made small', async ({ page }) => {
  await openAlone(
    page,
    code,
    `import { changePicture } from '/module.js'; Object.assign(window, { changePicture })`,
  );
  // Areas are percentages of the upright photo: half of 300 and all of 400 give 150×400.
  const right = { x: 50, y: 0, width: 50, height: 100 };
  const lowerLeft = { x: 0, y: 50, width: 50, height: 50 };
  expect(await change(page, {})).toBe('300×400 red green blue black');
  // The longer side goes from 400 to 200, and the other follows from 300 to 150.
  expect(await change(page, { longestSide: 200 })).toBe('150×200 red green blue black');
  // The turn by hand comes on top of the upright photo and is clockwise too: blue moves from the
  // lower left to the top left.
  expect(await change(page, { isTurned: true })).toBe('400×300 blue red black green');
  expect(await change(page, { area: right })).toBe('150×400 green green black black');
  expect(await change(page, { area: lowerLeft })).toBe('150×200 blue blue blue blue');
});
