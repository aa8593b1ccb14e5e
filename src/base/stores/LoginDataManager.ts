import { observableRef } from 'mobx';
import { getPreference, getSecret, savePreference, saveSecret } from '@/platform/files';
import { isEdition } from '../edition';
import { jsonFiles } from '../jsonFiles';
import { type LoginInfo, loginInfo } from './records';

/** The sign-in page that the student used last. */
type LoginType = 'realLogin' | 'fastLogin' | 'centerLogin';

const file = 'loginInfo';
const tokenSecret = 'loginToken';

/** The signed-in student's login record. The token lies in the sealed store, the rest in a file. */
class LoginDataManager {
  @observableRef accessor info: LoginInfo | undefined;
  private session = new AbortController();

  /** Aborts at sign-out: what was asked for in one session never reaches the next. */
  get signal(): AbortSignal {
    return this.session.signal;
  }

  get uid(): string {
    return this.info?.uid ?? '';
  }

  async restore(): Promise<void> {
    const [stored, token] = await Promise.all([
      jsonFiles.read(file, loginInfo),
      getSecret(tokenSecret),
    ]);
    if (stored && token) this.info ??= { ...stored, token };
  }

  save(info: LoginInfo): void {
    this.info = info;
    void saveSecret(tokenSecret, info.token ?? '');
    void jsonFiles.write(file, loginInfo, { ...info, token: undefined });
  }

  logout(): void {
    const token = this.info?.token;
    this.info = undefined;
    this.session.abort();
    this.session = new AbortController();
    void this.forget(token);
  }

  /** Whoever has signed in since, here or in another tab, stays signed in. */
  private async forget(token: string | undefined): Promise<void> {
    const isStored = token === (await getSecret(tokenSecret));
    if (!isStored || this.info) return;
    void saveSecret(tokenSecret, '');
    void jsonFiles.clear(file);
  }

  get loginType(): LoginType {
    const stored = getPreference('loginType', '') as LoginType | '';
    return stored || (isEdition('brenmark', 'vantor') ? 'fastLogin' : 'realLogin');
  }

  saveLoginType(type: LoginType): void {
    void savePreference('loginType', type);
  }
}

export const loginDataManager = new LoginDataManager();
