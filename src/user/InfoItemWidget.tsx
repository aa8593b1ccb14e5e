import type { ReactNode } from 'react';
import { Picture } from '@/ui/Picture';
import css from './InfoItemWidget.module.css';

interface Props {
  icon?: string;
  title: string;
  /** Lines below the title. */
  note?: string;
  value?: string;
  /** Shows the value in the edition's colour: there is something to do. */
  lit?: boolean;
  /** A row that can be tapped has an arrow. */
  onTap?: () => void;
}

/** The list row of the user centre. */
export function InfoItemWidget({ icon, title, note, value, lit, onTap }: Props) {
  const content = (
    <>
      {icon && <Picture name={icon} className={css.icon} />}
      <span className={css.title}>
        {title}
        {note && <small>{note}</small>}
      </span>
      {value && (
        <span className={css.value} data-lit={lit}>
          {value}
        </span>
      )}
    </>
  );
  if (!onTap) return <div className={css.row}>{content}</div>;
  return (
    <button type="button" className={css.row} onClick={onTap}>
      {content}
      <svg width="7" height="12" viewBox="0 0 7 12" fill="none" aria-hidden>
        <path d="m1 1 5 5-5 5" stroke="var(--hint)" strokeWidth="1.5" />
      </svg>
    </button>
  );
}

interface SwitchProps {
  title: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** A row that turns something on and off. */
export const SwitchItemWidget = ({ title, checked, onChange }: SwitchProps) => (
  <button
    type="button"
    role="switch"
    aria-checked={checked}
    className={css.row}
    onClick={() => onChange(!checked)}
  >
    <span className={css.title}>{title}</span>
    <span className={css.switch} />
  </button>
);

/** Rows that belong together, with thin lines between them. */
export const InfoItemGroup = ({ children }: { children: ReactNode }) => (
  <div className={css.group}>{children}</div>
);
