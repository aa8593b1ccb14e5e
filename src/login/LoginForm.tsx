import type { ReactNode } from 'react';
import css from './login.module.css';

interface Props {
  onSubmit: () => void;
  children: ReactNode;
}

/** The form of an account page; the keyboard's last key sends it like its button. */
export const LoginForm = ({ onSubmit, children }: Props) => (
  <form
    className={css.form}
    onSubmit={(event) => {
      event.preventDefault();
      onSubmit();
    }}
  >
    {children}
  </form>
);
