/**
 * The app's own video editor, for devices without a native one: the browser side of the channel
 * "video_editor".
 */
import type { ChannelSide } from '../channel';
import { files } from '../files';
import { lengthOf } from '../mediaElement';
import { readWav, sampleRate } from '../recorder/wav';
import { runFfmpeg } from './ffmpeg';
import type { AudioEntity, ComposeResult, Composition } from './index';
import { mixArguments } from './mix';
import { placeIn, powersOf } from './speech';

export { loadAhead } from './ffmpeg';

type Report = (progress: number) => void;

export const composerSide = (
  emit: (method: string, argument: unknown) => unknown,
): ChannelSide => ({
  async composeVideo(composition: Composition): Promise<ComposeResult> {
    try {
      await compose(composition, (progress) => emit('composeProgress', progress));
      return { isSuccess: true, outPath: composition.outPath };
    } catch (error) {
      return { isSuccess: false, errorMsg: String(error) };
    }
  },
});

async function compose(
  { audioList, videoPath, backgroundPath, outPath }: Composition,
  onProgress: Report,
): Promise<void> {
  const seconds = await lengthOf(videoPath, new AbortController().signal);
  const [film, background] = [await files.blob(videoPath), await files.blob(backgroundPath)];
  if (!seconds || !film) throw new Error('the film is missing');
  const voices = await voicesOf(film, background);
  const all = await Promise.all(audioList.map((entity) => readTake(entity, voices)));
  // A line that nobody has spoken gets no voice.
  const takes = all.filter((take) => take !== undefined);
  const command = mixArguments(
    seconds,
    takes.map(({ voice }) => voice),
    !background,
  );
  const inputs = [film, background ?? film, ...takes.map(({ file }) => file)];
  await files.keep(outPath, new Blob([await runFfmpeg(inputs, command, onProgress)]));
}

/** How powerful the voices of a clip are all along: its sound without what is behind them. */
async function voicesOf(film: Blob, background = new Blob()): Promise<number[]> {
  const [whole = [], behind = []] = await Promise.all([film, background].map(hear));
  return whole.map((power, at) => Math.max(0, power - (behind[at] ?? 0)));
}

/** Nothing, where there is no sound. */
async function hear(file: Blob): Promise<number[]> {
  try {
    const context = new OfflineAudioContext(1, 1, sampleRate);
    const sound = await context.decodeAudioData(await file.arrayBuffer());
    return powersOf(sound.getChannelData(0));
  } catch {
    return [];
  }
}

async function readTake(
  { startTime, duration, audioPath }: AudioEntity,
  voices: readonly number[],
) {
  const file = files.isFile(audioPath) ? await files.blob(audioPath) : undefined;
  const samples = file && readWav(await file.arrayBuffer());
  if (!samples) return undefined;
  // A line without a length takes as long as the student.
  const length = duration / 1000 || samples.length / sampleRate;
  const voice = placeIn({ start: startTime / 1000, length }, powersOf(samples), voices);
  return { file, voice };
}
