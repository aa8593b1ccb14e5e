/*
 * Sends a phone number and its code to the server, then either closes the page or goes on with a
 * sign-in that was waiting for the number. PhoneCode holds and checks the input; done() sends it
 * and chooses the ending by whether login info was passed in.
 */
import { observable } from 'mobx';
import { isSuccess } from '@/base/http/api';
import { type LoginInfo, userDataManager } from '@/base/stores';
import { sleep } from '@/platform/abort';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { bindPhone } from '../api';
import { PhoneCode } from '../code/PhoneCode';
import { enterApp } from '../session';

interface Arguments {
  /** The number that is to be replaced. */
  phone?: string;
  /** A sign-in that goes on once the account has a phone. */
  loginInfo?: LoginInfo;
}

/** Gives an account its phone number, or another one. */
export class BindPhoneController {
  readonly entry: PhoneCode;
  readonly oldPhone: string | undefined;
  @observable accessor isDone = false;
  private readonly loginInfo: LoginInfo | undefined;

  constructor(private readonly route: Route) {
    const { phone, loginInfo } = (route.args ?? {}) as Arguments;
    this.entry = new PhoneCode(route, 'bindphone');
    this.oldPhone = phone;
    this.loginInfo = loginInfo;
  }

  async done(): Promise<void> {
    if (this.isDone) return;
    if (this.entry.refusal) {
      toast(this.entry.refusal);
      return;
    }
    // Read before the request, so that enterApp below gets the number that was sent, even if the
    // field is edited meanwhile.
    const { phone, code } = this.entry;
    const reply = await busy(() => bindPhone(phone, code));
    if (!this.route.isOpen) return;
    if (!isSuccess(reply)) {
      toast(reply.msg);
      return;
    }
    // From here a second submit returns at once, also during the two seconds' wait; a refused
    // reply leaves the form usable.
    this.isDone = true;
    if (!this.loginInfo) void userDataManager.update();
    toast(`${this.oldPhone === undefined ? '绑定' : '更换'}成功，可以用它进行登录及找回密码`);
    await sleep(2000, this.route.signal);
    if (this.loginInfo) enterApp({ ...this.loginInfo, bindPhone: phone });
    else this.route.close();
  }
}
