/**
 * `npm run films` makes the films of the questions again: it speaks the voices, plays the music and
 * draws every picture. A film to be answered gets a cover, too. With names (`npm run films the-octopus`), it makes only those. It needs the
 * Debian packages flite, sox, ffmpeg and chromium. The files are committed, so the app runs without
 * them.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Page, chromium as playwright } from '@playwright/test';
import { createServer } from 'vite';
import { chromium } from './chromium.mjs';
import { films } from './films/films.ts';
import { questionFilms } from './films/questions.ts';
import { rate, run, writeWav } from './films/sound/samples.ts';
import { record, type Track } from './films/sound/track.ts';

const place = fileURLToPath(new URL('../server/content/films/', import.meta.url));
const framesASecond = 25;

async function main(names: string[]) {
  await mkdir(place, { recursive: true });
  const server = await createServer({
    configFile: false,
    logLevel: 'error',
    root: fileURLToPath(new URL('films/', import.meta.url)),
    server: { port: 0, hmr: false },
  });
  await server.listen();
  const browser = await playwright.launch({ executablePath: chromium() });
  try {
    await Promise.all(
      names.map(async (name) => {
        const film = films[name];
        if (!film) throw new Error(`There is no film ${name}.`);
        const track = await record(film);
        const page = await browser.newPage();
        await page.goto(`${server.resolvedUrls?.local[0]}stage/index.html`);
        await page.waitForFunction(() => 'paint' in window);
        await make(name, page, track);
        console.log(`Made ${name}.`);
      }),
    );
  } finally {
    await browser.close();
    await server.close();
  }
}

const codecs = `-c:v libx264 -profile:v baseline -preset veryslow -crf 32 -g 125 -pix_fmt yuv420p
  -threads 4 -c:a aac -b:a 40k -map_metadata -1 -bitexact -movflags +faststart -y`.split(/\s+/);

async function make(name: string, page: Page, { sound, cues }: Track) {
  const work = await mkdtemp(join(tmpdir(), 'film-'));
  try {
    const voices = join(work, 'sound.wav');
    await writeWav(voices, sound);
    const pictures = ['-f', 'image2pipe', '-framerate', String(framesASecond), '-c:v', 'png'];
    const sources = ['-loglevel', 'error', ...pictures, '-i', '-', '-i', voices];
    const file = join(place, name);
    const job = spawn('ffmpeg', [...sources, ...codecs, `${file}.mp4`], {
      stdio: ['pipe', 'inherit', 'inherit'],
    });
    const end = once(job, 'close');
    const count = Math.round((sound.length / rate) * framesASecond);
    const seconds = Array.from({ length: count }, (_, at) => at / framesASecond);
    while (seconds.length) {
      for (const picture of await paint(page, name, cues, seconds.splice(0, framesASecond))) {
        if (!job.stdin.write(picture)) await once(job.stdin, 'drain');
      }
    }
    job.stdin.end();
    const [code] = await end;
    if (code) throw new Error(`ffmpeg could not write ${name}.`);
    if (name in questionFilms) {
      const first = ['-frames:v', '1', '-q:v', '6', '-bitexact', '-y', `${file}.jpg`];
      await run('ffmpeg', ['-loglevel', 'error', '-i', `${file}.mp4`, ...first]);
    }
  } finally {
    await rm(work, { recursive: true });
  }
}

/** The pictures of a film at some seconds. */
async function paint(page: Page, name: string, cues: Track['cues'], seconds: number[]) {
  const pictures = await page.evaluate(
    ([film, cues, times]) => times.map((time) => window.paint(film, cues, time)),
    [name, cues, seconds] as const,
  );
  return pictures.map((picture) => Buffer.from(picture.replace(/^.*,/, ''), 'base64'));
}

const wanted = process.argv.slice(2);
await main(wanted.length ? wanted : Object.keys(films));
