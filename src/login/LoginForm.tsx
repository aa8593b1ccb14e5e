/*
 * Puts the account pages' styling on the shared Form and passes `onSubmit` and the children
 * through.
 */
import type { ReactNode } from 'react';
import { Form } from '@/ui/Form';
import css from './login.module.css';

interface Props {
  onSubmit: () => void;
  children: ReactNode;
}

/** The form of an account page. */
export const LoginForm = ({ onSubmit, children }: Props) => (
  <Form className={css.form} onSubmit={onSubmit}>
    {children}
  </Form>
);
