/** Recordings are WAV files with one channel of 16-bit samples: players and cutters take them all. */
export const sampleRate = 16000;

export function writeWav(parts: Int16Array<ArrayBuffer>[]): Blob {
  const bytes = parts.reduce((sum, part) => sum + part.byteLength, 0);
  const header = new DataView(new ArrayBuffer(44));
  const text = (at: number, letters: string) =>
    [...letters].forEach((letter, i) => {
      header.setUint8(at + i, letter.charCodeAt(0));
    });
  text(0, 'RIFF');
  header.setUint32(4, 36 + bytes, true);
  text(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, sampleRate, true);
  header.setUint32(28, sampleRate * 2, true);
  header.setUint16(32, 2, true);
  header.setUint16(34, 16, true);
  text(36, 'data');
  header.setUint32(40, bytes, true);
  return new Blob([header.buffer, ...parts], { type: 'audio/wav' });
}

/** The samples of a file like ours, between -1 and 1; none when it is of another kind. */
export function readWav(file: ArrayBuffer): Float32Array<ArrayBuffer> | undefined {
  const samples = samplesIn(file);
  return samples && samplesOf([samples]);
}

/** A recording like ours from a second on; none when it is of another kind. */
export function cutWav(file: ArrayBuffer, second: number): Blob | undefined {
  const samples = samplesIn(file);
  return samples && writeWav([samples.slice(second * sampleRate)]);
}

function samplesIn(file: ArrayBuffer): Int16Array<ArrayBuffer> | undefined {
  const view = new DataView(file);
  const name = (at: number) => String.fromCharCode(...new Uint8Array(file, at, 4));
  if (file.byteLength < 12 || name(0) !== 'RIFF' || name(8) !== 'WAVE') return undefined;

  let isOurs = false;
  for (let at = 12; at + 8 <= file.byteLength; ) {
    const start = at + 8;
    const length = Math.min(view.getUint32(at + 4, true), file.byteLength - start);
    if (name(at) === 'fmt ') {
      isOurs =
        view.getUint16(start, true) === 1 &&
        view.getUint16(start + 2, true) === 1 &&
        view.getUint32(start + 4, true) === sampleRate &&
        view.getUint16(start + 14, true) === 16;
    }
    if (name(at) === 'data') {
      if (!isOurs) return undefined;
      return new Int16Array(file.slice(start, start + length - (length % 2)));
    }
    // Chunks begin at even places.
    at = start + length + (length % 2);
  }
  return undefined;
}

/** The same sound as numbers between -1 and 1. */
export function samplesOf(parts: Int16Array[]): Float32Array<ArrayBuffer> {
  const samples = new Float32Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    for (const value of part) samples[at++] = value / 32768;
  }
  return samples;
}
