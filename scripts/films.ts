/**
 * `npm run films` makes the films of the questions and the clips for dubbing again: it speaks the
 * voices, plays the music and draws every picture. A film to be answered gets a cover, too. It needs
 * Chromium and the Debian packages flite, sox and ffmpeg. The files are committed, so the app runs
 * without them.
 *
 * `npm run films -- the-octopus` makes only this one.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Page, chromium as playwright } from '@playwright/test';
import { createServer } from 'vite';
import { chromium } from './chromium.mjs';
import { films, stories } from './films/films.ts';
import { questionFilms } from './films/questions.ts';
import { rate, writeWav } from './films/sound/samples.ts';
import { record, type Track } from './films/sound/track.ts';
import type { Story } from './films/story.ts';
import { run } from './tools.ts';

const placeOf = (folder: 'films' | 'clips') =>
  fileURLToPath(new URL(`../server/content/${folder}/`, import.meta.url));
const framesASecond = 25;

async function main(names: string[]) {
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
        const story = stories[name];
        if (story) await makeClip(name, story, page, track);
        else await makeQuestion(name, page, track);
        console.log(`Made ${name}.`);
      }),
    );
  } finally {
    await browser.close();
    await server.close();
  }
}

/** How much is left of the pictures and of the sound. */
type Quality = [pictures: string, sound: string];
const small: Quality = ['32', '40k'];
const good: Quality = ['29', '64k'];

async function makeQuestion(name: string, page: Page, track: Track) {
  const file = join(placeOf('films'), name);
  await makeFilm(`${file}.mp4`, page, name, track, small);
  if (!(name in questionFilms)) return;
  const first = ['-frames:v', '1', '-q:v', '6', '-bitexact', '-y', `${file}.jpg`];
  await run('ffmpeg', ['-loglevel', 'error', '-i', `${file}.mp4`, ...first]);
}

/** Writes a clip, its sound without the voices, its cover, and what the app tells about it. */
async function makeClip(name: string, story: Story, page: Page, track: Track) {
  const file = join(placeOf('clips'), name);
  await makeFilm(`${file}.mp4`, page, name, track, good);
  await withSound(track.background, (sound) =>
    run('ffmpeg', [
      ...`-loglevel error -i ${sound} -b:a 64k -map_metadata -1 -y`.split(' '),
      `${file}.mp3`,
    ]),
  );
  const [cover] = await paint(page, name, track.cues, [track.when(story.cover)], 'image/jpeg');
  await writeFile(`${file}.jpg`, cover as Buffer);
  await writeFile(`${file}.json`, JSON.stringify(factsOf(story, track)));
  await run('npx', ['biome', 'format', '--write', `${file}.json`]);
}

/** Times are in ms. `room` is how long a line may take until the next one begins. */
function factsOf({ id, title, chinese, grade, tags, words }: Story, { sound, lines }: Track) {
  const milliseconds = (seconds: number) => Math.round(seconds * 1000);
  const duration = sound.length / rate;
  return {
    id,
    title,
    chinese,
    grade,
    tags,
    duration: milliseconds(duration),
    lines: lines.map(({ start, length, line: [, english, chinese] }, at) => ({
      english,
      chinese,
      start: milliseconds(start),
      length: milliseconds(length),
      room: milliseconds((lines[at + 1]?.start ?? duration) - start),
    })),
    words: words.map(([word, phonetic, kind, chinese]) => ({ word, phonetic, kind, chinese })),
  };
}

async function makeFilm(
  file: string,
  page: Page,
  name: string,
  { sound, cues }: Track,
  [quality, bitrate]: Quality,
) {
  await withSound(sound, async (voices) => {
    const codecs = `-c:v libx264 -profile:v baseline -preset veryslow -crf ${quality} -g 125
      -pix_fmt yuv420p -threads 4 -c:a aac -b:a ${bitrate} -map_metadata -1 -bitexact
      -movflags +faststart -y`.split(/\s+/);
    const pictures = ['-f', 'image2pipe', '-framerate', String(framesASecond), '-c:v', 'png'];
    const sources = ['-loglevel', 'error', ...pictures, '-i', '-', '-i', voices];
    const job = spawn('ffmpeg', [...sources, ...codecs, file], {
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
  });
}

/** Lends a sound as a file. */
async function withSound(sound: Float32Array, work: (file: string) => Promise<unknown>) {
  const folder = await mkdtemp(join(tmpdir(), 'film-'));
  try {
    const file = join(folder, 'sound.wav');
    await writeWav(file, sound);
    await work(file);
  } finally {
    await rm(folder, { recursive: true });
  }
}

/** The pictures of a film at some seconds. */
async function paint(
  page: Page,
  name: string,
  cues: Track['cues'],
  seconds: number[],
  type = 'image/png',
) {
  const pictures = await page.evaluate(
    ([film, cues, times, type]) => times.map((time) => window.paint(film, cues, time, type)),
    [name, cues, seconds, type] as const,
  );
  return pictures.map((picture) => Buffer.from(picture.replace(/^.*,/, ''), 'base64'));
}

const wanted = process.argv.slice(2);
await main(wanted.length ? wanted : Object.keys(films));
