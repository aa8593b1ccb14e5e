import { observer } from 'mobx-react-lite';
import { Picture } from '@/ui/Picture';
import css from './RingButton.module.css';

interface RingProps {
  icon: string;
  /** How full the ring is, from 0 to 1. It is asked here, so that only the ring is drawn again. */
  progress: () => number;
  /** How loud the student speaks, from 0 to 1: the disc glows with the voice. */
  loudness?: () => number;
  size?: 'small' | 'large';
  /** The student waits for something: the ring turns. */
  isBusy?: boolean;
}

/** A disc whose ring fills while it sounds or records. */
export const Ring = observer((props: RingProps) => {
  const { icon, progress, loudness, size = 'small', isBusy = false } = props;
  return (
    <span className={`${css.ring} ${css[size]}`} data-busy={isBusy}>
      {loudness && (
        <span className={css.glow} style={{ transform: `scale(${1 + 0.4 * loudness()})` }} />
      )}
      <svg viewBox="0 0 72 72" aria-hidden>
        <circle
          cx="36"
          cy="36"
          r="34.6"
          pathLength="1"
          strokeDasharray={`${isBusy ? 0.25 : progress()} 1`}
        />
      </svg>
      <Picture name={icon} />
    </span>
  );
});

interface Props extends RingProps {
  label: string;
  disabled?: boolean;
  onTap: () => void;
}

export const RingButton = ({ label, disabled, onTap, ...ring }: Props) => (
  <button
    type="button"
    className={css.button}
    aria-label={label}
    disabled={disabled}
    onClick={onTap}
  >
    <Ring {...ring} />
  </button>
);
