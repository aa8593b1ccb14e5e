import { observable } from 'mobx';
import { isSuccess } from '@/base/http/api';
import { isValidCode, isValidPhone, trimAll } from '@/base/text';
import type { Route } from '@/platform/nav';
import { busy } from '@/ui/busy';
import { toast } from '@/ui/toast';
import { type CodeScene, getCode } from '../api';
import { CodeCountdown } from './CodeCountdown';

interface Wording {
  invalidPhone?: string;
  /** Texts in place of the server's, by the code of its reply. */
  refusals?: Record<number, string>;
}

/** A phone number and the code, sent to it, that proves whose it is. */
export class PhoneCode {
  @observable accessor phoneText = '';
  @observable accessor codeText = '';
  readonly countdown = new CodeCountdown();

  constructor(
    private readonly route: Route,
    private readonly scene: CodeScene,
    private readonly wording: Wording = {},
  ) {}

  get phone(): string {
    return trimAll(this.phoneText);
  }

  get code(): string {
    return this.codeText.trim();
  }

  async getCode(): Promise<void> {
    if (this.countdown.left) return;
    if (this.phoneRefusal) {
      toast(this.phoneRefusal);
      return;
    }
    const reply = await busy(() => getCode(this.phone, this.scene));
    if (!this.route.isOpen) return;
    if (isSuccess(reply)) void this.countdown.start(this.route.signal);
    else toast(this.wording.refusals?.[reply.code] ?? reply.msg);
  }

  /** Why the two can't be sent, if they can't. */
  get refusal(): string | undefined {
    if (this.phoneRefusal) return this.phoneRefusal;
    if (!this.code) return '请输入验证码';
    return isValidCode(this.code) ? undefined : '验证码错误，请重新输入';
  }

  private get phoneRefusal(): string | undefined {
    if (!this.phone) return '请输入手机号';
    if (isValidPhone(this.phone)) return undefined;
    return this.wording.invalidPhone ?? '请输入正确的手机号';
  }
}
