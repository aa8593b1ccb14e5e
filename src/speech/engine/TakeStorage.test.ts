/*
 * Checks the storage's upload path against a mocked upload module and a faked clock: an address is
 * reserved first, then each send answers at once while delivery and its retries run behind it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { reserveUpload, sendUpload, type UploadPermit } from '@/base/http/upload';
import { TakeStorage } from './TakeStorage';

vi.mock('@/base/http/upload');

const permit = { uploadUrl: 'https://storage.test/1.wav' } as UploadPermit;
const file = new Blob(['sound']);

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(sendUpload).mockReset();
});

it('knows the address at once and sends the file behind it, again after a failure', async () => {
  vi.mocked(reserveUpload).mockResolvedValue(permit);
  vi.mocked(sendUpload).mockRejectedValueOnce(new Error('offline'));
  const storage = new TakeStorage();
  storage.reserve('/support/1.wav');
  expect(storage.send('/support/1.wav', file)).toBe('');
  // Lets the reservation's promise settle; until then there is no permit, so the send above gave
  // an empty address and started no upload.
  await vi.advanceTimersByTimeAsync(0);
  expect(storage.send('/support/1.wav', file)).toBe(permit.uploadUrl);
  // Outlasts all the retry pauses, 266 seconds together, so a surplus third upload would show up
  // too.
  await vi.advanceTimersByTimeAsync(600_000);
  expect(vi.mocked(sendUpload).mock.calls).toEqual([
    [permit, file],
    [permit, file],
  ]);
  // The same file scored once more isn't sent again.
  expect(storage.send('/support/1.wav', file)).toBe(permit.uploadUrl);
  expect(sendUpload).toHaveBeenCalledTimes(2);
});

it('has no address when none is granted', async () => {
  vi.mocked(reserveUpload).mockRejectedValue(new Error('offline'));
  const storage = new TakeStorage();
  storage.reserve('/support/1.wav');
  await vi.advanceTimersByTimeAsync(0);
  expect(storage.send('/support/1.wav', file)).toBe('');
});
