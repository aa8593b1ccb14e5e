/**
 * The microphone, recorded into a WAV file. Every recording opens it anew: one that is dropped while
 * it still opens closes it later, and is in nobody's way. Opening the sound system costs a few
 * tenths of a second: `prepareRecorder` does it ahead.
 */
import { onAbort } from '../abort';
import { sampleRate, writeWav } from './wav';
import workletUrl from './worklet.ts?worker&url';

export interface Recording {
  /** Ends the recording; `finished` then gives the file. */
  stop(): void;
  /** Fails with a `MicrophoneError`, or with an AbortError when the signal aborts. */
  finished: Promise<Blob>;
}

interface Options {
  /** Drops the recording. */
  signal: AbortSignal;
  /** Called every 100 ms with what was recorded since, and its loudness from 0 to 100. */
  onSound: (samples: Int16Array, volume: number) => void;
}

export class MicrophoneError extends Error {
  constructor(readonly reason: 'busy' | 'refused' | 'missing' | 'lost') {
    super(`microphone ${reason}`);
  }
}

let context: Promise<AudioContext> | undefined;

export async function prepareRecorder(): Promise<void> {
  await openContext();
}

/** Resolves once the microphone runs. */
export async function startRecording({ signal, onSound }: Options): Promise<Recording> {
  signal.throwIfAborted();
  let stream: MediaStream | undefined;
  try {
    const opening = openContext();
    stream = await openMicrophone();
    const audio = await opening;
    await audio.resume();
    signal.throwIfAborted();
    return capture(audio, stream, { signal, onSound });
  } catch (error) {
    close(stream);
    throw error;
  }
}

function capture(audio: AudioContext, stream: MediaStream, options: Options): Recording {
  const source = audio.createMediaStreamSource(stream);
  const node = new AudioWorkletNode(audio, 'recorder', {
    numberOfOutputs: 0,
    channelCount: 1,
    channelCountMode: 'explicit',
  });
  const parts: Int16Array<ArrayBuffer>[] = [];
  let silentSeconds = 0;
  let clock: ReturnType<typeof setInterval>;
  const finished = new Promise<Blob>((resolve, reject) => {
    node.port.onmessage = ({ data }: MessageEvent<Int16Array<ArrayBuffer> | null>) => {
      if (!data) return resolve(writeWav(parts));
      silentSeconds = 0;
      parts.push(data);
      options.onSound(data, volume(data));
    };
    const lose = () => reject(new MicrophoneError('lost'));
    for (const track of stream.getTracks()) track.onended = lose;
    // A sound system that fails says nothing. It stays silent, so the next recording opens another.
    clock = setInterval(() => {
      silentSeconds += 1;
      if (silentSeconds < 3) return;
      context = undefined;
      void audio.close();
      lose();
    }, 1000);
    onAbort(options.signal, () => reject(options.signal.reason));
  }).finally(() => {
    clearInterval(clock);
    node.port.onmessage = null;
    node.port.postMessage('stop');
    source.disconnect();
    close(stream);
  });
  source.connect(node);
  return { finished, stop: () => node.port.postMessage('stop') };
}

function openContext(): Promise<AudioContext> {
  context ??= (async () => {
    const opened = new AudioContext({ sampleRate });
    await opened.audioWorklet.addModule(workletUrl);
    return opened;
  })();
  context.catch(() => {
    context = undefined;
  });
  return context;
}

/** The browser's own improvements of the sound change how it is scored. */
async function openMicrophone(): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({
      audio: {
        channelCount: 1,
        echoCancellation: false,
        noiseSuppression: false,
        autoGainControl: false,
      },
    });
  } catch (error) {
    throw new MicrophoneError(reasons[(error as DOMException).name] ?? 'missing');
  }
}

const reasons: Record<string, MicrophoneError['reason']> = {
  NotAllowedError: 'refused',
  // Another app has it.
  NotReadableError: 'busy',
};

/** The running sound system holds every track it ever had: what still listened would stay, too. */
function close(stream?: MediaStream): void {
  for (const track of stream?.getTracks() ?? []) {
    track.onended = null;
    track.stop();
  }
}

function volume(samples: Int16Array): number {
  let power = 0;
  for (const sample of samples) power += (sample / 32768) ** 2;
  const decibels = power ? 10 * Math.log10(power / samples.length) : -100;
  return Math.round(Math.min(100, Math.max(0, 2 * (decibels + 60))));
}
