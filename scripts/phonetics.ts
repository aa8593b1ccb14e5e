/**
 * `npm run phonetics` speaks the sounds, words and sentences of the phonetics practice, and films a
 * teaching video for each sound; the speech engine learns from it how sounds look. It needs Chromium
 * and the Debian packages espeak-ng, flite, sox, ffmpeg, fonts-dejavu-core and fonts-noto-cjk. The
 * files are committed, so the app runs without them.
 *
 * `npm run phonetics -- iy th` makes only the videos of these sounds.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium as playwright } from '@playwright/test';
import { sounds, withoutBrackets } from '../server/content/phonetics/index.ts';
import { chromium } from './chromium.mjs';
import { film } from './phonetics/film.ts';
import { size, style } from './phonetics/scene.ts';
import { writeShapes } from './phonetics/shapes.ts';
import { speakSound, speakText, speakWord } from './phonetics/voice.ts';
import { lengthOf, run } from './tools.ts';

const folder = fileURLToPath(new URL('../server/content/phonetics/', import.meta.url));
const work = mkdtempSync(join(tmpdir(), 'phonetics-'));

async function main(codes: string[]) {
  if (!codes.length) await speakAll();
  const wanted = sounds.filter(({ code }) => !codes.length || codes.includes(code));
  mkdirSync(join(folder, 'videos'), { recursive: true });
  const browser = await playwright.launch({ executablePath: chromium() });
  await inParallel(wanted, async (next) => {
    const page = await browser.newPage({ viewport: size });
    await page.setContent(`<style>${style}</style>`);
    for (let sound = next(); sound; sound = next()) {
      await film(page, sound, work, join(folder, 'videos', `${sound.code}.mp4`));
    }
  });
  await browser.close();
}

/** Every sound, word and sentence as a sound file, and how long each takes, in ms. */
async function speakAll() {
  const tasks = new Map<string, (file: string) => Promise<unknown>>();
  for (const sound of sounds) {
    tasks.set(`sounds/${sound.code}`, (file) => speakSound(sound, file));
    for (const [letters, phonetic] of [...sound.words, ...sound.pair]) {
      const word = withoutBrackets(letters);
      tasks.set(`words/${word}`, (file) => speakWord(word, phonetic, file));
    }
    for (const [at, [text]] of sound.sentences.entries()) {
      tasks.set(`sentences/${sound.code}-${at + 1}`, (file) => speakText(text, file));
    }
  }
  for (const kind of ['sounds', 'words', 'sentences']) {
    rmSync(join(folder, kind), { recursive: true, force: true });
    mkdirSync(join(folder, kind));
  }
  const lengths: Record<string, number> = {};
  await inParallel([...tasks], async (next) => {
    for (let task = next(); task; task = next()) {
      const [name, speak] = task;
      const file = join(work, `${name.replace('/', '-')}.wav`);
      await speak(file);
      lengths[name] = Math.round((await lengthOf(file)) * 1000);
      const format = '-ac 1 -ar 16000 -b:a 32k -map_metadata -1 -bitexact'.split(' ');
      await run('ffmpeg', [
        '-loglevel',
        'error',
        '-i',
        file,
        ...format,
        join(folder, `${name}.mp3`),
      ]);
    }
  });
  await writeShapes(join(folder, 'sounds'), work);
  const names = [...tasks.keys()].sort();
  writeFileSync(join(folder, 'lengths.json'), `${JSON.stringify(lengths, names, 2)}\n`);
}

/** Four workers take what is left until nothing is. */
async function inParallel<T>(list: T[], work: (next: () => T | undefined) => Promise<void>) {
  const waiting = [...list];
  await Promise.all([1, 2, 3, 4].map(() => work(() => waiting.shift())));
}

try {
  await main(process.argv.slice(2));
} finally {
  rmSync(work, { recursive: true });
}
