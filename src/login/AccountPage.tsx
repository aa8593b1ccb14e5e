import type { ComponentProps, ReactNode } from 'react';
import { MascotSays } from '@/ui/MascotSays';
import { Page } from '@/ui/Page';
import css from './login.module.css';

interface Props {
  bar?: ReactNode;
  greeting: ComponentProps<typeof MascotSays>;
  children: ReactNode;
}

/** A form of the student's account on a white sheet, and on it the mascot with a few words. */
export const AccountPage = ({ bar, greeting, children }: Props) => (
  <Page background="var(--header)" bar={bar ?? <div className={css.room} />}>
    <header className={css.greeting}>
      <MascotSays {...greeting} />
    </header>
    <div className={css.sheet}>{children}</div>
  </Page>
);
