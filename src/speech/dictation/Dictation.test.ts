import { readFileSync } from 'node:fs';
import { beforeAll, expect, it } from 'vitest';
import { readWav, sampleRate } from '@/platform/recorder/wav';
import { openDictation } from '../../../scripts/openDictation';
import type { Dictation } from './Dictation';

const file = readFileSync(new URL('../engine/fixtures/piano-and-lunch.wav', import.meta.url));
const speech = readWav(new Uint8Array(file).buffer) as Float32Array;
const said = 'My sister plays the piano, we have lunch at school.';

let dictation: Dictation;
beforeAll(async () => {
  dictation = await openDictation();
});

it.each([
  ['what nobody expected', [], said],
  ['what was said, and not what was expected', [said.replace('plays', 'play')], said],
  ['an expected name', [said.replace('sister', 'Sister')], said.replace('sister', 'Sister')],
])('writes down %s', async (_, expected, text) => {
  expect(await dictation.hear(speech, expected)).toMatchObject({ text });
});

it('joins what it hears in the pieces of a long recording, whatever the pauses', async () => {
  const long = new Float32Array(32 * sampleRate);
  for (let at = 0; at + speech.length < long.length; at += speech.length + 3 * sampleRate) {
    long.set(speech, at);
  }
  const { text } = await dictation.hear(long);
  expect(text.match(/sister/g)).toHaveLength(5);
});
