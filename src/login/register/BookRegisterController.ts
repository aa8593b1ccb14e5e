/*
 * Collects a student's name, area, school, phone, code and password, opens the account and signs
 * in with it at once. `register` checks the form, sends it and hands the same phone and password
 * hash to `signIn`, so the student types nothing twice. After each request the controller looks
 * whether the page is still there before it goes on. The school list is fetched for the chosen
 * area, so an area must come first.
 */
import { observable, observableRef } from 'mobx';
import { edition } from '@/base/edition';
import { isSuccess } from '@/base/http/api';
import type { Remembered } from '@/base/stores';
import { isChineseText, isValidPassword } from '@/base/text';
import type { Route } from '@/platform/nav';
import { AreaEntry } from '@/ui/AreaEntry';
import { busy } from '@/ui/busy';
import { showCommonDialog } from '@/ui/CommonDialog';
import { callService } from '@/ui/callService';
import { toast } from '@/ui/toast';
import { getSchool, login, requestRegisterAccount } from '../api';
import { PhoneCode } from '../code/PhoneCode';
import { PasswordEntry } from '../PasswordEntry';
import type { School } from '../school/School';
import { enterApp } from '../session';
import { saveAccount } from '../signIn';
import { pickSchool } from './pickSchool';

const phoneTaken = 3010001;
const allStages = 7;

/** Opens an account for a student and signs in with it. */
export class BookRegisterController {
  @observable accessor name = '';
  readonly area: AreaEntry;
  @observableRef accessor school: School | undefined;
  readonly entry: PhoneCode;
  readonly password = new PasswordEntry();

  constructor(private readonly route: Route) {
    this.area = new AreaEntry(route);
    this.entry = new PhoneCode(route, 'register', {
      invalidPhone: '手机号无效',
      refusals: { [phoneTaken]: '该手机号已被注册，可直接登录' },
    });
  }

  async chooseArea(): Promise<void> {
    // A school belongs to its area, so a new area drops it; without a new one it stays.
    if (await this.area.choose()) this.school = undefined;
  }

  async chooseSchool(): Promise<void> {
    const { chosen } = this.area;
    if (!chosen) {
      toast('请先选择地区');
      return;
    }
    const { signal } = this.route;
    const reply = await busy(() => getSchool({ ...chosen, section: allStages }, signal));
    if (signal.aborted) return;
    if (!isSuccess(reply)) toast(reply.msg);
    if (reply.data?.length) {
      // Cancelling the picker gives nothing, and the former choice then stays.
      this.school = (await pickSchool(reply.data, this.school, signal)) ?? this.school;
      return;
    }
    const choice = await showCommonDialog(
      {
        content: `该地区无学校，联系工作人员\n电话：${edition.servicePhone}`,
        confirmContent: '拨打电话',
      },
      signal,
    );
    if (choice === 'confirm') await callService();
  }

  async register(): Promise<void> {
    const { school } = this;
    // `refusal` already covers a missing school; the second test tells the type checker that
    // `school` is set below.
    if (this.refusal || !school) {
      toast(this.refusal);
      return;
    }
    const { phone, code } = this.entry;
    // The hash is sent; the length is kept only to be remembered with the account.
    const { hash: pwd, length: pwdLength } = this.password;
    const student = { name: this.name.trim(), school, phone, code, pwd };
    const reply = await busy(() => requestRegisterAccount(student), { text: '注册中' });
    if (!this.route.isOpen) return;
    if (isSuccess(reply)) await this.signIn({ account: phone, pwd, pwdLength });
    else toast(reply.msg);
  }

  private async signIn(account: Remembered): Promise<void> {
    const { account: phone, pwd } = account;
    const reply = await busy(() => login({ account: phone, pwd, login_type: 'mixed' }), {
      text: '登录中',
    });
    if (!this.route.isOpen) return;
    // The account exists by now, so a failed sign-in is no failed registration: the toast says so,
    // and the page closes to let the student sign in by hand.
    if (!reply.data?.token) {
      toast('注册成功，请登录');
      this.route.close();
      return;
    }
    // The account is stored before `enterApp` runs, under the same `fast` key whatever the student
    // used here.
    await saveAccount('fast', account);
    enterApp(reply.data);
    toast('注册并登录成功');
  }

  /** Why the form can't be sent, in the order of its fields. */
  private get refusal(): string | undefined {
    // Blanks alone count as no name. The first reason found is the one shown, so the order of
    // these checks decides what the student hears.
    if (!this.name.trim()) return '请输入真实姓名';
    if (!isChineseText(this.name)) return '姓名最多可支持10个汉字';
    if (!this.area.chosen) return '请选择地区';
    if (!this.school) return '请选择学校';
    if (this.entry.refusal) return this.entry.refusal;
    if (this.password.isEmpty) return '请设置密码';
    return isValidPassword(this.password.text) ? undefined : '密码格式错误';
  }
}
