/**
 * Measures how well the speech engine tells single sounds apart:
 *
 *   npm run score-sounds
 *
 * Each pair of words of the phonetics lessons is read right, and with the other word in its place, by
 * the app's own voice and three of flite's. Then every sound of the lessons is played for every symbol.
 * It needs the Debian packages flite and ffmpeg.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { readWav } from '@/platform/recorder/wav';
import { evaluate } from '@/speech/engine/evaluate';
import { Recogniser } from '@/speech/engine/recogniser';
import type { EvaluateTask } from '@/speech/engine/task';
import { sounds, spelled } from '../server/content/phonetics/index.ts';
import { modelFolder } from './speechModel';
import { run } from './tools';

/**
 * Runs two experiments and prints their counts. In the first, a voice reads a word or its partner
 * while the engine expects the word; in the second, each recorded sound is scored against each
 * symbol. Both turn audio into samples with the same loader and score them with one shared
 * recogniser. The takes reuse the same files in the work folder, so they must run one after
 * another.
 */
const content = fileURLToPath(new URL('../server/content/phonetics/', import.meta.url));
const work = mkdtempSync(join(tmpdir(), 'sounds-'));
const recogniser = await Recogniser.open(modelFolder);

/**
 * Puts 0.4 seconds of silence on both sides and converts to one channel at 16 kHz. A file that
 * readWav can't read counts as an empty recording instead of stopping the run.
 */
async function load(file: string): Promise<Float32Array> {
  const wav = join(work, 'take.wav');
  const format = '-af adelay=400:all=1,apad=pad_dur=0.4 -ac 1 -ar 16000'.split(' ');
  await run('ffmpeg', ['-loglevel', 'error', '-y', '-i', file, ...format, wav]);
  return readWav(new Uint8Array(readFileSync(wav)).buffer) ?? new Float32Array();
}

async function speak(voice: string, word: string): Promise<Float32Array> {
  if (voice === 'app') return load(join(content, 'words', `${word}.mp3`));
  const file = join(work, 'word.wav');
  await run('flite', ['-voice', voice, '-t', word, '-o', file]);
  return load(file);
}

/**
 * One symbol below 60 is enough to make a word wrong: 85 and 59 do, 85 and 60 don't. A result
 * without symbols counts as not wrong.
 */
function score(recordType: EvaluateTask['recordType'], samples: Float32Array, text: string) {
  const result = evaluate(recogniser, samples, { recordType, text: [text] });
  const symbols = result.words?.flatMap((word) => word.symbols ?? []) ?? [];
  return { points: result.score, isWrong: symbols.some((symbol) => symbol.score < 60) };
}

async function comparePairs(voice: string) {
  const right: ReturnType<typeof score>[] = [];
  const wrong: typeof right = [];
  for (const { pair } of sounds) {
    const [[word], [other]] = pair;
    right.push(score('word', await speak(voice, word), word));
    // The partner is spoken, but the first word stays the expected text, so a good engine should
    // find a wrong sound here.
    wrong.push(score('word', await speak(voice, other), word));
  }
  // The highest score printed below comes from these words alone; wrong words that slipped through
  // don't raise it.
  const found = wrong.filter(({ isWrong }) => isWrong);
  console.log(
    `${voice}: a wrong sound is found in ${found.length} of ${wrong.length} wrong words, which get up ` +
      `to ${Math.max(...found.map(({ points }) => points))} points, and in ` +
      `${right.filter(({ isWrong }) => isWrong).length} of the right ones`,
  );
}

/**
 * With 40 sounds this would make 1600 scores: 40 where sound and symbol belong together and 1560
 * where they don't. Each recording is loaded once and reused for all symbols.
 */
async function compareSounds() {
  const passed = { right: 0, wrong: 0 };
  for (const { code } of sounds) {
    const samples = await load(join(content, 'sounds', `${code}.mp3`));
    for (const sound of sounds) {
      const { points } = score('alpha', samples, `/${spelled(sound.symbol)}/`);
      if (points >= 60) passed[sound.code === code ? 'right' : 'wrong']++;
    }
  }
  const { length } = sounds;
  console.log(
    `sounds alone: ${passed.right} of ${length} right ones get 60 points or more, and ` +
      `${passed.wrong} of ${length * (length - 1)} wrong ones`,
  );
}

try {
  for (const voice of ['app', 'slt', 'rms', 'awb']) await comparePairs(voice);
  await compareSounds();
} finally {
  // Removes the work folder even when a measurement fails.
  rmSync(work, { recursive: true });
}
