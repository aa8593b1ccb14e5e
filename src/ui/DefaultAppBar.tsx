import type { ReactNode } from 'react';
import { useRoute } from '@/platform/nav';
import { BackButton } from './BackButton';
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
        {canPop && <BackButton onTap={onBack ?? (() => route.close())} />}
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
