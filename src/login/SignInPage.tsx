/*
 * Lays out the frame that the sign-in pages share: the ways to sign in, the page's own fields, the
 * password with the submit button, and the foot. The calling page owns the form state; its
 * password goes to the password row, the whole form to the foot.
 */
import type { ReactNode } from 'react';
import { nav, useRoute } from '@/platform/nav';
import { Form } from '@/ui/Form';
import { AccountPage } from './AccountPage';
import { greeting } from './greeting';
import { LoginFoot } from './LoginFoot';
import css from './login.module.css';
import type { PasswordEntry } from './PasswordEntry';
import { SignInFoot } from './SignInFoot';

/**
 * The type of `title` is derived from this list, so a page can name only a way that stands here.
 */
const ways = [
  { title: '快速登录', path: '/login/fast' },
  { title: '实名登录', path: '/login/real' },
] as const;

interface Props {
  /** Which of the ways to sign in the page is. */
  title: (typeof ways)[number]['title'];
  /** What the student signs in with. */
  sign: string;
  /**
   * Handed on as the object itself, so that SignInFoot can change the password through its
   * methods.
   */
  form: { agreed: boolean; password: PasswordEntry };
  onSubmit: () => void;
  children: ReactNode;
}

/** A way to sign in, and beside its title the other one. */
export function SignInPage({ title, sign, form, onSubmit, children }: Props) {
  const route = useRoute();
  return (
    <AccountPage greeting={greeting}>
      <Form className={css.form} onSubmit={onSubmit}>
        <div className={css.ways}>
          {ways.map((way) =>
            way.title === title ? (
              <h1 key={way.path}>{title}</h1>
            ) : (
              <button key={way.path} type="button" onClick={() => nav.replace(route, way.path)}>
                {way.title}
              </button>
            ),
          )}
        </div>
        <p className={css.sign}>{sign}</p>
        {children}
        <SignInFoot password={form.password} />
      </Form>
      <LoginFoot form={form} />
    </AccountPage>
  );
}
