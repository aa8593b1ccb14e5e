import type { ReactNode } from 'react';
import { nav, type Route, useRoute } from '@/platform/nav';
import css from './BottomSheet.module.css';
import { Picture } from './Picture';

interface Props {
  title: string;
  /** In pixels; small screens leave a strip of the page free all the same. */
  height: number;
  children: ReactNode;
}

/** A sheet from the bottom edge, with a title and a way to close it. Its content scrolls. */
export function BottomSheet({ title, height, children }: Props) {
  const route = useRoute();
  return (
    <section
      className={css.sheet}
      style={{ height: `min(${height}px, 85%)` }}
      role="dialog"
      aria-modal
      aria-label={title}
    >
      <header className={css.bar}>
        <h2>{title}</h2>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          <Picture name="oral/select_book_close" />
        </button>
      </header>
      <div className={css.content}>{children}</div>
    </section>
  );
}

/** Opens a sheet; a tap beside it closes it without a result. */
export const openSheet = <Result = unknown>(sheet: ReactNode, args?: unknown): Route<Result> =>
  nav.open<Result>(sheet, {
    layer: 'sheet',
    barrier: 'var(--barrier)',
    barrierCloses: true,
    args,
  });
