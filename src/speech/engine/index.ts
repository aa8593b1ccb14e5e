/**
 * The app's own speech engine, for devices without a native one: the browser side of the channel
 * "speech_engine". It records, keeps the file, scores it in a worker and uploads it.
 */
import { debugLog } from '@/base/debugLog';
import { abortable } from '@/platform/abort';
import type { ChannelSide } from '@/platform/channel';
import { files } from '@/platform/files';
import { prepareRecorder } from '@/platform/recorder';
import { evaluateEntity } from '../EvaluateEntity';
import { evaluateResult } from '../EvaluateResult';
import { pagesLoaded } from '../pagesLoaded';
import { engineMissing } from '../SpeechEngine';
import { fetchModel } from './fetchModel';
import { readSamples } from './readSamples';
import { type ScoredTake, Scorer } from './Scorer';
import { EngineError, Session } from './Session';
import { TakeStorage } from './TakeStorage';

/**
 * The `record_bean` is JSON text, parsed in `read`. There `expected` is laid over the entity's own
 * field of that name, even when the request leaves it out.
 */
interface Request {
  record_bean: string;
  expected?: string[];
}

/** Serves one session at a time: a new one ends the one before. */
export function speechEngineSide(
  emit: (method: string, argument: unknown) => unknown,
): ChannelSide {
  // The scorer and the storage outlive the sessions, so a model once warmed up serves each later
  // request.
  const scorer = new Scorer();
  const storage = new TakeStorage();
  // There is a session from the start, so that stopping or cancelling before the first recording
  // has something to act on.
  let session = new Session(emit);

  // The old session is cancelled before its successor takes the variable; afterwards nothing here
  // could reach it any more.
  const begin = () => {
    session.cancel();
    session = new Session(emit);
    return session;
  };

  // The file is kept before `recordFinish` is told, so whoever hears of it can already look for
  // the path. With a `take`, the samples go to it while the recording still runs.
  async function record(session: Session, path: string, take?: ScoredTake): Promise<Blob> {
    storage.reserve(path);
    // Nobody waits here, as recording needs no model. A failure is dropped because `untilLoaded`
    // asks for the same warm-up again and reports it.
    scorer.warmUp().catch(() => {});
    const file = await session.record((samples) => take?.hear(samples));
    await files.keep(path, file);
    session.tell('recordFinish', { filePath: path });
    return file;
  }

  // Waits at most `patience` milliseconds. A timeout and a failed warm-up end alike: the cause
  // goes to the log, and the caller gets one `EngineError`.
  async function untilLoaded(patience: number): Promise<void> {
    await abortable(scorer.warmUp(), AbortSignal.timeout(patience)).catch((error) => {
      debugLog(error, 'error');
      throw new EngineError(engineMissing, '网络较慢，暂时无法评分');
    });
  }

  async function score(session: Session, path: string, take: ScoredTake, file: Blob) {
    session.tell('scoreStart');
    const result = await take.score(await readSamples(file));
    // The session may have been cancelled while the take was scored; then nothing is uploaded and
    // no result is told.
    if (session.isCancelled) return;
    const audioUrl = storage.send(path, file);
    const json = JSON.stringify(evaluateResult.write({ ...result, audioUrl }));
    session.tell('scoreFinish', { result: json });
  }

  function read({ record_bean, expected }: Request) {
    const entity = evaluateEntity.read(JSON.parse(record_bean));
    const take = scorer.begin({ ...entity, expected });
    return { path: entity.path, take };
  }

  return {
    initRecorder() {
      // It holds up the whole page, which a student is waiting for now.
      pagesLoaded()
        .then(prepareRecorder)
        .catch((error) => debugLog(error, 'error'));
      // The promise doesn't wait for the recorder above, and a failure is emitted as
      // `initEngineError` instead of rejecting.
      return fetchModel()
        .then(() => scorer.warmUp())
        .catch((error) => emit('initEngineError', String(error)));
    },

    // Returns the file's path at once, while the recording goes on; its end is told by
    // `recordFinish`.
    recordAudio({ path, name }: { path: string; name: string }) {
      const session = begin();
      const file = `${path}/${name}.wav`;
      session.run('recordError', () => record(session, file));
      return file;
    },

    recordAndEvaluate(request: Request) {
      const session = begin();
      const { path, take } = read(request);
      session.run('recordError', async () => {
        const file = await record(session, path, take);
        // Scoring is a run of its own, so that what fails once the file is kept counts as
        // `scoreError` and not as `recordError`.
        session.run('scoreError', async () => {
          await untilLoaded(10_000);
          await score(session, path, take, file);
        });
      });
    },

    evaluateAudio(request: Request) {
      const session = begin();
      const { path, take } = read(request);
      session.run('scoreError', async () => {
        // A path that the storage already has, as after `record`, isn't reserved a second time.
        if (!storage.has(path)) storage.reserve(path);
        const file = await files.blob(path);
        if (!file) throw new EngineError('4-2001', '录音找不到了，请重新录音');
        await untilLoaded(60_000);
        await score(session, path, take, file);
      });
    },

    // These read `session` when they are called, so they act on the newest one.
    stopRecordAudio: () => session.stop(),
    stopRecordAndEvaluate: () => session.stop(),
    cancelRecordAudio: () => session.cancel(),
    cancelEvaluateAudio: () => session.cancel(),
    cancelRecordAndEvaluate: () => session.cancel(),
  };
}
