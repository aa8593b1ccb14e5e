/*
 * Checks the gain in dB, rounded to whole numbers, that gainOf finds for synthetic recordings: a
 * tone amid faint noise, the same with a crack, and an empty one.
 */
import { expect, it } from 'vitest';
import { gainOf } from './mix';

const second = 16_000;

/** A second of a tone between two seconds of a faint noise. */
const voice = (loudness: number, noise = 0.0005) =>
  Float32Array.from({ length: 5 * second }, (_, at) =>
    at >= 2 * second && at < 3 * second ? loudness * Math.sin(at / 10) : noise * Math.sin(at * at),
  );

const cracking = voice(0.02);
// A hundredth of a second at full scale, one second before the tone; the expected gain stays 20.
cracking.fill(1, second, second + 160);

it.each([
  ['brings a quiet voice to the loudness of the others', voice(0.02), 20],
  ['takes back a loud one', voice(0.8), -12],
  ['does not mistake a crack for a voice', cracking, 20],
  ['lifts a whisper only so far', voice(0.005), 26],
  ['leaves a recording without a voice as it is', voice(0), 0],
  ['leaves an empty recording as it is', new Float32Array(), 0],
])('%s', (_, samples, gain) => {
  expect(Math.round(gainOf(samples))).toBe(gain);
});
