import { observer } from 'mobx-react-lite';
import { Picture } from '@/ui/Picture';
import css from './RingButton.module.css';

interface Props {
  label: string;
  icon: string;
  /** How full the ring is, from 0 to 1. It is asked here, so that only the ring is drawn again. */
  progress: () => number;
  size?: 'small' | 'large';
  disabled?: boolean;
  onTap: () => void;
}

/** A round button whose ring fills while it sounds or records. */
export const RingButton = observer(
  ({ label, icon, progress, size = 'small', disabled, onTap }: Props) => (
    <button
      type="button"
      className={`${css.button} ${css[size]}`}
      aria-label={label}
      disabled={disabled}
      onClick={onTap}
    >
      <svg viewBox="0 0 72 72" aria-hidden>
        <circle cx="36" cy="36" r="34.6" pathLength="1" strokeDasharray={`${progress()} 1`} />
      </svg>
      <Picture name={icon} />
    </button>
  ),
);
