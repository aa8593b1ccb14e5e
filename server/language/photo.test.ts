import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { ownProcess } from '../ownProcess/index.ts';

const { readPhoto } = ownProcess<typeof import('./photo.ts')>(
  new URL('./photo.ts', import.meta.url),
);
const page = fileURLToPath(new URL('../../tests/essay.jpg', import.meta.url));
const file = join(mkdtempSync(join(tmpdir(), 'page-')), 'changed.jpg');

test('a page photographed sideways and upside down is read from its first line on', async () => {
  await sharp(page).rotate(270).toFile(file);
  expect(await readPhoto(file)).toMatch(
    /^My Best Friend\nI have a good friend\.[^\n]* basketball together after school\.\nLast Sunday/,
  );
});

test('photos of a whole class are read one after the other: nobody waits for those that came later', async () => {
  await sharp(page).extract({ left: 0, top: 0, width: 1500, height: 400 }).toFile(file);
  const start = Date.now();
  const times = await Promise.all(
    Array.from({ length: 4 }, () => readPhoto(file).then(() => Date.now() - start)),
  );
  expect(times[0]).toBeLessThan((times[3] as number) / 2);
});
