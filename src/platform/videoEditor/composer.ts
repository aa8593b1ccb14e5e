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
import { gainOf, mixArguments } from './mix';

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
  if (!seconds || !film || !background) throw new Error('the film or its background is missing');
  // A line that nobody has spoken stays silent.
  const takes = (await Promise.all(audioList.map(readTake))).filter((take) => take !== undefined);
  const command = mixArguments(
    seconds,
    takes.map(({ voice }) => voice),
  );
  const sounds = takes.map(({ file }) => file);
  await files.write(outPath, await runFfmpeg([film, background, ...sounds], command, onProgress));
}

async function readTake({ startTime, duration, audioPath }: AudioEntity) {
  const file = files.isFile(audioPath) ? await files.blob(audioPath) : undefined;
  const samples = file && readWav(await file.arrayBuffer());
  if (!samples) return undefined;
  // A line without a length takes as long as the student.
  const length = duration / 1000 || samples.length / sampleRate;
  return { file, voice: { start: startTime / 1000, length, gain: gainOf(samples) } };
}
