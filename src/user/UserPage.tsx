import type { ReactNode } from 'react';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Hills } from '@/ui/Hills';
import { Page } from '@/ui/Page';
import css from './UserPage.module.css';

interface Props {
  title: string;
  /** The right side of the bar. */
  actions?: ReactNode;
  foot?: ReactNode;
  background?: string;
  children: ReactNode;
}

/** The frame of the user centre's pages: a white bar over a grey ground. */
export const UserPage = ({
  title,
  actions,
  foot,
  background = 'var(--panel)',
  children,
}: Props) => (
  <Page
    background={background}
    bar={<DefaultAppBar title={title} actions={actions} background="#fff" />}
    foot={foot}
  >
    <div className={css.column}>{children}</div>
    <Hills />
  </Page>
);
