import { loginDataManager } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { signIn } from '../signIn';

/** Signs in with a ticket whose platform account is linked. */
export async function handleLogin(ticket: string, route: Route): Promise<void> {
  const opened = await signIn(route, { login_type: 'morvan', ticket }, () =>
    loginDataManager.saveLoginType('centerLogin'),
  );
  if (opened) toast('授权登录成功～');
}
