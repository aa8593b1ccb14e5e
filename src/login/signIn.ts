/** The steps that the sign-in pages share. */
import { debugLog } from '@/base/debugLog';
import { isSuccess, type Params } from '@/base/http/api';
import { loginDataManager, type Remembered, remember } from '@/base/stores';
import { nav, type Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { login } from './api';
import { enterApp } from './session';

/**
 * Sends a sign-in form and deals with the reply: into the app, to the choice between several
 * accounts, or a message. `accepted` runs first when the server takes the form. Gives whether a
 * session was opened.
 */
export function signIn(
  route: Route,
  variant: Params,
  accepted?: () => void | Promise<void>,
): Promise<boolean> {
  return busy(
    async () => {
      const reply = await login(variant);
      if (!route.isOpen) return false;
      if (!isSuccess(reply)) {
        toast(reply.msg);
        return false;
      }
      await accepted?.();
      const { token, accounts } = reply.data;
      if (!token && accounts?.length)
        nav.push('/login/sameLogin', { list: accounts, psd: variant.pwd });
      else enterApp(reply.data);
      return !!token;
    },
    { text: '登录中' },
  );
}

/** Lets the sign-in page offer this login again. A full device can't, but opens the session. */
export async function saveAccount(
  variant: Parameters<typeof remember>[0],
  login: Remembered,
): Promise<void> {
  loginDataManager.saveLoginType(variant === 'fast' ? 'fastLogin' : 'realLogin');
  await remember(variant, login).catch((error) => debugLog(error, 'warning'));
}
