import { expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { evaluateEntity, speechEngine } from '@/speech';

vi.mock('@/platform/player', () => ({}));
vi.mock('@/ui/permissions', () => ({ askPermission: async () => true }));
const { Recording } = await import('./Recording');

const engine = channel('speech_engine');
const entity = evaluateEntity.create({ path: '/support/take.wav' });
// Without a limit, only the student ends the recording.
const request = { entity, limit: 0, atLeast: 0 };

it('notices at once when the microphone breaks while the student speaks', async () => {
  engine.provide((emit) => ({ recordAndEvaluate: () => void emit('recordStart', null) }));
  const recording = new Recording();
  const result = recording.recordAndScore(request, new AbortController().signal);
  await vi.waitFor(() => expect(recording.phase).toBe('recording'));
  engine.deliver('recordError', { errorCode: '4-1004', errorMsg: '麦克风已断开' });
  await expect(result).rejects.toThrow('麦克风已断开');
  expect([recording.phase, recording.isRecorded]).toEqual([undefined, false]);
});

it('begins once what is said can be scored, at once where that can wait, or ends with the page', async () => {
  let finishOpening = () => {};
  const opening = new Promise<void>((resolve) => {
    finishOpening = resolve;
  });
  const recordAndEvaluate = vi.fn();
  engine.provide(() => ({ initRecorder: () => opening, recordAndEvaluate }));
  speechEngine.initNativeChannel({});
  const [page, other] = [new AbortController(), new AbortController()];
  const left = new Recording().recordAndScore(request, page.signal);
  new Recording().recordAndScore(request, other.signal).catch(() => {});
  page.abort();
  await expect(left).rejects.toThrow();
  expect(recordAndEvaluate).not.toHaveBeenCalled();
  const atOnce = { ...request, startsAtOnce: true };
  new Recording().recordAndScore(atOnce, other.signal).catch(() => {});
  await vi.waitFor(() => expect(recordAndEvaluate).toHaveBeenCalledTimes(1));
  finishOpening();
  await vi.waitFor(() => expect(recordAndEvaluate).toHaveBeenCalledTimes(2));
  other.abort();
});
