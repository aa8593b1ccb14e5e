/*
 * Lets one Dictation, opened once for all tests, hear recordings and checks the text: with
 * expected sentences, over a long recording, and for sounds that aren't English.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, expect, it } from 'vitest';
import { readWav, sampleRate } from '@/platform/recorder/wav';
import { openDictation } from '../../../scripts/openDictation';
import { modelFolder } from '../../../scripts/speechModel';
import { evaluate } from '../engine/evaluate';
import { Recogniser } from '../engine/recogniser';
import type { Dictation } from './Dictation';

const recording = (name: string) => {
  const file = readFileSync(new URL(`../engine/fixtures/${name}.wav`, import.meta.url));
  // A Node Buffer may be a view into a larger pool; the copy's buffer holds just the file.
  return readWav(new Uint8Array(file).buffer) as Float32Array;
};
const speech = recording('piano-and-lunch');
const said = 'My sister plays the piano, we have lunch at school.';

let dictation: Dictation;
beforeAll(async () => {
  dictation = await openDictation();
});

// An expected sentence wins only when its log probability falls short by less than 0.5 per token:
// "Sister" does, "play" for "plays" doesn't.
it.each([
  ['what nobody expected', [], said],
  ['what was said, and not what was expected', [said.replace('plays', 'play')], said],
  ['an expected name', [said.replace('sister', 'Sister')], said.replace('sister', 'Sister')],
])('writes down %s', async (_, expected, text) => {
  expect(await dictation.hear(speech, expected)).toMatchObject({ text });
});

it('joins what it hears in the pieces of a long recording, whatever the pauses', async () => {
  const long = new Float32Array(32 * sampleRate);
  // Of each three-second pause at most 1.4 seconds stay, 0.7 beside each voiced run; speech beyond
  // 20 seconds is split.
  for (let at = 0; at + speech.length < long.length; at += speech.length + 3 * sampleRate) {
    long.set(speech, at);
  }
  const { text } = await dictation.hear(long);
  expect(text.match(/sister/g)).toHaveLength(5);
});

it('takes neither Chinese nor a melody for English', async () => {
  const recogniser = await Recogniser.open(modelFolder);
  // Four notes a second, each fading from 0.3 to nothing: at 0.3 seconds, note 1 sounds with 340
  // Hz at 0.8 of its loudness.
  const melody = Float32Array.from({ length: 3 * sampleRate }, (_, at) => {
    const note = Math.floor((4 * at) / sampleRate);
    const fading = 1 - ((4 * at) / sampleRate - note);
    return 0.3 * fading * Math.sin((at * (300 + 40 * (note % 5)) * 2 * Math.PI) / sampleRate);
  });
  for (const samples of [recording('chinese'), melody]) {
    const dictated = await dictation.hear(samples);
    const result = evaluate(recogniser, samples, { recordType: 'freedom', text: [], dictated });
    expect(result).toMatchObject({ refText: ['***'], score: 0 });
  }
});
