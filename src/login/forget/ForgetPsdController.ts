/*
 * Sets a new password for an account with the help of a code sent for its phone. `done` checks
 * phone and code before the password, sends all three in one request, and on success drops the
 * remembered passwords before it offers the way back to signing in.
 */
import { isSuccess } from '@/base/http/api';
import { forgetPasswords } from '@/base/stores';
import { isValidPassword } from '@/base/text';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { toast } from '@/ui/toast';
import { resetPsd } from '../api';
import { PhoneCode } from '../code/PhoneCode';
import { PasswordEntry } from '../PasswordEntry';

interface Arguments {
  /** What the sign-in page below offers. */
  offered?: PasswordEntry;
}

/** A new password for whoever holds the account's phone. */
export class ForgetPsdController {
  readonly entry: PhoneCode;
  readonly password = new PasswordEntry();

  constructor(private readonly route: Route) {
    this.entry = new PhoneCode(route, 'forgetpwd');
  }

  async done(): Promise<void> {
    // The password is looked at only when phone and code raise no objection, so one toast names
    // one reason.
    const refusal = this.entry.refusal ?? this.passwordRefusal;
    if (refusal) {
      toast(refusal);
      return;
    }
    const { phone, code } = this.entry;
    const reply = await busy(() => resetPsd(phone, code, this.password.hash));
    if (!this.route.isOpen) return;
    if (!isSuccess(reply)) {
      toast(reply.msg);
      return;
    }
    await forgetPasswords();
    const { offered } = (this.route.args ?? {}) as Arguments;
    // The page below handed over its own entry, so clearing it here empties that form too.
    offered?.clear();
    const choice = await showCommonDialog(
      { content: '密码重置完成，快去登录吧~', confirmContent: '去登录' },
      this.route.signal,
    );
    // Any other answer leaves this page open.
    if (choice === 'confirm') this.route.close();
  }

  private get passwordRefusal(): string | undefined {
    if (this.password.isEmpty) return '请输入密码';
    return isValidPassword(this.password.text) ? undefined : '密码不规范，请重新设置';
  }
}
