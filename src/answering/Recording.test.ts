import { expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { evaluateEntity, isEngineMissing, speechEngine } from '@/speech';

vi.mock('@/platform/player', () => ({}));
vi.mock('@/ui/permissions', () => ({ askPermission: async () => true }));
const { Recording } = await import('./Recording');

const engine = channel('speech_engine');
const entity = evaluateEntity.create({ path: '/support/take.wav' });
// Without a limit, only the student ends the recording.
const request = { entity, limit: 0, atLeast: 0 };

it('notices at once when the microphone breaks while the student speaks', async () => {
  // The engine reports nothing but the start, so only the error delivered below can end this
  // recording.
  engine.provide((emit) => ({ recordAndEvaluate: () => void emit('recordStart', null) }));
  const recording = new Recording();
  const onRecorded = vi.fn();
  const { signal } = new AbortController();
  const result = recording.recordAndScore({ ...request, onRecorded }, signal);
  await vi.waitFor(() => expect(recording.phase).toBe('recording'));
  engine.deliver('recordError', { errorCode: '4-1004', errorMsg: '麦克风已断开' });
  await expect(result).rejects.toThrow('麦克风已断开');
  expect(recording.phase).toBe(undefined);
  expect(onRecorded).not.toHaveBeenCalled();
});

it('begins once what is said can be scored, or ends with the page', async () => {
  let finishOpening = () => {};
  const opening = new Promise<void>((resolve) => {
    finishOpening = resolve;
  });
  const recordAndEvaluate = vi.fn();
  // `initRecorder` stays pending until `finishOpening` is called, and until then a recording
  // without `canWait` doesn't reach the engine.
  engine.provide(() => ({ initRecorder: () => opening, recordAndEvaluate }));
  speechEngine.initNativeChannel({});
  const [page, other] = [new AbortController(), new AbortController()];
  const left = new Recording().recordAndScore(request, page.signal);
  // This one keeps waiting under its own signal and makes the second call at the end, once the
  // engine is open.
  new Recording().recordAndScore(request, other.signal).catch(() => {});
  page.abort();
  await expect(left).rejects.toThrow();
  expect(recordAndEvaluate).not.toHaveBeenCalled();

  // A paper waits neither before nor after it.
  const onRecorded = vi.fn();
  const paper = { ...request, onRecorded, canWait: true };
  const result = new Recording().recordAndScore(paper, other.signal);
  await vi.waitFor(() => expect(recordAndEvaluate).toHaveBeenCalledTimes(1));
  engine.deliver('recordStart', null);
  engine.deliver('recordFinish', { filePath: entity.path });
  // The sound is complete but the engine still isn't open, so the score fails although
  // `onRecorded` was called.
  await expect(result).rejects.toSatisfy(isEngineMissing);
  expect(onRecorded).toHaveBeenCalled();

  finishOpening();
  await vi.waitFor(() => expect(recordAndEvaluate).toHaveBeenCalledTimes(2));
  other.abort();
});
