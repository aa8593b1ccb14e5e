import type { ReactNode } from 'react';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Page } from '@/ui/Page';

interface Props {
  title: string;
  /** The right side of the bar. */
  actions?: ReactNode;
  foot?: ReactNode;
  background?: string;
  children: ReactNode;
}

/** The frame of the user centre's pages: a white bar over a grey ground. */
export const UserPage = ({ title, actions, background = 'var(--panel)', ...rest }: Props) => (
  <Page
    background={background}
    bar={<DefaultAppBar title={title} actions={actions} background="#fff" />}
    {...rest}
  />
);
