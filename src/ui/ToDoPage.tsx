import type { ReactNode } from 'react';
import { DefaultAppBar } from './DefaultAppBar';
import { Page } from './Page';
import { Picture } from './Picture';
import css from './ToDoPage.module.css';

/** A page for a list of `NumberedRow`s, with a drawing behind its top. */
export const ToDoPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <Page background="var(--header)" bar={<DefaultAppBar title={title} />}>
    <Picture name="paper/paper_header_bg" className={css.drawing} />
    {children}
  </Page>
);
