/** How voices are laid over a film. */

/** A recording in the film; its times are seconds. */
export interface Voice {
  start: number;
  length: number;
  /** How much louder it gets, in dB. */
  gain: number;
}

const rate = 44_100;
/** One channel becomes two as loud as it was. */
const stereo = `aresample=${rate},pan=stereo|FL<FL+FC|FR<FR+FC`;

/**
 * The way from a film, its sound without voices and the recordings, in this order, to the new film.
 * The pictures stay as they are. While someone speaks, the rest of the sound steps back.
 */
export function mixArguments(seconds: number, voices: readonly Voice[]): string[] {
  const wholeLength = `apad,atrim=end=${seconds}`;
  const background = `[1:a]${stereo},${wholeLength}`;
  const spoken = voices.map(
    ({ start, length, gain }, at) =>
      `[${at + 2}:a]atrim=end=${length},volume=${gain}dB,${stereo},` +
      `adelay=${Math.round(start * rate)}S:all=1[voice${at}]`,
  );
  const all = voices.map((_, at) => `[voice${at}]`).join('');
  const graph = voices.length
    ? [
        `${background}[background]`,
        ...spoken,
        `${all}amix=inputs=${voices.length}:normalize=0,${wholeLength},asplit[voices][key]`,
        '[background][key]sidechaincompress=threshold=0.02:ratio=8:attack=30:release=400:mix=0.6[behind]',
        '[behind][voices]amix=inputs=2:duration=first:normalize=0,alimiter=limit=0.95:level=0:latency=1[sound]',
      ]
    : [`${background}[sound]`];
  const output = `-map 0:v:0 -map [sound] -c:v copy -c:a aac -aac_coder fast -b:a 128k
    -movflags +faststart`;
  return ['-filter_complex', graph.join(';'), ...output.split(/\s+/)];
}

/** How loud voices are in a film, and below which a recording holds only noise, in dB. */
const usual = -17;
const noise = -55;
const largestGain = 26;
/** A fiftieth of a second. */
const frame = 320;

/** How much louder a recording has to be for a voice in a film: every device records differently. */
export function gainOf(samples: Float32Array): number {
  const powers = Array.from({ length: Math.floor(samples.length / frame) }, (_, at) =>
    mean(samples.subarray(at * frame, (at + 1) * frame).map((sample) => sample ** 2)),
  ).sort((one, other) => other - one);
  // A crack is louder than a voice, and shorter.
  const steady = powers.slice(powers.length / 20);
  const loud = steady[0] ?? 0;
  const level = 10 * Math.log10(mean(steady.filter((power) => power > loud / 30)));
  return level > noise ? Math.min(largestGain, usual - level) : 0;
}

const mean = (values: ArrayLike<number>) => {
  let sum = 0;
  for (let at = 0; at < values.length; at++) sum += values[at] as number;
  return sum / values.length;
};
