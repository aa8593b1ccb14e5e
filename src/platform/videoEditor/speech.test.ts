/*
 * Checks what placeIn makes of the powers of synthetic sounds: first the gain a recording gets,
 * then the moment of the film in which its first word is heard.
 */
import { expect, it } from 'vitest';
import { placeIn, powersOf } from './speech';

const second = 16_000;

/** A second of a tone in five seconds of a faint noise. */
const voice = (loudness: number, from = 2) =>
  Float32Array.from({ length: 5 * second }, (_, at) =>
    at >= from * second && at < (from + 1) * second
      ? loudness * Math.sin(at / 10)
      : 0.0005 * Math.sin(at * at),
  );

const cracking = voice(0.02);
cracking.fill(1, second, second + 160);

const line = { start: 0, length: 5 };

it.each([
  ['brings a quiet voice to the loudness of the others', voice(0.02), 20],
  ['takes back a loud one', voice(0.8), -12],
  ['does not mistake a crack for a voice', cracking, 20],
  ['lifts a whisper only so far', voice(0.005), 26],
  ['leaves a recording without a voice as it is', voice(0), 0],
  ['leaves an empty recording as it is', new Float32Array(), 0],
])('%s', (_, samples, gain) => {
  expect(Math.round(placeIn(line, powersOf(samples), []).gain)).toBe(gain);
});

it.each([
  ['says the first word with the speaker of the clip', cracking, voice(0.1, 0.5), line, 0.5],
  ['waits for that speaker', voice(0.1, 0), voice(0.1, 1), line, 1],
  [
    'waits only as long as all words find room',
    voice(0.1),
    voice(0.1),
    { start: 1, length: 1.5 },
    1.5,
  ],
  [
    'begins at once where nobody speaks in the clip',
    voice(0.1),
    voice(0),
    { start: 1, length: 2 },
    1,
  ],
])('%s', (_, samples, clip, place, expected) => {
  const { start, from } = placeIn(place, powersOf(samples), powersOf(clip));
  // The upper bound passes over the crack, which fills half a frame and gives it a power of about
  // 0.5.
  const firstWord = powersOf(samples).findIndex((power) => power > 0.0001 && power < 0.1) / 50;
  // The film hears second `from` of the recording at `start`, so the word sounds this much later.
  expect(start + firstWord - from).toBeCloseTo(expected);
});
