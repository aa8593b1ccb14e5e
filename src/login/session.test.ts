/*
 * Drives the session watch through the HTTP client with a stubbed adapter, so each request gets
 * the reply that says the account is in use elsewhere. One request goes out before the dialog
 * opens and one while it is up. Closing the dialog must answer both and leave the device signed
 * out on a fresh page.
 */
import { AxiosHeaders } from 'axios';
import { expect, it, vi } from 'vitest';
import { api } from '@/base/http/api';
import { http } from '@/base/http/Http';
import { nav } from '@/platform/nav';
import { busy, progressBox } from '@/ui/busy';
import { watchSession } from './session';

vi.stubGlobal('location', new URL('http://localhost/'));

it('whoever asks while the account is signed in elsewhere hears so once the dialog is closed, which no box covers', async () => {
  const headers = new AxiosHeaders({ 'content-type': 'application/json' });
  const data = { code: 2010204, msg: '您的账号已在其他设备登录' };
  const elsewhere = { status: 200, statusText: '', headers, data };
  // The reply carries the request's own config, because the watch compares the token in its
  // headers with the current one and passes over a reply that doesn't match.
  http.client.defaults.adapter = async (config) => ({ ...elsewhere, config });
  watchSession();
  http.setAuthorToken('token');
  nav.register([{ name: '/login/main', view: () => null }]);
  const page = nav.reset('/login/main');

  const ask = () => busy(() => api.get('/stu/anything'));
  const first = ask();
  await vi.waitFor(() => expect(nav.top).not.toBe(page));
  // By now isSqueezedOut is set, so this reply clears the progress box but opens no second dialog;
  // one close answers both requests.
  const second = ask();
  await vi.waitFor(() => expect(progressBox.shown).toBeUndefined());
  nav.top?.close('confirm');
  expect(await Promise.all([first, second])).toMatchObject([data, data]);
  expect([page.isOpen, http.token]).toEqual([false, '']);
});
