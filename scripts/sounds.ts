/**
 * `npm run sounds` reads the new scripts of the exam papers, drills and practices aloud and writes the
 * sound files, with the times of their lines; `npm run sounds -- all` makes all of them again, for
 * other voices. It needs the Debian packages flite, sox and ffmpeg. The files are committed, so the app
 * runs without them.
 */
import {
  existsSync,
  linkSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { aidSounds } from '../server/content/aids/index.ts';
import { drills } from '../server/content/drills/index.ts';
import { mediaIn, Sound, spokenLine } from '../server/content/media.ts';
import { numberSounds, papers } from '../server/content/papers/index.ts';
import { type Speaker, speakers } from '../server/content/papers/speakers.ts';
import { allPractices } from '../server/content/practices.ts';
import { lengthOf, run } from './tools.ts';

const content = new URL('../server/content/', import.meta.url);

/** A voice of flite, its pitch in Hz, and how much slower it speaks: students learn. */
const voices: Record<Speaker, [voice: string, pitch: number, slower: number]> = {
  narrator: ['slt', 170, 1.4],
  woman: ['slt', 185, 1.45],
  man: ['rms', 95, 1.35],
  girl: ['slt', 235, 1.45],
  boy: ['rms', 135, 1.35],
  teacher: ['awb', 115, 1.4],
};

async function main() {
  const file = fileURLToPath(new URL('books/times.json', content));
  const known = new Map<string, Time[]>(Object.entries(JSON.parse(readFileSync(file, 'utf8'))));
  await readAloud([papers, drills, numberSounds], 'papers', () => []);
  const times = await readAloud([allPractices, aidSounds], 'books', (sound) => known.get(sound));
  writeFileSync(file, JSON.stringify(Object.fromEntries([...times].sort())));
  await run('npx', ['biome', 'format', '--write', file]);
}

/** When a line begins in its sound and how long it takes, in ms. */
type Time = [start: number, length: number];

/**
 * Makes every sound that something names, but for those that are there already with their times. The
 * new sounds take the place of the old ones together.
 */
async function readAloud(
  named: unknown,
  place: string,
  timesIn: (file: string) => Time[] | undefined,
): Promise<Map<string, Time[]>> {
  const folder = fileURLToPath(new URL(`${place}/sounds`, content));
  const fresh = `${folder}.new`;
  rmSync(fresh, { recursive: true, force: true });
  mkdirSync(fresh);
  const sounds = mediaIn(named).filter((media) => media instanceof Sound);
  const times = new Map<string, Time[]>();
  const waiting: Sound[] = [];
  for (const sound of new Map(sounds.map((sound) => [sound.file, sound])).values()) {
    const old = join(folder, sound.file);
    const known = process.argv[2] !== 'all' && existsSync(old) && timesIn(sound.file);
    if (known) {
      times.set(sound.file, known);
      linkSync(old, join(fresh, sound.file));
    } else waiting.push(sound);
  }
  console.log(`Reading ${waiting.length} new scripts of the ${place} aloud.`);
  const workers = Array.from({ length: availableParallelism() }, async () => {
    for (let sound = waiting.pop(); sound; sound = waiting.pop()) {
      times.set(sound.file, await record(sound, fresh));
    }
  });
  await Promise.all(workers);
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  return times;
}

/** Seconds of silence before the first line, and after each. */
const lead = 0.2;
const pause = 0.35;

async function record({ script, file }: Sound, folder: string): Promise<Time[]> {
  const work = mkdtempSync(join(tmpdir(), 'sound-'));
  try {
    const lines = await Promise.all(
      script.split('\n').map((line, at) => speak(line, join(work, String(at)))),
    );
    const whole = join(work, 'whole.wav');
    await run('sox', ['-D', ...lines, whole, 'pad', String(lead), '0']);
    const format = ['-ac', '1', '-b:a', '32k', '-map_metadata', '-1', '-bitexact'];
    await run('ffmpeg', ['-loglevel', 'error', '-i', whole, ...format, join(folder, file)]);
    return await timesOf(lines);
  } finally {
    rmSync(work, { recursive: true });
  }
}

async function timesOf(lines: string[]): Promise<Time[]> {
  let start = lead;
  const times: Time[] = [];
  for (const line of lines) {
    const length = await lengthOf(line);
    times.push([Math.round(start * 1000), Math.round((length - pause) * 1000)]);
    start += length;
  }
  return times;
}

/** One line, as loud as every other, with a pause after it. */
async function speak(line: string, path: string): Promise<string> {
  const { speaker = 'narrator', text } = spokenLine(line);
  const kind = speakers[speaker];
  if (!kind) throw new Error(`Nobody knows the voice of ${speaker}: name it in speakers.ts.`);
  const [voice, pitch, slower] = voices[kind];
  const tone = ['--setf', `int_f0_target_mean=${pitch}`, '--setf', `duration_stretch=${slower}`];
  await run('flite', ['-voice', voice, ...tone, '-t', text, '-o', `${path}.wav`]);
  await run('sox', [
    '-D',
    `${path}.wav`,
    `${path}-even.wav`,
    'norm',
    '-3',
    'pad',
    '0',
    String(pause),
  ]);
  return `${path}-even.wav`;
}

await main();
