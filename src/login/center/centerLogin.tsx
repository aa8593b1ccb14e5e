/**
 * Signing in with a ticket of the outside education platform, which comes with a link or a scanned
 * code. An account of the platform that isn't linked yet is linked to an old or a new one first.
 */
import { isMap } from '@/base/codec';
import { isSuccess, wordsOf } from '@/base/http/api';
import { loginDataManager } from '@/base/stores';
import { sleep } from '@/platform/abort';
import { lazyView, nav, type Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { centerLoginCreateNewAccount, centerLoginHasBindAccount } from '../api';
import { signIn } from '../signIn';
import type { BindAccountArguments } from './BindAccountController';
import { askForAccount } from './UnbindAccountAlert';

const BindAccountPage = lazyView(() => import('./BindAccountPage'));

/** Takes over from a link into the app: everything else closes. */
export function signInByLink({ ticket }: Record<string, unknown>): void {
  void checkTicket(String(ticket ?? ''), nav.reset('/login/main'));
}

export function handleScanResult(text: string, route: Route): void {
  const ticket = ticketOf(text);
  if (ticket === undefined) toast('该二维码无法识别');
  else void checkTicket(ticket, route);
}

/** The ticket of a platform code; other codes have none. */
function ticketOf(text: string): string | undefined {
  try {
    const code: unknown = JSON.parse(text);
    if (isMap(code) && code.type === 'centrallogin') return String(code.ticket ?? '');
  } catch {
    // Any code can be scanned.
  }
  return undefined;
}

async function checkTicket(ticket: string, route: Route): Promise<void> {
  if (!ticket) {
    toast('数据异常：ticket为空');
    return;
  }
  const reply = await busy(() => centerLoginHasBindAccount(ticket), { text: '登录中' });
  if (!route.isOpen) return;
  if (!isSuccess(reply)) toast(wordsOf(reply) || '登录失败');
  else if (reply.data.bindStatus === 1) await signInWithTicket(ticket, route);
  else await linkAccount(ticket, route);
}

/** Signs in with a ticket whose platform account is linked. */
export async function signInWithTicket(ticket: string, route: Route): Promise<void> {
  const opened = await signIn(route, { login_type: 'morvan', ticket }, () =>
    loginDataManager.saveLoginType('centerLogin'),
  );
  if (opened) toast('授权登录成功～');
}

async function linkAccount(ticket: string, route: Route): Promise<void> {
  const choice = await askForAccount(route.signal);
  if (choice === 'newAccount') await createNewAccount(ticket, route);
  if (choice !== 'oldAccount') return;
  await openBindAccountPage({ ticket }).result;
  // Who comes back without having signed in may choose again.
  await sleep(250, route.signal);
  await linkAccount(ticket, route);
}

async function createNewAccount(ticket: string, route: Route): Promise<void> {
  const reply = await busy(() => centerLoginCreateNewAccount(ticket), { text: '生成中' });
  if (!route.isOpen) return;
  if (isSuccess(reply)) openBindAccountPage({ ticket, accountInfo: reply.data });
  else toast(wordsOf(reply) || '新账号创建失败');
}

const openBindAccountPage = (args: BindAccountArguments) => nav.open(<BindAccountPage />, { args });
