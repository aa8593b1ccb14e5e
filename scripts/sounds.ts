/**
 * `npm run sounds` reads every script of the exam papers aloud and writes the sound files. It needs
 * the Debian packages flite, sox and ffmpeg. The files are committed, so the app runs without them.
 */
import { execFile } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { papers } from '../server/content/papers/index.ts';
import { type Speaker, speakers } from '../server/content/papers/speakers.ts';
import { mediaIn, Sound } from '../server/content/papers/tasks/media.ts';

const run = promisify(execFile);
const folder = fileURLToPath(new URL('../server/content/papers/sounds', import.meta.url));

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
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);
  const sounds = papers.flatMap(({ questions }) => mediaIn(questions)).filter(isSound);
  const waiting = [...new Map(sounds.map((sound) => [sound.file, sound])).values()];
  console.log(`Reading ${waiting.length} scripts aloud.`);
  const workers = Array.from({ length: availableParallelism() }, async () => {
    for (let sound = waiting.pop(); sound; sound = waiting.pop()) await record(sound);
  });
  await Promise.all(workers);
}

const isSound = (media: unknown): media is Sound => media instanceof Sound;

async function record({ script, file }: Sound) {
  const work = mkdtempSync(join(tmpdir(), 'sound-'));
  try {
    const lines = await Promise.all(
      script.split('\n').map((line, at) => speak(line, join(work, String(at)))),
    );
    const whole = join(work, 'whole.wav');
    await run('sox', ['-D', ...lines, whole, 'pad', '0.2', '0']);
    const format = ['-ac', '1', '-b:a', '32k', '-map_metadata', '-1', '-bitexact'];
    await run('ffmpeg', ['-loglevel', 'error', '-i', whole, ...format, join(folder, file)]);
  } finally {
    rmSync(work, { recursive: true });
  }
}

/** One line, as loud as every other, with a pause after it. */
async function speak(line: string, path: string): Promise<string> {
  const [, name = 'narrator', text = ''] = /^(?:([\w ]+): )?(.*)$/.exec(line) ?? [];
  const speaker = speakers[name];
  if (!speaker) throw new Error(`Nobody knows the voice of ${name}: name it in speakers.ts.`);
  const [voice, pitch, slower] = voices[speaker];
  const tone = ['--setf', `int_f0_target_mean=${pitch}`, '--setf', `duration_stretch=${slower}`];
  await run('flite', ['-voice', voice, ...tone, '-t', text, '-o', `${path}.wav`]);
  await run('sox', ['-D', `${path}.wav`, `${path}-even.wav`, 'norm', '-3', 'pad', '0', '0.35']);
  return `${path}-even.wav`;
}

await main();
