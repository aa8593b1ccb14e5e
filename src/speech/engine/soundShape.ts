import { sampleRate } from '@/platform/recorder/wav';

/**
 * What a sound that is spoken alone looks like: for each quarter of its time how strong the bands of
 * its frequencies are, in powers of ten.
 */
export type SoundShape = number[][];

export function soundShape(samples: Float32Array): SoundShape {
  const moments = withoutNoise(
    Array.from({ length: Math.floor(samples.length / step) }, (_, at) =>
      bandEnergies(samples, at * step),
    ),
  );
  const loudness = moments.map(sum);
  const loudest = Math.max(...loudness);
  const isHeard = (each: number) => each * 100 > loudest;
  const sound = moments.slice(loudness.findIndex(isHeard), loudness.findLastIndex(isHeard) + 1);
  const usual = mean(sound.flat());
  return inQuarters(sound, (energies) =>
    bands.map((_, band) =>
      mean(energies.map((each) => Math.log10(Number(each[band]) / usual + 0.01))),
    ),
  );
}

/** What is heard in the quietest moments is the room. */
function withoutNoise(moments: number[][]): number[][] {
  const quiet = moments.toSorted((one, other) => sum(one) - sum(other)).slice(0, 15);
  const noise = bands.map((_, band) => mean(quiet.map((each) => Number(each[band]))));
  return moments.map((each) =>
    each.map((energy, band) => Math.max(0, energy - 2 * Number(noise[band]))),
  );
}

/** Sounds that follow each other as one. */
export const joined = (shapes: SoundShape[]): SoundShape =>
  inQuarters(shapes.flat(), (parts) =>
    bands.map((_, band) => mean(parts.map((part) => Number(part[band])))),
  );

function inQuarters<T, R>(list: T[], summary: (part: T[]) => R): R[] {
  return [0, 1, 2, 3].map((quarter) => {
    const start = Math.floor((quarter * list.length) / 4);
    return summary(list.slice(start, Math.max(start + 1, ((quarter + 1) * list.length) / 4)));
  });
}

/** A child's mouth is smaller: all frequencies of a sound may lie a band higher or lower. */
export const difference = (one: SoundShape, other: SoundShape) =>
  Math.min(
    ...[-1, 0, 1].map((shift) => {
      const gaps = one.flatMap((part, quarter) =>
        part.flatMap((value, band) => {
          const partner = other[quarter]?.[band + shift];
          return partner === undefined ? [] : value - partner;
        }),
      );
      const level = mean(gaps);
      return mean(gaps.map((gap) => (gap - level) ** 2));
    }),
  );

/** A shape as text, a character for each number. */
export const writeShape = (shape: SoundShape) =>
  String.fromCharCode(...shape.flat().map((value) => middle + Math.round(value * fineness)));

export const readShape = (text: string): SoundShape =>
  inQuarters([...text], (part) => part.map((each) => (each.charCodeAt(0) - middle) / fineness));

const middle = 85;
const fineness = 15;

/** In samples: 25 ms are looked at, every 10 ms. */
const width = 0.025 * sampleRate;
const step = 0.01 * sampleRate;
const fade = Array.from(
  { length: width },
  (_, at) => Math.sin((Math.PI * (at + 0.5)) / width) ** 2,
);

/** Bands of the width that the ear tells apart, from 80 to 7600 Hz, by the frequencies in them. */
const pitchOf = (frequency: number) => Math.log(1 + frequency / 700);
const bands = Array.from({ length: 24 }, (): number[] => []);
for (let frequency = 80; frequency < 7600; frequency += 40) {
  const place = (pitchOf(frequency) - pitchOf(80)) / (pitchOf(7600) - pitchOf(80));
  bands[Math.floor(place * bands.length)]?.push(frequency);
}

function bandEnergies(samples: Float32Array, start: number): number[] {
  // Speech is weak where it is high.
  const moment = fade.map(
    (share, at) =>
      share * (Number(samples[start + at] ?? 0) - 0.97 * Number(samples[start + at - 1] ?? 0)),
  );
  return bands.map((frequencies) => sum(frequencies.map((each) => energyAt(moment, each))));
}

/** Goertzel's way to the energy of a single frequency. */
function energyAt(moment: number[], frequency: number): number {
  const turn = 2 * Math.cos((2 * Math.PI * frequency) / sampleRate);
  let last = 0;
  let before = 0;
  for (const value of moment) [last, before] = [value + turn * last - before, last];
  return last ** 2 + before ** 2 - turn * last * before;
}

const sum = (values: number[]) => values.reduce((total, each) => total + each, 0);
const mean = (values: number[]) => sum(values) / values.length;
