/*
 * Checks uploads against a spied post that answers with held, failing or misleading replies.
 * Addresses go through sendUpload, which notes them as unsent until a good reply comes; hasArrived
 * then tells which are still noted.
 */
import { expect, it, vi } from 'vitest';
import { http } from './Http';
import { hasArrived, sendUpload } from './upload';

const permitFor = (uploadUrl: string) => ({ uploadUrl, fields: [], expectedStatus: 200 });
const file = new Blob(['sound']);

it('knows which files never arrived, also after the app was closed', async () => {
  let answer = (_: object) => {};
  const post = vi.spyOn(http.outside, 'post');
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const sending = sendUpload(permitFor('https://storage/1.wav'), file);
  // Asked while the reply is still held back, so the answer has to wait for the upload underway.
  const asking = hasArrived('https://storage/1.wav');
  answer({ status: 200 });
  expect([await sending, await asking]).toEqual([undefined, true]);

  post.mockResolvedValueOnce({ status: 0, data: { msg: 'offline' } });
  await expect(sendUpload(permitFor('https://storage/2.wav'), file)).rejects.toThrow('offline');
  // The status is the expected 200, so only the look at the body can reject this.
  post.mockResolvedValueOnce({ status: 200, data: '<!DOCTYPE html><html>欢迎使用校园网</html>' });
  await expect(sendUpload(permitFor('https://storage/3.wav'), file)).rejects.toThrow('上传失败');
  // Freshly loaded modules start with no uploads underway: the answers below rest on what was
  // stored.
  vi.resetModules();
  const { openFiles } = await import('@/platform/files');
  await openFiles();
  const later = await import('./upload');
  expect(await later.hasArrived('https://storage/2.wav')).toBe(false);
  expect(await later.hasArrived('https://storage/3.wav')).toBe(false);
  expect(await later.hasArrived('https://storage/1.wav')).toBe(true);
});
