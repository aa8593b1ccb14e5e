import { debugLog } from '@/base/debugLog';
import { MicrophoneError, type Recording, startRecording } from '@/platform/recorder';

type Emit = (method: string, argument: unknown) => unknown;

/** A failure that the student reads; the code begins with the engine's number. */
export class EngineError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** One recording, one score, or both. Once it is cancelled, nothing more is told of it. */
export class Session {
  private readonly abort = new AbortController();
  private recording?: Promise<Recording>;

  constructor(private readonly emit: Emit) {}

  get isCancelled(): boolean {
    return this.abort.signal.aborted;
  }

  tell(method: string, argument: unknown = {}): void {
    if (!this.isCancelled) this.emit(method, argument);
  }

  /** Does the work in the background; a failure is told as the given event. */
  run(failure: 'recordError' | 'scoreError', work: () => Promise<unknown>): void {
    work().catch((error) => {
      if (this.isCancelled) return;
      debugLog(error, 'error');
      const { code, message } = asEngineError(error);
      this.tell(failure, { errorCode: code, errorMsg: message });
    });
  }

  /** `onSound` gets the recording bit by bit, while it runs. */
  async record(onSound?: (samples: Int16Array) => void): Promise<Blob> {
    this.recording = startRecording({
      signal: this.abort.signal,
      onSound: (samples, volume) => {
        this.tell('recordVolume', { volume });
        onSound?.(samples);
      },
    });
    const { finished } = await this.recording;
    this.tell('recordStart');
    return finished;
  }

  /** Also before the microphone is open: then the recording ends at once. */
  stop(): void {
    this.recording?.then((recording) => recording.stop()).catch(() => {});
  }

  cancel(): void {
    this.abort.abort();
  }
}

function asEngineError(error: unknown): EngineError {
  if (error instanceof EngineError) return error;
  if (error instanceof MicrophoneError) return new EngineError(...microphoneErrors[error.reason]);
  return new EngineError('4-2000', '评分出错，请重试');
}

const microphoneErrors: Record<MicrophoneError['reason'], [code: string, message: string]> = {
  refused: ['4-1001', '没有麦克风权限，请在设置中允许'],
  missing: ['4-1002', '没有找到麦克风，请接好麦克风'],
  busy: ['4-1003', '麦克风被别的应用占用，请先关闭那个应用'],
  lost: ['4-1004', '麦克风已断开，请重新接好'],
};
