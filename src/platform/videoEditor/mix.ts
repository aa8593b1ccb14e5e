/** How voices are laid over a film. */

/** A recording in the film. */
export interface Voice {
  /** When it is heard, in seconds of the film. */
  start: number;
  end: number;
  /** The second of the recording with which it begins. */
  from: number;
  /** How much louder it gets, in dB. */
  gain: number;
}

const rate = 44_100;
/** One channel becomes two as loud as it was. */
const stereo = `aresample=${rate},pan=stereo|FL<FL+FC|FR<FR+FC`;

/** Silences a sound while the voices are heard, softly at their ends. */
const silentDuring = (voices: readonly Voice[]) => {
  const volumes = voices.map(({ start, end }) => `clip(max(${start}-t,t-${end})/0.05,0,1)`);
  return `asetnsamples=441,volume='${volumes.join('*')}':eval=frame`;
};

/**
 * The way from a film, the sound behind the voices and the recordings, in this order, to the new film.
 * The pictures stay as they are. While someone speaks, the rest of the sound steps back; a sound that
 * has voices of its own falls silent.
 */
export function mixArguments(
  seconds: number,
  voices: readonly Voice[],
  hasVoices: boolean,
): string[] {
  const wholeLength = `apad,atrim=end=${seconds}`;
  const silencing = hasVoices && voices.length ? `${silentDuring(voices)},` : '';
  const background = `[1:a]${silencing}${stereo},${wholeLength}`;
  const spoken = voices.map(
    ({ start, end, from, gain }, at) =>
      `[${at + 2}:a]atrim=start=${from}:end=${from + end - start},asetpts=PTS-STARTPTS,` +
      `volume=${gain}dB,${stereo},adelay=${Math.round(start * rate)}S:all=1[voice${at}]`,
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
