/** Where every way to sign in ends, and where every session stops. */
import type { AxiosResponse } from 'axios';
import { isMap } from '@/base/codec';
import { eventBus } from '@/base/EventBus';
import { api } from '@/base/http/api';
import { http } from '@/base/http/Http';
import { pushTool } from '@/base/push';
import { Statistics } from '@/base/Statistics';
import {
  type LoginInfo,
  loginDataManager,
  paperSelection,
  trainSelection,
  userAppConfigManager,
  userDataManager,
  userSettingManager,
} from '@/base/stores';
import { isNotEmpty } from '@/base/text';
import { onAbort } from '@/platform/abort';
import { lifeCycle } from '@/platform/lifeCycle';
import { nav } from '@/platform/nav';
import { busy, progressBox } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { dialogManager } from '@/ui/popups/DialogManager';
import { toast } from '@/ui/toast';

/**
 * Opens the app with the login that the server gave; an account without a phone binds one first. A
 * login without a token is none.
 */
export function enterApp(info: LoginInfo): void {
  if (!isNotEmpty(info.token)) {
    toast('返回数据异常');
    return;
  }
  http.setAuthorToken(info.token);
  if (!info.bindPhone) {
    const binding = nav.push('/login/bindPhone', { loginInfo: info });
    // Who leaves without a phone isn't signed in.
    void binding.result.then(() => {
      if (!loginDataManager.info) http.setAuthorToken(undefined);
    });
    return;
  }
  if (!loginDataManager.info) {
    // A device may lose a login without a sign-out: that student's profile is still there.
    userDataManager.logout();
    userSettingManager.logout();
  }
  loginDataManager.save(info);
  void userDataManager.init();
  nav.reset('/app/loading');
}

/** Ends the session on this device: nothing of the student stays for the next one. */
function signOutHere(): void {
  http.setAuthorToken(undefined);
  Statistics.onProfileSignOff();
  void pushTool.deleteAlias();
  userAppConfigManager.value = undefined;
  userDataManager.logout();
  userSettingManager.logout();
  paperSelection.clear();
  trainSelection.clear();
  loginDataManager.logout();
  progressBox.reset();
  nav.reset('/login/main');
}

/**
 * The server is told too, but its answer never keeps the student signed in here. When it comes late,
 * somebody else may have signed in.
 */
export async function signOut(text?: string): Promise<void> {
  const { signal } = loginDataManager;
  await busy(() => api.post('/uc/session/logout'), { text });
  if (!signal.aborted) signOutHere();
}

const signedOut = [2010201, 2010202, 2010203];
const signedInElsewhere = [2010204, 2010205];

/** Looks at every reply for the codes with which the server ends a session. */
export function watchSession(): void {
  eventBus.subscribe('event_login_out', signOutHere);
  eventBus.subscribe('event_sign_out', () => signOut());
  http.client.interceptors.response.use((response) => {
    if (!isOfThisSession(response)) return response;
    const { code, msg } = response.data;
    if (signedInElsewhere.includes(code) && !dialogManager.isForceUpdate) {
      void accountSqueezedOut(msg);
      // The dialog takes over: whoever asked gets no answer before its page has closed.
      const { signal } = loginDataManager;
      return new Promise<AxiosResponse>((resolve) => onAbort(signal, () => resolve(response)));
    }
    if (signedOut.includes(code)) {
      signOutHere();
      // Whoever asked has closed, and can't say it.
      toast(msg);
    }
    return response;
  });
}

/** Only a proper reply speaks for the session, and only for the one that asked. */
const isOfThisSession = ({ config, status, headers, data }: AxiosResponse) =>
  status === 200 &&
  /json/i.test(String(headers['content-type'])) &&
  isMap(data) &&
  http.token !== '' &&
  config.headers.get('Author-Token') === http.token;

async function accountSqueezedOut(msg: string): Promise<void> {
  // No box may cover the dialog, also of what was asked for since.
  progressBox.reset();
  if (dialogManager.isSqueezedOut) return;
  dialogManager.isSqueezedOut = true;
  lifeCycle.cover(true);
  await showCommonDialog({
    content: msg,
    confirmContent: '确定',
    cancelContent: null,
    cancelable: false,
  });
  dialogManager.isSqueezedOut = false;
  signOutHere();
  lifeCycle.cover(false);
}
