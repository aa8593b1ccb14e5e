import type { ReactNode } from 'react';
import { useRoute } from '@/platform/nav';
import css from './DefaultAppBar.module.css';

interface Props {
  title?: ReactNode;
  /** The right side: one text action, or any views. */
  actions?: ReactNode;
  canPop?: boolean;
  /** Takes the place of closing the page. */
  onBack?: () => void;
  /** Colour of arrow, title and actions. */
  color?: string;
  background?: string;
}

export function DefaultAppBar({ title, actions, canPop = true, onBack, color, background }: Props) {
  const route = useRoute();
  return (
    <header className={css.bar} style={{ color, background }}>
      <div className={css.side}>
        {canPop && (
          <button
            type="button"
            className={css.back}
            aria-label="返回"
            onClick={onBack ?? (() => route.close())}
          >
            <svg width="12" height="20" viewBox="0 0 12 20" fill="none" aria-hidden>
              <path d="M10.5 1.5 2 10l8.5 8.5" stroke="currentColor" strokeWidth="2" />
            </svg>
          </button>
        )}
      </div>
      <h1 className={css.title}>{title}</h1>
      <div className={css.side}>{actions}</div>
    </header>
  );
}

export function AppBarAction({ text, onTap }: { text: string; onTap: () => void }) {
  return (
    <button type="button" className={css.action} onClick={onTap}>
      {text}
    </button>
  );
}
