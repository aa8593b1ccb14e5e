import { observable } from 'mobx';
import { isEdition } from '@/base/edition';
import { readRemembered, rememberedAccount } from '@/base/stores';
import { isValidPhone, trimAll } from '@/base/text';
import type { Route } from '@/platform/nav';
import { toast } from '@/ui/toast';
import { PasswordEntry } from '../PasswordEntry';
import { saveAccount, signIn } from '../signIn';

/** Signing in with a phone number, in one edition also with an account of its older platform. */
export class FastLoginController {
  readonly oldAccounts = isEdition('tarsi');
  /** Filled from the start: a number that came later would mix with the one being typed. */
  @observable accessor account = rememberedAccount('fast');
  @observable accessor agreed = false;
  readonly password = new PasswordEntry();

  constructor(private readonly route: Route) {
    void this.restorePassword();
  }

  changeAccount(text: string): void {
    this.account = text;
    this.password.forgetRemembered();
  }

  async dealLogin(): Promise<void> {
    const account = trimAll(this.account);
    const refusal = this.refusal(account);
    if (refusal) {
      toast(refusal);
      return;
    }
    const { hash: pwd, length: pwdLength } = this.password;
    await signIn(this.route, { account, pwd, login_type: 'mixed' }, () =>
      saveAccount('fast', { account, pwd, pwdLength }),
    );
  }

  /** Why the form can't be sent, in the order of its fields. */
  private refusal(account: string): string | undefined {
    if (!account) return this.oldAccounts ? '请输入手机号（账号）' : '请输入手机号';
    if (!this.oldAccounts && !isValidPhone(account)) return '请输入正确的手机号';
    if (this.password.isEmpty) return '请输入密码';
    if (!this.agreed) return '请先同意隐私协议';
    return undefined;
  }

  private async restorePassword(): Promise<void> {
    const remembered = await readRemembered('fast');
    if (this.account === remembered.account) this.password.restore(remembered);
  }
}
