/*
 * Finishes the linking of a platform account. An existing account is first bound to the ticket
 * with its name and password hash, and success leads on to the ticket sign-in; an account made for
 * the ticket skips the binding and goes to centerLogin() directly.
 */
import { observable } from 'mobx';
import { isSuccess, wordsOf } from '@/base/http/api';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { centerLoginBindAccount } from '../api';
import { PasswordEntry } from '../PasswordEntry';
import { signInWithTicket } from './centerLogin';

export interface BindAccountArguments {
  ticket: string;
  /** An account that was made for the ticket; without one the student names an old one. */
  accountInfo?: { account: string; password: string };
}

/** The last step of linking a platform account. */
export class BindAccountController {
  readonly accountInfo: BindAccountArguments['accountInfo'];
  @observable accessor account = '';
  readonly password = new PasswordEntry();
  private readonly ticket: string;

  constructor(private readonly route: Route) {
    // The page has to be opened with arguments: taking them apart throws if there are none.
    const { ticket, accountInfo } = route.args as BindAccountArguments;
    this.ticket = ticket;
    this.accountInfo = accountInfo;
  }

  async bindAndCenterLogin(): Promise<void> {
    const account = this.account.trim();
    // With both fields empty the toast asks for the account first.
    if (!account || this.password.isEmpty) {
      toast(account ? '请输入密码' : '请输入账号/手机号');
      return;
    }
    const { hash } = this.password;
    const reply = await busy(() => centerLoginBindAccount(this.ticket, account, hash), {
      text: '登录中',
    });
    // If the page was closed while the request ran, neither a sign-in nor a toast follows.
    if (!this.route.isOpen) return;
    if (isSuccess(reply)) await this.centerLogin();
    else toast(wordsOf(reply) || '绑定失败');
  }

  centerLogin(): Promise<void> {
    return signInWithTicket(this.ticket, this.route);
  }
}
