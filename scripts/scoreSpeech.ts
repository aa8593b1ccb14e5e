/**
 * Measures the speech engine on recordings that people have scored:
 *
 *   npm run score-speech -- FOLDER
 *
 * The folder holds WAV files and scores.json, a list of {file, text, total}: what was read, and the
 * people's score from 0 to 100. The last lines tell how well both agree, and how many words are wrong
 * when the same recordings are understood without their text.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { readWav, sampleRate } from '@/platform/recorder/wav';
import { evaluate } from '@/speech/engine/evaluate';
import { Recogniser } from '@/speech/engine/recogniser';
import type { EvaluateTask } from '@/speech/engine/task';
import { distance } from '../server/language/distance';
import { openDictation } from './openDictation';
import { modelFolder } from './speechModel';

/**
 * Scores each recording up to three times: against its own text, without a text from what
 * dictation understood, and against the text of the next recording. A line is printed for each
 * recording as it is done, and the results gather in lists for the summary. There the scores are
 * correlated with people's totals, while wrong texts, silence and noise show what the engine gives
 * to speech that doesn't match. An entry of the list names a file relative to the folder.
 */
interface Scored {
  file: string;
  text: string;
  total: number;
}

/**
 * Checks the folder and its list before the models are opened, so a mistake in the command shows
 * at once.
 */
async function main(folder: string | undefined) {
  if (!folder) return fail('Usage: npm run score-speech -- FOLDER');
  const list = join(folder, 'scores.json');
  if (!existsSync(list)) return fail(`${folder} has no scores.json, the list of what was read.`);
  const recordings: Scored[] = JSON.parse(readFileSync(list, 'utf8'));
  const recogniser = await Recogniser.open(modelFolder);
  const dictation = await openDictation();
  const score = (samples: Float32Array, text: string) =>
    evaluate(recogniser, samples, { recordType: 'sentence', text: [text] });

  // This list and free.totals get one score per recording, in order, because correlation pairs
  // them with the people's scores by position. The others are only averaged and may be fewer.
  const totals: number[] = [];
  const others: number[] = [];
  const free = { totals: [] as number[], errors: 0, words: 0 };
  for (const [at, { file, text, total }] of recordings.entries()) {
    const samples = readWav(new Uint8Array(readFileSync(join(folder, file))).buffer);
    // One unreadable recording ends the run without a summary.
    if (!samples) return fail(`${file} isn't a WAV file with one channel of 16 bits at 16 kHz.`);
    const started = performance.now();
    const result = score(samples, text);
    const seconds = samples.length / sampleRate;
    // Taken before dictation starts, so it covers only the scoring against the text.
    const time = Math.round(performance.now() - started);
    console.log(
      `${file}  ours ${pad(result.score)}  experts ${pad(total)}  ` +
        `${seconds.toFixed(1)} s in ${pad(time)} ms  ${text}`,
    );
    totals.push(result.score);

    const dictated = await dictation.hear(samples);
    const task: EvaluateTask = { recordType: 'freedom', text: [], dictated };
    free.totals.push(evaluate(recogniser, samples, task).score);
    // Errors and words are summed over all recordings and divided at the end, so long texts weigh
    // more: 1 error in 4 words and none in 16 give 0.05, not the mean of 0.25 and 0.
    free.errors += distance(wordsOf(dictated.text), wordsOf(text));
    free.words += wordsOf(text).length;
    if (dictated.text !== text) console.log(`  understood as: ${dictated.text}`);

    // The last recording takes the text of the first. Neighbours with the same text are left out,
    // and so is a single recording, which would meet itself.
    const other = recordings[(at + 1) % recordings.length];
    if (other && other.text !== text) others.push(score(samples, other.text).score);
  }

  const [text = ''] = recordings.map((recording) => recording.text);
  // Three seconds of random samples between -0.1 and 0.1.
  const noise = Float32Array.from({ length: 3 * sampleRate }, () => (Math.random() - 0.5) * 0.2);
  console.log(`another sentence's text ${mean(others).toFixed(1)}`);
  console.log(`silence ${score(new Float32Array(3 * sampleRate), text).score}`);
  console.log(`noise ${score(noise, text).score}`);
  const experts = recordings.map((recording) => recording.total);
  console.log(`correlation ${correlation(totals, experts).toFixed(2)}`);
  console.log(
    `without the text: word error rate ${(free.errors / free.words).toFixed(2)}, ` +
      `correlation ${correlation(free.totals, experts).toFixed(2)}`,
  );
}

function fail(message: string) {
  console.error(message);
  process.exitCode = 1;
}

/**
 * Evens out capitals, punctuation and curly apostrophes, so that only differing words count as
 * errors: "It’s 5 o'clock!" gives it's, 5 and o'clock. Text without words gives an empty list.
 */
const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .match(/[a-z\d']+/g) ?? [];
const pad = (value: number) => String(Math.round(value)).padStart(3);
/**
 * An empty list gives 0, since the divisor is at least 1.
 */
const mean = (values: number[]) =>
  values.reduce((sum, each) => sum + each, 0) / Math.max(1, values.length);

/**
 * Pearson's correlation: it asks whether both lists rise and fall together, not whether the points
 * are equal. 60, 70, 80 against 50, 70, 90 gives 400 / √(200 · 800) = 1. A single recording has no
 * spread, so the result is NaN.
 */
function correlation(ours: number[], theirs: number[]): number {
  const center = (values: number[]) => values.map((each) => each - mean(values));
  const [a, b] = [center(ours), center(theirs)];
  const product = (one: number[], other: number[]) =>
    one.reduce((sum, each, at) => sum + each * (other[at] ?? 0), 0);
  return product(a, b) / Math.sqrt(product(a, a) * product(b, b));
}

// npm starts scripts in the project; the folder is meant from where the user stands.
const [, , folder] = process.argv;
// An absolute path stays as it is, and a missing one reaches main as undefined, which prints the
// usage.
await main(folder && resolve(process.env.INIT_CWD ?? '.', folder));
