import { getPreference, getSecret, savePreference, saveSecret } from '@/platform/files';

/** What a sign-in page offers again: the account, the password's hash and its typed length. */
export interface Remembered {
  account: string;
  pwd: string;
  pwdLength: number;
}

/** The names under which each way to sign in keeps it. */
const keys = {
  fast: { account: 'fastAccount', pwd: 'fastPwd', pwdLength: 'fastPwdLength' },
  real: { account: 'realAccount', pwd: 'realPwd', pwdLength: 'realPwdLength' },
  realCollege: {
    account: 'realAccountCollege',
    pwd: 'realPwdCollege',
    pwdLength: 'realPwdLengthCollege',
  },
};
type Variant = keyof typeof keys;

/** Known at once; the password takes a moment. */
export const rememberedAccount = (variant: Variant): string =>
  getPreference(keys[variant].account, '');

export async function readRemembered(variant: Variant): Promise<Remembered> {
  const { pwd, pwdLength } = keys[variant];
  return {
    account: rememberedAccount(variant),
    pwd: await getSecret(pwd),
    pwdLength: getPreference(pwdLength, 0),
  };
}

export async function remember(variant: Variant, login: Remembered): Promise<void> {
  const { account, pwd, pwdLength } = keys[variant];
  await Promise.all([
    savePreference(account, login.account),
    saveSecret(pwd, login.pwd),
    savePreference(pwdLength, login.pwdLength),
  ]);
}

/**
 * Once the password has changed, a remembered one opens nothing any more. The accounts stay. A full
 * device may forget nothing either: the new password counts all the same.
 */
export async function forgetPasswords(): Promise<void> {
  await Promise.allSettled(Object.values(keys).map(({ pwd }) => saveSecret(pwd, '')));
}
