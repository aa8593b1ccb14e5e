/*
 * Drives `openLink` through the real sign-in code, with the HTTP adapter replaced by canned
 * replies and the pages by empty views. The tests steer it as a student would, by answering the
 * alert or closing routes, and then look at the login store and the list of requested addresses.
 */
import type { ComponentProps, ReactElement } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { http } from '@/base/http/Http';
import { loginDataManager, loginInfo } from '@/base/stores';
import { BindAccountController } from '@/login/center/BindAccountController';
import { nav, type Route } from '@/platform/nav';
import { commonAlert } from '@/ui/alert';
import type { CommonDialog } from '@/ui/CommonDialog';
import { openLink } from './openLink';

vi.stubGlobal('location', new URL('http://localhost/'));

const link = { path: '/student/centrallogin', params: { ticket: 'platform' } };
/** What the server answers, and what it was asked. */
let replies: Record<string, object>;
let asked: string[];

beforeEach(() => {
  asked = [];
  replies = { '/uc/session/login': { uid: '2', token: 'second', bind_phone: '13800000002' } };
  // An address without an entry in `replies` still succeeds, with empty data, so a test names only
  // the replies that matter to it.
  http.client.defaults.adapter = async ({ url = '', ...config }) => {
    asked.push(url);
    const data = { code: 0, msg: '', data: replies[url] ?? {} };
    return { data, status: 200, statusText: '', headers: {}, config };
  };
  nav.register(['/login/main', '/app/loading'].map((name) => ({ name, view: () => null })));
  // The login store is shared by the tests; a login left from one would make the next link ask
  // about changing accounts.
  loginDataManager.info = undefined;
});

it('asks once whether to change the account, and changes it only for a student who wants that', async () => {
  const answer = async (choice: 'confirm' | 'cancel') => {
    const question = commonAlert.current as ReactElement<ComponentProps<typeof CommonDialog>>;
    question.props.onChoice(choice);
    // A turn of the timer queue lets the promise steps that follow the choice run before the test
    // looks.
    await new Promise((resolve) => setTimeout(resolve));
  };
  replies['/uc/morvan/checkBind'] = { bind_status: 1 };
  const page = nav.reset('/app/loading');
  loginDataManager.info = loginInfo.create({ uid: '1', token: 'first' });
  // The second link arrives while the first question stands and joins it: one cancel leaves no
  // alert behind.
  expect([openLink(link), openLink(link)]).toEqual([true, true]);
  await answer('cancel');
  expect([commonAlert.current, page.isOpen, asked]).toEqual([undefined, true, []]);

  openLink(link);
  await answer('confirm');
  await vi.waitFor(() => expect(loginDataManager.uid).toBe('2'));
  const steps = ['/uc/session/logout', '/uc/morvan/checkBind', '/uc/session/login'];
  // Signing out comes before the link's own requests. Only the first three are compared, as others
  // may follow the sign-in.
  expect(asked.slice(0, 3)).toEqual(steps);
  expect(http.token).toBe('second');
});

it('makes an account for who has none, also for who first wanted to name an old one', async () => {
  /** Waits for what opens above the sign-in page. */
  const opened = async (layer: string) => {
    // Two routes on the stack are the sign-in page and the one above it.
    await vi.waitFor(() => expect([nav.top?.layer, nav.stack.length]).toEqual([layer, 2]));
    return nav.top as Route;
  };
  replies['/uc/morvan/checkBind'] = { bind_status: 0 };
  replies['/uc/morvan/createAccount'] = { account: 'lin', pwd: 'abc123' };
  openLink(link);
  (await opened('dialog')).close('oldAccount');
  // Closing the page without a result brings the choice back, so the new account can still be
  // taken.
  (await opened('page')).close();
  (await opened('dialog')).close('newAccount');
  const form = (await opened('page')).controller(BindAccountController);
  expect(form.accountInfo).toEqual({ account: 'lin', password: 'abc123' });
  await form.centerLogin();
  expect(loginDataManager.uid).toBe('2');
});
