import { readWav, sampleRate } from '@/platform/recorder/wav';

/** The samples of a recording. Files that aren't ours, MP3 say, are decoded by the browser. */
export async function readSamples(file: Blob): Promise<Float32Array> {
  const bytes = await file.arrayBuffer();
  const samples = readWav(bytes);
  if (samples) return samples;
  const decoded = await new OfflineAudioContext(1, 1, sampleRate).decodeAudioData(bytes);
  return decoded.getChannelData(0);
}
