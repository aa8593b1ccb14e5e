/**
 * `npm run bench`: how long a student waits for what happens most often. Each line has the median of
 * some runs and what it is measured by; when an aim is missed, the command ends with exit code 1.
 */
import { spawnSync } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Page, chromium as player } from '@playwright/test';
import { build, createServer } from 'vite';
import { readWav, sampleRate } from '@/platform/recorder/wav';
import { Evaluation } from '@/speech/engine/evaluate';
import { Recogniser } from '@/speech/engine/recogniser';
import { unwrapKey } from '@/topic/loading/unwrapKey';
import { papers } from '../server/content/papers/index.ts';
import { type Pack, packOf } from '../server/packs.ts';
import { packKey } from '../settings/index.ts';
import { openSet, start } from '../tests/papers.ts';
import { startServer } from '../tests/road.ts';
import { chromium } from './chromium.mjs';
import { modelFolder } from './speechModel.ts';

/** The first one warms up and doesn't count. */
const runs = 6;

async function main() {
  await build({ logLevel: 'warn' });
  const pack = bigPack();
  const { origin, close } = await startServer();
  const opening: number[] = [];
  const native: number[] = [];
  const turning: number[] = [];
  for (let run = 0; run < runs; run++) {
    native.push(await openNatively(pack));
    const { opened, turned } = await answer(origin);
    opening.push(opened);
    turning.push(turned);
  }
  close();

  const tools = median(native);
  const reference = Number.isFinite(tools)
    ? `aim ${tools} ms, as long as native tools take`
    : 'no reference: openssl, md5sum or unzip is missing or fails';
  report('Opening a pack of 30 MB, from its last byte on', opening, tools, reference);
  report('From one question to the next', turning, 100);
  report('Scoring 3.4 s of speech, from its end on', await score(1), 500);
  report('Scoring a minute of reading, from its end on', await score(18), 500);
  report('Dubbing a clip of 31 s', await dub(), 2000);
}

function report(what: string, times: number[], aim: number, reference = `aim ${aim} ms`) {
  const time = median(times);
  const isMissed = time > aim;
  console.log(`${what}: ${time} ms (${reference})${isMissed ? ' MISSED' : ''}`);
  if (isMissed) process.exitCode = 1;
}

function median([, ...times]: number[]): number {
  return Math.round(times.sort((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0);
}

/** Sound and pictures can't be compressed any further, just like chance. */
function bigPack(): Pack {
  const paper = papers.find(({ id }) => id === 3202);
  if (!paper) throw new Error('the paper that is opened here is gone');
  const media = Array.from({ length: 220 }, (_, at) => [
    `${at}.mp3`,
    [randomBytes(100_000), { level: 0 }],
  ]);
  return packOf(paper, Object.fromEntries(media));
}

/** Takes for ever when a tool is missing. */
async function openNatively({ body, key }: Pack): Promise<number> {
  const cwd = mkdtempSync(join(tmpdir(), 'bench-'));
  writeFileSync(join(cwd, 'pack'), body);
  const hex = Buffer.from(await unwrapKey(packKey().publicKey, key)).toString('hex');
  const work = `md5sum pack &&
    openssl enc -d -aes-128-ecb -K ${hex} -a -A -in pack -out pack.zip &&
    unzip -q pack.zip -d files`;
  const began = performance.now();
  const { status } = spawnSync('sh', ['-c', work], { cwd });
  const time = performance.now() - began;
  rmSync(cwd, { recursive: true });
  return status === 0 ? time : Number.POSITIVE_INFINITY;
}

/** Opens the paper in a fresh browser and goes on to its second question. */
async function answer(origin: string) {
  const browser = await player.launchPersistentContext('', {
    baseURL: origin,
    executablePath: chromium(),
    viewport: { width: 390, height: 844 },
  });
  const page = await browser.newPage();
  await openSet(page, '八年级期末听说模拟');
  // The worker lives until the pack is stored.
  const stored = page
    .waitForEvent('worker', (worker) => worker.url().includes('packWorker'))
    .then((worker) => worker.waitForEvent('close'))
    .then(() => Date.now());
  const download = page.waitForEvent('requestfinished', (each) => each.url().includes('/packs/'));
  await start(page, '练习模式', 1);
  const { startTime, responseEnd } = (await download).timing();
  const opened = (await stored) - startTime - responseEnd;
  await page.getByRole('button', { name: '跳过' }).waitFor();
  const turned = await turn(page);
  await browser.close();
  return { opened, turned };
}

/** Skips one step after the other until another question stands; only the last tap counts. */
const turn = (page: Page) =>
  page.evaluate(async () => {
    const question = 'main:not([inert] *):has(+ footer)';
    const first = document.querySelector(question);
    for (;;) {
      const tap = performance.now();
      document.querySelector<HTMLElement>(`${question} + footer button`)?.click();
      // The app takes a quicker second tap for a mistake.
      while (performance.now() - tap < 900) {
        const next = document.querySelector(question);
        // What stands in the page now is on the screen when the next frame begins.
        await new Promise(requestAnimationFrame);
        if (next && next !== first) return performance.now() - tap;
      }
    }
  });

/** The engine as the app's worker runs it, but in Node. The speaker stops with the last sound. */
async function score(times: number): Promise<number[]> {
  const recogniser = await Recogniser.open(modelFolder);
  const sound = new URL('../src/speech/engine/fixtures/piano-and-lunch.wav', import.meta.url);
  const recording = readWav(new Uint8Array(readFileSync(sound)).buffer);
  const spoken = recording?.subarray(0.3 * sampleRate, 3.7 * sampleRate) ?? new Float32Array();
  const samples = new Float32Array(times * spoken.length);
  for (let at = 0; at < samples.length; at += spoken.length) samples.set(spoken, at);
  const text = Array(times).fill('My sister plays the piano. We have lunch at school.');
  return Array.from({ length: runs }, () =>
    waitAfter(samples, new Evaluation(recogniser, { recordType: 'paragraph', text })),
  );
}

/** Hears the recording as it would have grown, whenever the engine would have had time. */
function waitAfter(samples: Float32Array, evaluation: Evaluation): number {
  const timed = (work: () => void) => {
    const began = performance.now();
    work();
    return performance.now() - began;
  };
  const end = (1000 * samples.length) / sampleRate;
  let free = 0;
  for (let now = 100; now < end; now += 100) {
    if (free > now) continue;
    const soFar = samples.subarray(0, (now / 1000) * sampleRate);
    free = now + timed(() => evaluation.hear(soFar));
  }
  return Math.max(0, free - end) + timed(() => evaluation.score(samples));
}

/** Lays eight recordings over a clip, in a browser that has the modules of the app. */
async function dub(): Promise<number[]> {
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false } });
  await server.listen();
  const browser = await player.launch({ executablePath: chromium() });
  const page = await browser.newPage();
  await page.goto(server.resolvedUrls?.local[0] ?? '');
  await page.getByRole('button', { name: '同意并使用' }).waitFor();
  const times = await page.evaluate(async (runs) => {
    const platform = '/src/platform';
    const { files } = await import(`${platform}/files/index.ts`);
    const { composeVideo } = await import(`${platform}/videoEditor/index.ts`);
    const sources = {
      'clip.mp4': '/server/content/clips/the-big-shadow.mp4',
      'background.mp3': '/server/content/clips/the-big-shadow.mp3',
      'take.wav': '/src/speech/engine/fixtures/piano-and-lunch.wav',
    };
    for (const [name, source] of Object.entries(sources)) {
      await files.write(`/temp/${name}`, await (await fetch(source)).blob());
    }
    const composition = {
      audioList: [2, 5, 9, 12, 15, 20, 23, 26].map((second) => ({
        startTime: second * 1000,
        duration: 3000,
        audioPath: '/temp/take.wav',
      })),
      videoPath: '/temp/clip.mp4',
      backgroundPath: '/temp/background.mp3',
      outPath: '/temp/film.mp4',
    };
    const times: number[] = [];
    while (times.length < runs) {
      const began = performance.now();
      await composeVideo(composition, () => {});
      times.push(performance.now() - began);
    }
    return times;
  }, runs);
  await browser.close();
  await server.close();
  return times;
}

await main();
