import { observable } from 'mobx';
import { md5Hex } from '@/base/md5';
import type { Remembered } from '@/base/stores';

/**
 * The password of a sign-in page: typed anew, or the remembered one, of which the device keeps only
 * the hash and the field shows only the length. The first edit of a remembered password leaves nothing
 * of it.
 */
export class PasswordEntry {
  @observable accessor text = '';
  @observable accessor remembered = '';

  restore({ pwd, pwdLength }: Remembered): void {
    if (!pwd || this.text) return;
    this.remembered = pwd;
    this.text = '*'.repeat(pwdLength);
  }

  type(text: string): void {
    // What was typed stands somewhere among the stars.
    this.text = this.remembered ? text.replace(/^\*+|\*+$/g, '') : text;
    this.remembered = '';
  }

  /** The student signs in with another account, which has a password of its own. */
  forgetRemembered(): void {
    if (this.remembered) this.clear();
  }

  clear(): void {
    this.text = '';
    this.remembered = '';
  }

  get isEmpty(): boolean {
    return this.text.trim() === '';
  }

  /** What the server takes for the password. */
  get hash(): string {
    return this.remembered || md5Hex(this.text.trim());
  }

  get length(): number {
    return this.text.trim().length;
  }
}
