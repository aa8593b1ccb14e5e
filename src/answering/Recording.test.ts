import { expect, it, vi } from 'vitest';
import { channel } from '@/platform/channel';
import { evaluateEntity } from '@/speech';

vi.mock('@/platform/player', () => ({}));
vi.mock('@/ui/permissions', () => ({ askPermission: async () => true }));
const { Recording } = await import('./Recording');

it('notices at once when the microphone breaks while the student speaks', async () => {
  const engine = channel('speech_engine');
  engine.provide((emit) => ({ recordAndEvaluate: () => void emit('recordStart', null) }));
  const entity = evaluateEntity.create({ path: '/support/take.wav' });
  const recording = new Recording();
  // Without a limit, only the student ends the recording.
  const request = { entity, limit: 0, atLeast: 0 };
  const result = recording.recordAndScore(request, new AbortController().signal);
  await vi.waitFor(() => expect(recording.phase).toBe('recording'));
  engine.deliver('recordError', { errorCode: '4-1004', errorMsg: '麦克风已断开' });
  await expect(result).rejects.toThrow('麦克风已断开');
  expect([recording.phase, recording.isRecorded]).toEqual([undefined, false]);
});
