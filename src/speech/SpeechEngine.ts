import { int, record, text } from '@/base/codec';
import { debugLog } from '@/base/debugLog';
import { onAbort, sleep } from '@/platform/abort';
import { channel } from '@/platform/channel';
import { untilLoaded } from '@/platform/importing';
import { type EvaluateEntity, evaluateEntity } from './EvaluateEntity';
import { type EvaluateResult, evaluateResult } from './EvaluateResult';
import { tellFailure, tellScore } from './statistics';

/** A recording or a score that failed; the code is the engine's own, or "-1". */
class SpeechError extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly stage: 'record' | 'score',
  ) {
    super(message);
  }
}

/** The engine's code for a score that has to wait: the engine is on its way, or the phone too slow. */
export const engineMissing = '4-2002';

export const isEngineMissing = (error: unknown): boolean =>
  error instanceof SpeechError && error.code === engineMissing;

interface SpeechOptions {
  /** Cancels the recording and its score. */
  signal?: AbortSignal;
  /** Called about ten times a second with a loudness from 0 to 100. */
  onVolume?: (volume: number) => void;
  /** What a free speaker probably says: it helps the app's own engine to hear right. */
  expected?: string[];
  /** A recording ends without a score if the engine is still on its way then. */
  canWait?: boolean;
}

/** A running recording. All promises fail with a `SpeechError`, or with an AbortError. */
export interface Take<T> {
  /** Resolves when the microphone is open. */
  started: Promise<void>;
  /** Resolves when the recording is over, and fails when it breaks off. */
  recorded: Promise<string>;
  /** Ends the speaking; the result follows. */
  stop(): void;
  result: Promise<T>;
}

const engine = channel('speech_engine');
engine.provide(async (emit) => (await import('./engine')).speechEngineSide(emit));

/**
 * The bridge to the speech engine, which serves one session at a time. Its events don't say which
 * session they belong to: a new session cancels the one before, and begins when the engine has
 * confirmed that.
 */
class SpeechEngine {
  /** Ends once the engine can score, or has taken so long that the student should try without it. */
  ready: Promise<unknown> = Promise.resolve();
  private isOpen = false;
  private session?: EngineSession;
  private cancelled: Promise<unknown> = Promise.resolve();

  constructor() {
    engine.handle((method, argument) => this.onNativeCall(method, argument));
  }

  /** The settings name the native engines and carry their keys: they stay out of the log. */
  initNativeChannel(settings: Record<string, unknown>): void {
    const opened = untilLoaded(() => engine.invoke('initRecorder', settings)).then(() => {
      this.isOpen = true;
    });
    this.ready = Promise.race([opened, sleep(longOpening)]).catch((error) =>
      debugLog(error, 'error'),
    );
  }

  /** Records into a file without a score. The result is the file's path, as the engine names it. */
  recordAudio(path: string, options: SpeechOptions = {}): Take<string> {
    const slash = path.lastIndexOf('/');
    // The engine adds the extension.
    const name = path.slice(slash + 1).replace(/\.wav$/, '');
    const session = new EngineSession('recordAudio', options);
    this.begin(session, { path: path.slice(0, slash), name });
    return this.take(session, session.recorded.promise);
  }

  /** Records into the entity's file and scores it. */
  recordAndEvaluate(entity: EvaluateEntity, options: SpeechOptions = {}): Take<EvaluateResult> {
    const session = new EngineSession('recordAndEvaluate', options, entity);
    if (entity.path) this.begin(session, requestOf(entity, options));
    else this.end(session, refused('path为空', 'record'));
    return this.take(session, session.scored.promise);
  }

  /** Scores a file that exists. */
  evaluateAudio(entity: EvaluateEntity, options: SpeechOptions = {}): Promise<EvaluateResult> {
    const session = new EngineSession('evaluateAudio', options, entity);
    if (!entity.path) this.end(session, refused('path为空', 'score'));
    else if (!entity.text.length) this.end(session, refused('text为空', 'score'));
    else this.begin(session, requestOf(entity, options));
    return session.scored.promise;
  }

  private take<T>(session: EngineSession, result: Promise<T>): Take<T> {
    return {
      started: session.started.promise,
      recorded: session.recorded.promise,
      stop: () => {
        this.cancelled.then(() => {
          if (this.session !== session) return;
          if (session.stage !== 'scoring') this.tell(stopMethods[session.method]);
          this.expectEnd(session, performance.now() - session.startedAt);
        });
      },
      result,
    };
  }

  private begin(session: EngineSession, argument: object): void {
    this.cancel(new DOMException('another session began', 'AbortError'));
    this.session = session;
    onAbort(session.options.signal, () => {
      if (this.session === session) this.cancel(session.options.signal?.reason);
    });
    this.cancelled.then(() => {
      if (this.session !== session) return;
      debugLog(argument);
      const isFile = session.method === 'evaluateAudio';
      session.stage = isFile ? 'scoring' : 'opening';
      if (isFile) this.expectEnd(session, longFile);
      else this.expectStart(session);
      engine.invoke(session.method, argument).then(
        (reply) => debugLog(reply),
        (error) => this.end(session, new SpeechError('-1', String(error), session.failing)),
      );
    });
  }

  /** Some sound systems say neither yes nor no: the student would wait for ever. */
  private expectStart(session: EngineSession): void {
    setTimeout(() => {
      if (this.session !== session || session.stage !== 'opening') return;
      this.cancel(new SpeechError('-1', '麦克风没有反应，请重试', 'record'));
    }, patience);
  }

  /** What never comes is a failure, like any other one. A long recording takes its time. */
  private expectEnd(session: EngineSession, length: number): void {
    setTimeout(
      () => {
        if (this.session !== session) return;
        const { failing, options } = session;
        const code = failing === 'score' && options.canWait ? engineMissing : '-1';
        this.cancel(new SpeechError(code, '网络较慢，评分超时，请稍后重试', failing));
      },
      patience + 2 * length,
    );
  }

  private cancel(reason: unknown): void {
    const { session } = this;
    if (!session) return;
    this.end(session, reason);
    if (session.stage !== 'waiting') this.cancelled = this.tell(cancelMethods[session.method]);
  }

  private end(session: EngineSession, error?: unknown): void {
    if (this.session === session) this.session = undefined;
    if (!error) return;
    session.fail(error);
    if (error instanceof SpeechError && error.stage === 'score' && session.entity) {
      const method = session.method === 'evaluateAudio' ? 'file' : 'record';
      tellFailure(error.code, error.message, session.entity, method);
    }
  }

  private tell(method: string): Promise<unknown> {
    return engine.invoke(method, {}).catch((error) => debugLog(error, 'error'));
  }

  /**
   * An argument of another type is answered with an error. What comes out of turn is left over from
   * a cancelled session.
   */
  private onNativeCall(method: string, argument: unknown): void {
    const session = this.session?.stage === 'waiting' ? undefined : this.session;
    if (method !== 'recordVolume') debugLog(method);
    switch (method) {
      case 'initEngineError':
        debugLog(`------引擎初始化失败---${argument}`, 'error');
        break;
      case 'recordStart':
        if (session?.stage !== 'opening') break;
        session.stage = 'recording';
        session.startedAt = performance.now();
        session.started.resolve();
        break;
      case 'recordVolume': {
        const { volume } = volumeEvent.read(argument);
        session?.options.onVolume?.(volume);
        break;
      }
      case 'recordFinish': {
        const { filePath } = recordFinishEvent.read(argument);
        if (session?.stage !== 'recording') break;
        session.stage = 'scoring';
        session.recorded.resolve(filePath);
        if (session.method === 'recordAudio') this.end(session);
        else if (session.options.canWait && !this.isOpen) {
          this.cancel(new SpeechError(engineMissing, 'the engine is on its way', 'score'));
        }
        break;
      }
      case 'recordError':
      case 'scoreError': {
        const { errorCode, errorMsg } = errorEvent.read(argument);
        const stage = method === 'recordError' ? 'record' : 'score';
        if (session) this.end(session, new SpeechError(errorCode, errorMsg, stage));
        break;
      }
      case 'scoreFinish':
        if (session?.stage === 'scoring') this.scoreFinish(session, argument);
        break;
    }
  }

  private scoreFinish(session: EngineSession, argument: unknown): void {
    try {
      const result = evaluateResult.read(JSON.parse(scoreFinishEvent.read(argument).result));
      session.scored.resolve(result);
      this.end(session);
      tellScore(result);
    } catch (error) {
      debugLog(error, 'error');
      this.end(session, new SpeechError('-1', '评分出错，请重试', 'score'));
    }
  }
}

export const speechEngine = new SpeechEngine();

/** In ms. Whole answers of a paper may be scored from their files. */
const patience = 35_000;
const longFile = 180_000;
const longOpening = 60_000;

const stopMethods = {
  recordAudio: 'stopRecordAudio',
  recordAndEvaluate: 'stopRecordAndEvaluate',
  evaluateAudio: '',
};
const cancelMethods = {
  recordAudio: 'cancelRecordAudio',
  recordAndEvaluate: 'cancelRecordAndEvaluate',
  evaluateAudio: 'cancelEvaluateAudio',
};

const recordFinishEvent = record({ filePath: text('filePath') });
const errorEvent = record({ errorCode: text('errorCode', '-1'), errorMsg: text('errorMsg', '-1') });
const scoreFinishEvent = record({ result: text('result') });
const volumeEvent = record({ volume: int('volume', 0) });

/** A native engine takes the record only: it recognises speech without what is expected. */
const requestOf = (entity: EvaluateEntity, { expected }: SpeechOptions) => ({
  record_bean: JSON.stringify(evaluateEntity.write(entity)),
  expected,
});

const refused = (reason: string, stage: SpeechError['stage']) =>
  new SpeechError('-1', `---失败调原生评分---record_bean: ${reason}`, stage);

/** One recording, or one file that is scored. */
class EngineSession {
  readonly started = new Deferred<void>();
  readonly recorded = new Deferred<string>();
  readonly scored = new Deferred<EvaluateResult>();
  /** The engine doesn't know of a waiting one: events until then belong to the session before. */
  stage: 'waiting' | 'opening' | 'recording' | 'scoring' = 'waiting';
  startedAt = 0;

  constructor(
    readonly method: keyof typeof cancelMethods,
    readonly options: SpeechOptions,
    readonly entity?: EvaluateEntity,
  ) {}

  /** What fails when nobody says it. */
  get failing(): SpeechError['stage'] {
    return this.stage === 'scoring' ? 'score' : 'record';
  }

  fail(error: unknown): void {
    this.started.reject(error);
    this.recorded.reject(error);
    this.scored.reject(error);
  }
}

class Deferred<T> {
  resolve!: (value: T) => void;
  reject!: (error: unknown) => void;
  readonly promise = new Promise<T>((resolve, reject) => {
    this.resolve = resolve;
    this.reject = reject;
  });

  constructor() {
    // Callers wait for one of a session's promises; the others may fail unheard.
    this.promise.catch(() => {});
  }
}
