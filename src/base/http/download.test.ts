/*
 * Lets downloadList fetch the same task twice, with only the outside client's get replaced. The
 * first reply must leave no file behind, because a path that is already a file is skipped and the
 * sound would never be fetched.
 */
import { expect, it, vi } from 'vitest';
import { files } from '@/platform/files';
import { downloadList } from './download';
import { http } from './Http';

it('takes the sign-in page of a public network for no sound, and fetches the sound the next time', async () => {
  const tasks = [{ url: 'https://host/1.mp3', path: '/support/1.mp3' }];
  const get = vi.spyOn(http.outside, 'get');
  const reply = (type: string) => ({ status: 200, data: new Blob([type], { type }) });
  get.mockResolvedValueOnce(reply('text/html; charset=utf-8'));
  expect([await downloadList(tasks), files.isFile('/support/1.mp3')]).toEqual([false, false]);
  get.mockResolvedValueOnce(reply('audio/mpeg'));
  expect([await downloadList(tasks), await files.text('/support/1.mp3')]).toEqual([
    true,
    'audio/mpeg',
  ]);
});
