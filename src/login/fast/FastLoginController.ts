import { observable } from 'mobx';
import { isEdition } from '@/base/edition';
import { isSuccess } from '@/base/http/api';
import { loginDataManager, readRemembered, remember } from '@/base/stores';
import { isAvailablePhone, trimAll } from '@/base/text';
import { nav, type Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { login } from '../api';
import { PasswordEntry } from '../PasswordEntry';
import { dealLoginAndToNextPage } from '../session';

/** Signing in with a phone number, in one edition also with an account of its older platform. */
export class FastLoginController {
  readonly oldAccounts = isEdition('tarsi');
  @observable accessor account = '';
  @observable accessor agreed = false;
  readonly password = new PasswordEntry();

  constructor(private readonly route: Route) {
    void this.restore();
  }

  typeAccount(text: string): void {
    this.account = text;
  }

  cleanAccount(): void {
    this.account = '';
    if (this.password.remembered) this.password.clear();
  }

  async dealLogin(): Promise<void> {
    const account = trimAll(this.account);
    const refusal = this.refusal(account);
    if (refusal) {
      toast(refusal);
      return;
    }
    const { hash: pwd, length: pwdLength } = this.password;
    await busy('登录中', async () => {
      const reply = await login({ account, pwd, login_type: 'mixed' });
      if (!this.route.isOpen) return;
      if (!isSuccess(reply)) {
        toast(reply.msg);
        return;
      }
      loginDataManager.saveLoginType('fastLogin');
      await remember('fast', { account, pwd, pwdLength });
      const { token, accounts } = reply.data;
      if (token) dealLoginAndToNextPage(reply.data);
      else if (accounts) nav.push('/login/sameLogin', { list: accounts, psd: pwd });
      else toast('返回数据异常');
    });
  }

  /** Why the form can't be sent, in the order of its fields. */
  private refusal(account: string): string | undefined {
    if (!account) return this.oldAccounts ? '请输入手机号（账号）' : '请输入手机号';
    if (!this.oldAccounts && !isAvailablePhone(account)) return '请输入正确的手机号';
    if (this.password.isEmpty) return '请输入密码';
    if (!this.agreed) return '请先同意隐私协议';
    return undefined;
  }

  private async restore(): Promise<void> {
    const remembered = await readRemembered('fast');
    this.account ||= remembered.account;
    this.password.restore(remembered);
  }
}
