import { observer } from 'mobx-react-lite';
import { nav } from '@/platform/nav';
import { Button } from '@/ui/Button';
import { PasswordWidget } from '@/ui/fields';
import css from './login.module.css';
import type { PasswordEntry } from './PasswordEntry';

/** The end of a sign-in form: the password, the way out for who forgot it, and the button. */
export const SignInFoot = observer(({ password }: { password: PasswordEntry }) => (
  <>
    <PasswordWidget
      placeholder="请输入密码"
      enterKeyHint="done"
      canShow={!password.remembered}
      value={password.text}
      onChange={(text) => password.type(text)}
    />
    <button
      type="button"
      className={`low ${css.forget}`}
      onClick={() => nav.push('/login/forget', { offered: password })}
    >
      忘记密码?
    </button>
    <Button type="submit" className={css.submit}>
      登录
    </Button>
  </>
));
