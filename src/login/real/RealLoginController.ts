/*
 * Holds the sign-in form for area, school, real name and password, and sends it. The fields depend
 * on each other from the top down: a new stage or area empties what comes after it, and a new
 * school empties name and password. The form is filled from the last sign-in when it is created
 * and after each change of stage. `login` refuses an incomplete form with a toast, and otherwise
 * passes `signIn` the request and a step that remembers account and school.
 */
import { observable, observableRef } from 'mobx';
import { isEdition } from '@/base/edition';
import { readRemembered } from '@/base/stores';
import type { Route } from '@/platform/nav';
import { AreaEntry } from '@/ui/AreaEntry';
import { toast } from '@/ui/toast';
import { PasswordEntry } from '../PasswordEntry';
import { areaOf, type School, savedSchools, withNewest } from '../school/School';
import { saveAccount, signIn } from '../signIn';

/**
 * Signing in with the name that a school has registered. School stages and universities are
 * remembered apart; one edition has both.
 */
export class RealLoginController {
  readonly canChooseCollege = isEdition('vantor');
  @observable accessor isCollege = false;
  readonly area: AreaEntry;
  @observableRef accessor school: School | undefined;
  @observable accessor name = '';
  readonly password = new PasswordEntry();
  @observable accessor agreed = false;

  constructor(private readonly route: Route) {
    this.area = new AreaEntry(route);
    void this.restore();
  }

  chooseStage(isCollege: boolean): void {
    // Tapping the current stage again must not empty the form.
    if (isCollege === this.isCollege) return;
    this.isCollege = isCollege;
    // Area, name and password have to be empty before `restore` runs, as it leaves a form alone
    // that has been started.
    this.area.chosen = undefined;
    this.resetSchoolNamePwd();
    void this.restore();
  }

  /** Gives whether there is a new area; school, name and password then start anew. */
  async chooseArea(signal?: AbortSignal): Promise<boolean> {
    const isNew = await this.area.choose(this.isCollege, signal);
    if (isNew) this.resetSchoolNamePwd();
    return isNew;
  }

  async selectSchool(school: School, fromSearch: boolean): Promise<void> {
    // This comes first because it clears `school` as well.
    this.resetSchoolNamePwd();
    this.school = school;
    if (!fromSearch) return;
    const history = await savedSchools.readHistory(this.isCollege);
    await savedSchools.saveHistory(withNewest(history, school), this.isCollege);
  }

  /**
   * A restored password came with the restored name, so the password entry is told about each
   * change of the name.
   */
  changeName(text: string): void {
    this.name = text;
    this.password.forgetRemembered();
  }

  async login(): Promise<void> {
    const { school, isCollege } = this;
    const name = this.name.trim();
    const refusal = this.refusal(name);
    if (refusal || !school) {
      toast(refusal);
      return;
    }
    // Taken before the request, so what is remembered later is what was sent, even if the field
    // has changed since.
    const { hash: pwd, length: pwdLength } = this.password;
    await signIn(
      this.route,
      { real_name: name, pwd, school_id: school.id, login_type: 'real_name' },
      async () => {
        await saveAccount(isCollege ? 'realCollege' : 'real', { account: name, pwd, pwdLength });
        await savedSchools.saveLast(school, isCollege);
      },
    );
  }

  /** Why the form can't be sent, in the order of its fields. */
  private refusal(name: string): string | undefined {
    if (!this.area.text) return '请选择地区';
    if (!this.school) return '请选择学校';
    if (!name) return '请输入中文姓名';
    if (this.password.isEmpty) return '请输入密码';
    if (!this.agreed) return '请先同意隐私协议';
    return undefined;
  }

  private resetSchoolNamePwd(): void {
    this.school = undefined;
    this.name = '';
    this.password.clear();
  }

  /** Fills the form as it was at the last sign-in, unless the student has begun to fill it. */
  private async restore(): Promise<void> {
    const { isCollege } = this;
    const [login, school] = await Promise.all([
      readRemembered(isCollege ? 'realCollege' : 'real'),
      savedSchools.readLast(isCollege),
    ]);
    // Checked after the reads, since the student may have typed or switched the stage while they
    // ran. What was read for the other stage is dropped.
    const isUntouched = !this.area.chosen && !this.name && this.password.isEmpty;
    if (!school || isCollege !== this.isCollege || !isUntouched) return;
    this.area.chosen = areaOf(school, isCollege);
    this.school = school;
    this.name = login.account;
    this.password.restore(login);
  }
}
