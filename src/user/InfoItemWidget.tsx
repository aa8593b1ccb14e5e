import { Picture } from '@/ui/Picture';
import css from './InfoItemWidget.module.css';

interface Props {
  icon?: string;
  title: string;
  value?: string;
  /** Shows the value in the edition's colour: there is something to do. */
  lit?: boolean;
  arrow?: boolean;
  onTap?: () => void;
}

/** The list row of the user centre. */
export function InfoItemWidget({ icon, title, value, lit, arrow = true, onTap }: Props) {
  return (
    <button type="button" className={css.row} disabled={!onTap} onClick={onTap}>
      {icon && <Picture name={icon} className={css.icon} />}
      <span className={css.title}>{title}</span>
      {value && (
        <span className={css.value} data-lit={lit}>
          {value}
        </span>
      )}
      {arrow && (
        <svg width="7" height="12" viewBox="0 0 7 12" fill="none" aria-hidden>
          <path d="m1 1 5 5-5 5" stroke="var(--hint)" strokeWidth="1.5" />
        </svg>
      )}
    </button>
  );
}
